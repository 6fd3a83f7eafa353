import { processColor } from 'react-native';

type Parts = [red: number, green: number, blue: number, alpha: number];

/**
 * Replaces the package "color" in browser builds, where only React Navigation uses it. Has just the functions that its
 * views call in this app.
 */
class Color {
  constructor(private readonly parts: Parts) {}

  private each = (change: (part: number, index: number) => number) => new Color(this.parts.map(change) as Parts);

  alpha = (alpha: number) => this.each((part, index) => (index === 3 ? alpha : part));
  fade = (share: number) => this.alpha(this.parts[3] * (1 - share));
  darken = (share: number) => this.each((part, index) => (index === 3 ? part : part * (1 - share)));
  mix = (other: Color, weight = 0.5) =>
    this.each((part, index) => part * (1 - weight) + (other.parts[index] ?? 0) * weight);

  isDark = () => (this.parts[0] * 299 + this.parts[1] * 587 + this.parts[2] * 114) / 1000 < 128;
  isLight = () => !this.isDark();

  rgb = () => this;
  string = () => `rgba(${this.parts.map((part, index) => (index === 3 ? part : Math.round(part))).join(', ')})`;
  /** Browsers accept any notation, so the colour does not have to be written as a hexadecimal number. */
  hex = this.string;
}

export default function toColor(value: string): Color {
  const number = Number(processColor(value) ?? 0);
  return new Color([(number >> 16) & 255, (number >> 8) & 255, number & 255, (number >>> 24) / 255]);
}
