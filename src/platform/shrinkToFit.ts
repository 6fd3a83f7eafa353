/** Phones shrink a text by themselves, when its `adjustsFontSizeToFit` is set. */
export function shrinkToFit(_text: unknown): void {}
