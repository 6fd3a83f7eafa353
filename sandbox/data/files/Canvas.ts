import { crc32, deflateSync } from 'node:zlib';
import { clamp } from '../../../src/model/clamp';

export type Colour = readonly [red: number, green: number, blue: number];
type Look = {
  colour: Colour;
  /** The colour at the lower edge. */
  to?: Colour;
  /** The width of the blurred edge. */
  soft?: number;
  alpha?: number;
};

/** Reads a colour such as "80bfff". */
export function colour(hex: string): Colour {
  const value = Number.parseInt(hex, 16);
  return [value >> 16, (value >> 8) & 255, value & 255];
}

/** `part`: the share of the second colour, from 0 to 1. */
export function mix(a: Colour, b: Colour, part: number): Colour {
  const blend = (i: 0 | 1 | 2) => a[i] + (b[i] - a[i]) * part;
  return [blend(0), blend(1), blend(2)];
}

const chunk = (type: string, data: Uint8Array) => {
  const body = Buffer.concat([Buffer.from(type, 'latin1'), data]);
  const frame = Buffer.alloc(8);
  frame.writeUInt32BE(data.length, 0);
  frame.writeUInt32BE(crc32(body), 4);
  return Buffer.concat([frame.subarray(0, 4), body, frame.subarray(4)]);
};

/** Draws shapes with soft edges. The picture is always 1000 units wide, whatever its size in pixels. */
export class Canvas {
  readonly pixels: Float32Array;
  private readonly unit: number;

  constructor(
    readonly width: number,
    readonly height: number,
  ) {
    this.pixels = new Float32Array(width * height * 3);
    this.unit = 1000 / width;
  }

  /**
   * Paints a shape, which lies inside the box. `distance` returns how far a point is from the shape's edge, in units. It
   * is negative inside the shape.
   */
  shape(
    box: readonly [x: number, y: number, w: number, h: number],
    distance: (x: number, y: number) => number,
    look: Look,
  ): void {
    const { colour, to = colour, soft = this.unit, alpha = 1 } = look;
    const [x, y, w, h] = box;
    const toPixel = (at: number, most: number) => clamp(Math.round(at / this.unit), 0, most);
    const [left, right] = [toPixel(x - soft, this.width), toPixel(x + w + soft, this.width)];
    const [top, bottom] = [toPixel(y - soft, this.height), toPixel(y + h + soft, this.height)];
    for (let row = top; row < bottom; row++) {
      const v = (row + 0.5) * this.unit;
      const paint = mix(colour, to, clamp((v - y) / h));
      for (let column = left; column < right; column++) {
        const cover = alpha * clamp(0.5 - distance((column + 0.5) * this.unit, v) / soft);
        if (cover <= 0) continue;
        const at = (row * this.width + column) * 3;
        for (let i = 0; i < 3; i++) {
          const old = this.pixels[at + i] ?? 0;
          this.pixels[at + i] = old + ((paint[i] ?? 0) - old) * cover;
        }
      }
    }
  }

  box(x: number, y: number, w: number, h: number, look: Look & { round?: number }): void {
    const round = Math.min(look.round ?? 0, w / 2, h / 2);
    const distance = (px: number, py: number) => {
      const dx = Math.abs(px - x - w / 2) - w / 2 + round;
      const dy = Math.abs(py - y - h / 2) - h / 2 + round;
      return Math.hypot(Math.max(dx, 0), Math.max(dy, 0)) + Math.min(Math.max(dx, dy), 0) - round;
    };
    this.shape([x, y, w, h], distance, look);
  }

  oval(x: number, y: number, rx: number, ry: number, look: Look): void {
    const distance = (px: number, py: number) => (Math.hypot((px - x) / rx, (py - y) / ry) - 1) * Math.min(rx, ry);
    // The blurred edge is wider along the longer radius.
    const blur = ((look.soft ?? 0) * Math.max(rx, ry)) / Math.min(rx, ry) / 2;
    this.shape([x - rx - blur, y - ry - blur, (rx + blur) * 2, (ry + blur) * 2], distance, look);
  }

  line(x1: number, y1: number, x2: number, y2: number, thick: number, look: Look): void {
    // 1 for a line that is only a point, since its length of 0 cannot divide anything.
    const squaredLength = (x2 - x1) ** 2 + (y2 - y1) ** 2 || 1;
    const distance = (px: number, py: number) => {
      const part = clamp(((px - x1) * (x2 - x1) + (py - y1) * (y2 - y1)) / squaredLength);
      return Math.hypot(px - x1 - part * (x2 - x1), py - y1 - part * (y2 - y1)) - thick / 2;
    };
    const x = Math.min(x1, x2) - thick;
    const y = Math.min(y1, y2) - thick;
    this.shape([x, y, Math.abs(x2 - x1) + thick * 2, Math.abs(y2 - y1) + thick * 2], distance, look);
  }

  toPng(): Buffer {
    const stride = this.width * 3;
    const rows = Buffer.alloc((stride + 1) * this.height);
    for (let row = 0; row < this.height; row++) {
      const start = row * (stride + 1);
      // Store each byte as the difference to the row above, so that gradients compress well.
      rows[start] = row ? 2 : 0;
      for (let i = 0; i < stride; i++) {
        const at = row * stride + i;
        const above = row ? Math.round(this.pixels[at - stride] ?? 0) : 0;
        rows[start + 1 + i] = Math.round(this.pixels[at] ?? 0) - above;
      }
    }
    const head = Buffer.alloc(13);
    head.writeUInt32BE(this.width, 0);
    head.writeUInt32BE(this.height, 4);
    head.set([8, 2], 8);
    const signature = Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]);
    return Buffer.concat([
      signature,
      chunk('IHDR', head),
      chunk('IDAT', deflateSync(rows)),
      chunk('IEND', new Uint8Array()),
    ]);
  }
}
