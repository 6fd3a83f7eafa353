/** A browser has no such menu: there an address does. */
export function addDevelopmentMenuItem(_title: string, _action: () => void): void {}
