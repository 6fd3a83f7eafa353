/** Only needed in the browser. */
export function putAddressBelow(_address: string, _isWanted: (opened: string) => boolean): void {}

export function leaveClosedScreens(): void {}

export function forgetAddress(): void {}

export const reloadOnMoves = () => () => {};
