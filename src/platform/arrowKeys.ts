/** Phones have no such keys. */
export const addArrowKeyListener =
  (_listener: (direction: 'left' | 'right') => void): (() => void) =>
  () => {};
