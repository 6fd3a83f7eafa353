import { BitWriter } from './BitWriter';
import type { Canvas } from './Canvas';
import { wrapFilm } from './wrapFilm';

/** H.264 encodes pictures in blocks of 16 by 16 pixels. */
const SQUARE = 16;
/** How far the view moves with each frame, in pixels. */
const STEP = 2;
const FRAMES_PER_SECOND = 20;
/** The type of a block whose pixels are not compressed. */
const RAW = 25;

type Planes = { width: number; y: Uint8Array; cb: Uint8Array; cr: Uint8Array };

function toPlanes({ width, height, pixels }: Canvas): Planes {
  const planes = {
    width,
    y: new Uint8Array(width * height),
    cb: new Uint8Array((width * height) / 4),
    cr: new Uint8Array((width * height) / 4),
  };
  for (let row = 0; row < height; row++)
    for (let column = 0; column < width; column++) {
      const at = row * width + column;
      const [r = 0, g = 0, b = 0] = pixels.subarray(at * 3, at * 3 + 3);
      planes.y[at] = 16 + 0.257 * r + 0.504 * g + 0.098 * b;
      if (row % 2 || column % 2) continue;
      const half = ((row / 2) * width) / 2 + column / 2;
      planes.cb[half] = 128 - 0.148 * r - 0.291 * g + 0.439 * b;
      planes.cr[half] = 128 + 0.439 * r - 0.368 * g - 0.071 * b;
    }
  return planes;
}

/** Writes a block without compression. */
function writeRaw(writer: BitWriter, { width, y, cb, cr }: Planes, left: number, top: number): void {
  writer.align();
  for (let row = top; row < top + SQUARE; row++)
    writer.bytes(y.subarray(row * width + left, row * width + left + SQUARE));
  for (const plane of [cb, cr])
    for (let row = top / 2; row < (top + SQUARE) / 2; row++) {
      const start = (row * width) / 2 + left / 2;
      writer.bytes(plane.subarray(start, start + SQUARE / 2));
    }
}

/** Inserts a byte wherever the content looks like the start of a new unit. */
function toUnit(header: number, content: Buffer): Buffer {
  const bytes = [header];
  let zeros = 0;
  for (const byte of content) {
    if (zeros >= 2 && byte <= 3) {
      bytes.push(3);
      zeros = 0;
    }
    bytes.push(byte);
    zeros = byte ? 0 : zeros + 1;
  }
  return Buffer.from(bytes);
}

/**
 * Creates a short H.264 video that moves across a wide picture. The first frame is not compressed. Each further frame
 * moves the one before and adds only the strip that becomes visible.
 */
export function makeFilm(picture: Canvas, width: number): Buffer {
  const planes = toPlanes(picture);
  const [columns, rows] = [width / SQUARE, picture.height / SQUARE];
  const frames = Math.floor((picture.width - width) / STEP);

  // Sequence parameters: baseline profile, level 3.0, frame numbers of 8 bits, one reference frame, size in blocks.
  const settings = new BitWriter(64).bits(66, 8).bits(0xc0, 8).bits(30, 8).unsigned(0, 4, 2, 1).bits(0, 1);
  settings.unsigned(columns - 1, rows - 1).bits(0b1100, 4);
  // Picture parameters: all at their defaults, but each frame says itself whether edges are smoothed.
  const pictureSettings = new BitWriter(64)
    .unsigned(0, 0)
    .bits(0, 2)
    .unsigned(0, 0, 0)
    .bits(0, 3)
    .unsigned(0, 0, 0)
    .bits(0b100, 3);

  // The frames begin with their type (7: complete, 5: refers to the one before), number and "no smoothed edges".
  const first = new BitWriter(columns * rows * 400).unsigned(0, 7, 0).bits(0, 8).unsigned(0).bits(0, 2).unsigned(0, 1);
  for (let at = 0; at < columns * rows; at++) {
    first.unsigned(RAW);
    writeRaw(first, planes, (at % columns) * SQUARE, Math.floor(at / columns) * SQUARE);
  }
  const units = [toUnit(0x65, first.finish())];
  for (let frame = 1; frame <= frames; frame++) {
    const next = new BitWriter(rows * 500 + columns * rows).unsigned(0, 5, 0).bits(frame, 8).bits(0, 3).unsigned(0, 1);
    for (let at = 0; at < columns * rows; at++) {
      next.unsigned(0);
      if (at % columns === columns - 1) {
        next.unsigned(5 + RAW);
        writeRaw(next, planes, width - SQUARE + frame * STEP, Math.floor(at / columns) * SQUARE);
      }
      // The movement is written once, in quarters of a pixel. The other blocks take it from their neighbours.
      else
        next
          .unsigned(0)
          .signed(at ? 0 : STEP * 4)
          .signed(0)
          .unsigned(0);
    }
    units.push(toUnit(0x41, next.finish()));
  }
  return wrapFilm({
    width,
    height: picture.height,
    framesPerSecond: FRAMES_PER_SECOND,
    settings: toUnit(0x67, settings.finish()),
    pictureSettings: toUnit(0x68, pictureSettings.finish()),
    frames: units,
  });
}
