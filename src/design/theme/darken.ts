/** "#RRGGBB" with its HSL lightness reduced by the ratio; hue and saturation stay. */
export function darken(color: string, ratio: number) {
  const channels = [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16) / 255);
  const high = Math.max(...channels);
  const low = Math.min(...channels);
  const before = (high + low) / 2;
  const after = before * (1 - ratio);
  // Saturation says how far the channels lie from the lightness, relative to the room that the lightness leaves.
  const room = (lightness: number) => 1 - Math.abs(2 * lightness - 1);
  const spread = room(before) ? room(after) / room(before) : 0;
  const shown = channels.map((channel) => Math.round((after + (channel - before) * spread) * 255));
  return `rgb(${shown.join(', ')})`;
}
