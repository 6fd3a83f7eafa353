import { useEffect, useReducer } from 'react';
import { View } from 'react-native';
import { loadPatiently } from '@/core/helpers/loadPatiently';
import { firstIcons } from './firstIcons';
import type { IconName } from './icons';
import type { IconComponent, IconProps } from './types';

let known: Partial<Record<IconName, IconComponent>> = firstIcons;

/** Loads all icons. Screens that are loaded later wait for it, so that they appear with their icons. */
export async function loadIcons() {
  known = (await import('./icons')).icons;
}

/** An icon. Screen readers ignore it, so the control around it needs a label. */
export function Icon({ name, ...rest }: IconProps & { name: IconName }) {
  const Glyph = known[name];
  return Glyph ? <Glyph {...rest} /> : <LateIcon name={name} {...rest} />;
}

/** Shows an empty space until the icons have loaded. */
function LateIcon({ name, ...rest }: IconProps & { name: IconName }) {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useEffect(() => void loadPatiently(loadIcons).then(redraw), []);
  const Glyph = known[name];
  const { size = 24, width = size, height = size } = rest;
  return Glyph ? <Glyph {...rest} /> : <View style={{ width, height }} />;
}
