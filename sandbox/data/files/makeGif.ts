import { Canvas, colour } from './Canvas';

const SIZE = 200;
const FRAMES = 12;
/** The number of shades of red, green and blue. Together they give the 125 colours of the palette. */
const LEVELS = 5;
const COLOUR_BITS = 7;
/**
 * The code that clears the code table. Codes have one bit more than colours. If the table is cleared often enough they
 * never grow, so each is exactly one byte, and no compression is needed.
 */
const CLEAR = 128;
const END = 129;
/** The number of pixels after which the table is cleared. */
const RUN = 120;

const short = (value: number) => [value & 255, value >> 8];

/** One frame of a face that jumps and winks. */
function drawFrame(frame: number): Canvas {
  const canvas = new Canvas(SIZE, SIZE);
  const height = Math.abs(Math.sin((Math.PI * frame) / FRAMES)) * 180;
  const y = 620 - height;
  canvas.box(0, 0, 1000, 1000, { colour: colour('80bfff') });
  canvas.oval(500, 930, 240 - height / 2, 30, { colour: colour('205080'), alpha: 0.5 });
  canvas.oval(500, y, 280, 280, { colour: colour('ffbf40') });
  canvas.oval(400, y - 70, 34, 48, { colour: colour('402010') });
  canvas.oval(600, y - 70, 34, frame > 3 && frame < 8 ? 8 : 48, { colour: colour('402010') });
  const smile = (px: number, py: number) => Math.max(Math.hypot(px - 500, py - y - 40) - 150, y + 60 - py);
  canvas.shape([340, y + 50, 320, 150], smile, { colour: colour('803010') });
  return canvas;
}

function encode({ pixels }: Canvas): number[] {
  const codes: number[] = [];
  for (let at = 0; at < SIZE * SIZE; at++) {
    if (at % RUN === 0) codes.push(CLEAR);
    const part = (i: number) => Math.round(((pixels[at * 3 + i] ?? 0) / 255) * (LEVELS - 1));
    codes.push((part(0) * LEVELS + part(1)) * LEVELS + part(2));
  }
  codes.push(END);
  const blocks: number[] = [];
  for (let at = 0; at < codes.length; at += 255) {
    const block = codes.slice(at, at + 255);
    blocks.push(block.length, ...block);
  }
  return [COLOUR_BITS, ...blocks, 0];
}

/** Creates a short animation that starts again at its end. */
export function makeGif(): Buffer {
  const palette = Array.from({ length: 128 }, (_, i) =>
    [Math.floor(i / LEVELS ** 2), Math.floor(i / LEVELS) % LEVELS, i % LEVELS].map((level) =>
      Math.min(255, Math.round((level * 255) / (LEVELS - 1))),
    ),
  );
  const frames = Array.from({ length: FRAMES }, (_, frame) => [
    ...[0x21, 0xf9, 4, 0, ...short(8), 0, 0],
    ...[0x2c, ...short(0), ...short(0), ...short(SIZE), ...short(SIZE), 0],
    ...encode(drawFrame(frame)),
  ]);
  return Buffer.concat([
    Buffer.from('GIF89a'),
    Buffer.from([...short(SIZE), ...short(SIZE), 0xf6, 0, 0, ...palette.flat()]),
    Buffer.from([0x21, 0xff, 11]),
    Buffer.from('NETSCAPE2.0'),
    Buffer.from([3, 1, 0, 0, 0]),
    ...frames.map((frame) => Buffer.from(frame)),
    Buffer.from([0x3b]),
  ]);
}
