// Phones have no history of addresses, so none of these functions does anything there.

export function putAddressBelow(_address: string, _isWanted: (opened: string) => boolean): void {}

export function leaveClosedScreens(): void {}

export function forgetAddress(): void {}

export const reloadOnMoves = () => () => {};
