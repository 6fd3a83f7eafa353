/** "#RRGGBB" with an opacity from 0 to 1. An opacity that the colour has already is replaced. */
export function withAlpha(color: string, alpha: number) {
  const byte = Math.round(Math.min(Math.max(alpha, 0), 1) * 255);
  return `${color.slice(0, 7)}${byte.toString(16).padStart(2, '0').toUpperCase()}`;
}
