/** Only needed in the browser, where the Tab key could reach hidden elements. */
export function setInert(_view: unknown, _isInert: boolean): void {}
