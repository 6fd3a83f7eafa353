export type Random = {
  /** A number from 0 up to but not including 1. */
  next: () => number;
  /** A whole number, both ends included. */
  int: (from: number, to: number) => number;
  chance: (probability: number) => boolean;
  pick: <T>(list: readonly T[]) => T;
  /**
   * Returns a function that goes through the shuffled list and starts again when all elements were used. If all of them
   * are different, none comes twice in a row.
   */
  deck: <T>(list: readonly T[]) => () => T;
};

/** The same seed gives the same numbers on every machine (the algorithm is mulberry32). */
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
