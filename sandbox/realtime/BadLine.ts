import { createRandom, type Random } from '../data/build/random';

/** How many of the live events, from 0 to 1, meet each mishap. The same seed gives the same ones. */
export type Mishaps = { seed: number; doubled?: number; lost?: number; swapped?: number };

/** Between the platform and one client: events arrive twice, never, or only after the next one. */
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
    this.end();
  }

  /** What is still held back arrives. */
  end(): void {
    this.held?.();
    this.held = undefined;
  }
}
