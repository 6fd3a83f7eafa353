import { createRandom, type Random } from '../data/build/random';

/**
 * The share of live events, from 0 to 1, that arrive twice, not at all, or after
 * the next one. The same seed affects the same events.
 */
export type Mishaps = { seed: number; doubled?: number; lost?: number; swapped?: number };

/** Simulates a bad connection to one client. */
export class BadLine {
  private readonly random: Random;
  private held: (() => void) | undefined;

  constructor(private readonly mishaps: Mishaps) {
    this.random = createRandom(mishaps.seed);
  }

  pass(deliver: () => void): void {
    const { doubled = 0, lost = 0, swapped = 0 } = this.mishaps;
    if (this.random.chance(lost)) return;
    if (!this.held && this.random.chance(swapped)) {
      this.held = deliver;
      return;
    }
    deliver();
    if (this.random.chance(doubled)) deliver();
    this.release();
  }

  /** Delivers the event that is still held back. */
  release(): void {
    this.held?.();
    this.held = undefined;
  }
}
