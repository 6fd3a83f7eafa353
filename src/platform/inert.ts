/** Phones have no keyboard focus that could get lost in what is out of sight. */
export function setInert(_view: unknown, _isInert: boolean): void {}
