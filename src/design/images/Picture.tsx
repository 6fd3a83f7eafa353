import { Image, type ImageProps } from 'expo-image';
import type { ComponentType } from 'react';

export type PictureProps = Pick<ImageProps, 'cachePolicy' | 'contentFit' | 'style'> & {
  source: string | number | { uri?: string };
  onError?: () => void;
};

/**
 * A small picture, such as an avatar or a channel's icon. For photos that
 * load slowly use `Image` of expo-image directly.
 */
export const Picture: ComponentType<PictureProps> = (props) => {
  const address = typeof props.source === 'object' ? props.source.uri : String(props.source);
  // Without the key, a row that a list reuses shows its previous picture until the new one has loaded.
  return <Image aria-hidden recyclingKey={address} {...props} />;
};
