export type Random = {
  /** From 0 up to, not including, 1. */
  next: () => number;
  /** Both ends included. */
  int: (from: number, to: number) => number;
  chance: (probability: number) => boolean;
  pick: <T>(list: readonly T[]) => T;
  /** Deals a shuffled list to its end before any element comes again, and never the same one twice in a row. */
  deck: <T>(list: readonly T[]) => () => T;
};

/** The same seed gives the same row of numbers on every machine (mulberry32). */
export function createRandom(seed: number): Random {
  let state = seed;
  const next = () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
  const int = (from: number, to: number) => from + Math.floor(next() * (to - from + 1));
  const pick = <T>(list: readonly T[]) => {
    if (list.length === 0) throw new Error('Nothing to pick from');
    return list[Math.floor(next() * list.length)] as T;
  };
  const deck = <T>(list: readonly T[]) => {
    let rest: T[] = [];
    let last: T | undefined;
    return () => {
      if (rest.length === 0) {
        rest = [...list];
        for (let i = rest.length - 1; i > 0; i--) {
          const j = int(0, i);
          [rest[i], rest[j]] = [rest[j] as T, rest[i] as T];
        }
        if (rest.length > 1 && rest.at(-1) === last) rest.unshift(rest.pop() as T);
      }
      last = rest.pop() as T;
      return last;
    };
  };
  return { next, int, chance: (probability) => next() < probability, pick, deck };
}
