/** On phones the caret moves by itself when code changes a field's text. */
export function moveCaretToEnd(_field: unknown): void {}
