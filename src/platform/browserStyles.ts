/** Phones have no style sheets. */
export function installBrowserStyles(): void {}
