/** On phones, text that is written into a field takes the caret along. */
export function moveCaretToEnd(_field: unknown): void {}
