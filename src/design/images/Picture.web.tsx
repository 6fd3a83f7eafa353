import { type CSSProperties, createElement } from 'react';
import { StyleSheet } from 'react-native';
import type { PictureProps } from './Picture';

/** Hundreds of them pass by in a list: the browser's own element is enough. */
export function Picture({ source, contentFit = 'cover', style, onError }: PictureProps) {
  const src = typeof source === 'object' ? source.uri : String(source);
  const look = { flexShrink: 0, ...StyleSheet.flatten(style), objectFit: contentFit } as CSSProperties;
  return createElement('img', { src, alt: '', draggable: false, style: look, onError });
}
