/** Only needed in the browser, where a closed screen takes the keyboard focus with it. */
export function returnFocus(_closed?: unknown): void {}
