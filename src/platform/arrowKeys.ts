/** Phones have no arrow keys. */
export const addArrowKeyListener =
  (_listener: (direction: 'left' | 'right') => void): (() => void) =>
  () => {};
