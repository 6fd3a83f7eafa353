/** Phones go back through the app's own screens. */
export function putAddressBelow(_address: string, _isWanted: (opened: string) => boolean): void {}

export function forgetAddress(): void {}
