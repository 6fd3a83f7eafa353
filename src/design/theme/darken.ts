/** Reduces the lightness (HSL) of a colour "#RRGGBB" by the ratio. Hue and saturation stay the same. */
export function darken(color: string, ratio: number) {
  const channels = [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16) / 255);
  const high = Math.max(...channels);
  const low = Math.min(...channels);
  const before = (high + low) / 2;
  const after = before * (1 - ratio);
  // In HSL, the saturation is relative to the range that the lightness allows, so the distances between the channels
  // have to be scaled to the new range.
  const room = (lightness: number) => 1 - Math.abs(2 * lightness - 1);
  const spread = room(before) ? room(after) / room(before) : 0;
  const shown = channels.map((channel) => Math.round((after + (channel - before) * spread) * 255));
  return `rgb(${shown.join(', ')})`;
}
