/** Whether both lists hold the same items in the same order. Selectors use it to return the previous list again. */
export const isSameList = (a: readonly unknown[], b: readonly unknown[]) =>
  a === b || (a.length === b.length && a.every((item, index) => item === b[index]));
