import { type IconName, icons } from './icons';
import type { IconProps } from './types';

/** A line icon. It is decoration: the control around it carries the label. */
export function Icon({ name, ...rest }: IconProps & { name: IconName }) {
  const Glyph = icons[name];
  return <Glyph {...rest} />;
}
