/** Only needed on Android. */
export const findTakenPhoto = (_since: number): undefined => undefined;
