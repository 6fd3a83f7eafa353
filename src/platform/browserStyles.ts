/** Phones need no style sheet. */
export function installBrowserStyles(): void {}
