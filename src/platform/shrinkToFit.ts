/** Phones do this by themselves if `adjustsFontSizeToFit` is set. */
export function shrinkToFit(_text: unknown): void {}
