/** Phones do this by themselves if `adjustsFontSizeToFit` is set. */
export const shrinkToFit = (_text: unknown): (() => void) | undefined => undefined;
