/** The browser has no such menu. There the same screens are opened by their address. */
export function addDevelopmentMenuItem(_title: string, _action: () => void): void {}
