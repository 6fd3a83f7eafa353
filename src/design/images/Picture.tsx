import { Image, type ImageProps } from 'expo-image';
import type { ComponentType } from 'react';

export type PictureProps = Pick<ImageProps, 'cachePolicy' | 'contentFit' | 'style'> & {
  source: string | number | { uri?: string };
  onError?: () => void;
};

/** A small picture: a face, a channel's sign. Photos that load slowly take the image library itself. */
export const Picture: ComponentType<PictureProps> = (props) => <Image aria-hidden {...props} />;
