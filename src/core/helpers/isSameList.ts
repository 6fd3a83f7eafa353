/** Equal by their items: lets a recomputed list stand for the one before. */
export const isSameList = (a: readonly unknown[], b: readonly unknown[]) =>
  a === b || (a.length === b.length && a.every((item, index) => item === b[index]));
