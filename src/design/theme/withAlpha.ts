import { clamp } from '@/model/clamp';

/** Sets the opacity, from 0 to 1, of a colour "#RRGGBB". Replaces an opacity that it already has. */
export function withAlpha(color: string, alpha: number) {
  const byte = Math.round(clamp(alpha) * 255);
  return `${color.slice(0, 7)}${byte.toString(16).padStart(2, '0').toUpperCase()}`;
}
