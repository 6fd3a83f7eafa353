/** Phones have no keyboard focus that could be lost with a screen. */
export function returnFocus(): void {}
