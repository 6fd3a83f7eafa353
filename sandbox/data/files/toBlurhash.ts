/*
 * Measures how strongly each of 4 by 3 cosine waves occurs in the picture and writes the strengths
 * as digits in base 83. Every wave visits all pixels, so the work grows with the picture's size
 * and a small one is much cheaper.
 */
import { clamp } from '../../../src/model/clamp';
import type { Canvas } from './Canvas';

const DIGITS = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz#$%*+,-.:;=?@[]^_{|}~';
const encode = (value: number, length: number) =>
  Array.from({ length }, (_, i) => DIGITS[Math.floor(value / 83 ** (length - 1 - i)) % 83]).join('');

/**
 * Brightness is summed in linear light, since sRGB bytes are not proportional to it. `toByte` is
 * the way back.
 */
const toLinear = (value: number) => (value <= 10.31 ? value / 3294.6 : ((value / 255 + 0.055) / 1.055) ** 2.4);
const toByte = (value: number) =>
  Math.round(255 * (value <= 0.0031308 ? value * 12.92 : 1.055 * Math.max(0, value) ** (1 / 2.4) - 0.055));

/** The number of waves that describe the picture. With more, the text is longer and the preview less blurred. */
const [COLUMNS, ROWS] = [4, 3];

/** Encodes a picture as a short text, from which clients draw a blurred preview while the picture loads. */
export function toBlurhash({ pixels, width, height }: Canvas): string {
  const factors: [number, number, number][] = [];
  for (let j = 0; j < ROWS; j++)
    for (let i = 0; i < COLUMNS; i++) {
      const sum: [number, number, number] = [0, 0, 0];
      for (let y = 0; y < height; y++)
        for (let x = 0; x < width; x++) {
          const wave = Math.cos((Math.PI * i * x) / width) * Math.cos((Math.PI * j * y) / height);
          for (const c of [0, 1, 2] as const) sum[c] += wave * toLinear(pixels[(y * width + x) * 3 + c] ?? 0);
        }
      // The first factor has no wave and is simply the average colour.
      const scale = (i + j ? 2 : 1) / (width * height);
      factors.push(sum.map((one) => one * scale) as [number, number, number]);
    }
  const [average = [0, 0, 0], ...waves] = factors;
  const steps = clamp(Math.floor(Math.max(...waves.flat().map(Math.abs)) * 166 - 0.5), 0, 82);
  const largest = (steps + 1) / 166;
  // Zero becomes 9, the middle of 0 to 18. The root gives weak waves finer steps.
  const quantise = (value: number) =>
    clamp(Math.floor(Math.sign(value) * Math.sqrt(Math.abs(value) / largest) * 9 + 9.5), 0, 18);
  // The size comes first: 3 + 2 * 9 = 21, written as L. Three values below 19 give at most 6,858,
  // which fits into two digits (6,889 values). The text has 1 + 1 + 4 + 11 * 2 = 28 characters.
  return [
    encode(COLUMNS - 1 + (ROWS - 1) * 9, 1),
    encode(steps, 1),
    encode(
      average.reduce((all, one) => all * 256 + toByte(one), 0),
      4,
    ),
    ...waves.map((wave) =>
      encode(
        wave.reduce((all, one) => all * 19 + quantise(one), 0),
        2,
      ),
    ),
  ].join('');
}
