import { Image, type ImageProps } from 'expo-image';
import type { ComponentType } from 'react';

export type PictureProps = Pick<ImageProps, 'cachePolicy' | 'contentFit' | 'recyclingKey' | 'style'> & {
  source: string | number | { uri?: string };
  onError?: () => void;
};

/**
 * A small picture, such as an avatar or a channel's icon. For photos that
 * load slowly use `Image` of expo-image directly.
 */
export const Picture: ComponentType<PictureProps> = (props) => <Image aria-hidden {...props} />;
