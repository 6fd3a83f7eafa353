import { useEffect, useReducer } from 'react';
import { View } from 'react-native';
import { firstIcons } from './firstIcons';
import type { IconName } from './icons';
import type { IconComponent, IconProps } from './types';

let known: Partial<Record<IconName, IconComponent>> = firstIcons;

/** Fetches all icons. Screens that load late wait for it, so that theirs are there at once. */
export async function loadIcons() {
  known = (await import('./icons')).icons;
}

/** A line icon. It is decoration: the control around it carries the label. */
export function Icon({ name, ...rest }: IconProps & { name: IconName }) {
  const Glyph = known[name];
  return Glyph ? <Glyph {...rest} /> : <LateIcon name={name} {...rest} />;
}

/** Keeps the place of an icon that nobody has waited for. */
function LateIcon({ name, ...rest }: IconProps & { name: IconName }) {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useEffect(() => void loadIcons().then(redraw), []);
  const Glyph = known[name];
  const { size = 24, width = size, height = size } = rest;
  return Glyph ? <Glyph {...rest} /> : <View style={{ width, height }} />;
}
