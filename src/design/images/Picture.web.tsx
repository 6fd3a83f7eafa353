import { type CSSProperties, createElement } from 'react';
import { StyleSheet } from 'react-native';
import type { PictureProps } from './Picture';

/** Uses the browser's `img`, which is faster, because lists contain hundreds of these pictures. */
export function Picture({ source, contentFit = 'cover', style, onError }: PictureProps) {
  const src = typeof source === 'object' ? source.uri : String(source);
  const look = { flexShrink: 0, ...StyleSheet.flatten(style), objectFit: contentFit } as CSSProperties;
  return createElement('img', { src, alt: '', draggable: false, style: look, onError });
}
