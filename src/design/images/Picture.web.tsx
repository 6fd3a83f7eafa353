import { type CSSProperties, createElement, type SyntheticEvent } from 'react';
import { StyleSheet } from 'react-native';
import type { PictureProps } from './Picture';

/** The browser's own `img` draws faster than `Image`, which matters in lists with hundreds of these pictures. */
export function Picture({ source, contentFit = 'cover', style, onError }: PictureProps) {
  const address = typeof source === 'object' ? source.uri : String(source);
  const look = { flexShrink: 0, ...StyleSheet.flatten(style), objectFit: contentFit } as CSSProperties;
  return createElement('img', {
    // A row that a list reuses would show its previous picture until the new one has loaded.
    key: address,
    // An empty address would name the page itself.
    src: address || undefined,
    alt: '',
    draggable: false,
    style: look,
    onLoad: (event: PictureEvent) => show(event, true),
    onError: (event: PictureEvent) => {
      show(event, false);
      onError?.();
    },
  });
}

type PictureEvent = SyntheticEvent<HTMLImageElement>;

/** Browsers draw a broken picture if a file does not load. Phones leave the place empty. */
function show({ currentTarget }: PictureEvent, isShown: boolean) {
  currentTarget.style.visibility = isShown ? '' : 'hidden';
}
