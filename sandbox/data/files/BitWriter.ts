/** Writes the bits of an H.264 video stream. */
export class BitWriter {
  private readonly buffer: Buffer;
  private length = 0;
  private held = 0;
  private heldBits = 0;

  constructor(capacity: number) {
    this.buffer = Buffer.alloc(capacity);
  }

  bits(value: number, count: number): this {
    for (let i = count - 1; i >= 0; i--) {
      this.held = (this.held << 1) | ((value >>> i) & 1);
      if (++this.heldBits === 8) {
        this.buffer[this.length++] = this.held;
        this.held = 0;
        this.heldBits = 0;
      }
    }
    return this;
  }

  /** Writes numbers with variable length, in which small ones take few bits: 0 is "1", 1 is "010", 2 is "011". */
  unsigned(...values: number[]): this {
    for (const value of values) {
      const digits = 32 - Math.clz32(value + 1);
      this.bits(0, digits - 1).bits(value + 1, digits);
    }
    return this;
  }

  signed(value: number): this {
    return this.unsigned(value > 0 ? value * 2 - 1 : -value * 2);
  }

  align(): this {
    return this.heldBits ? this.bits(0, 8 - this.heldBits) : this;
  }

  /** Writes whole bytes. Call `align` before. */
  bytes(data: Uint8Array): this {
    this.buffer.set(data, this.length);
    this.length += data.length;
    return this;
  }

  /** Ends the unit with a 1 and zeros up to the next whole byte. */
  finish(): Buffer {
    this.bits(1, 1).align();
    return this.buffer.subarray(0, this.length);
  }
}
