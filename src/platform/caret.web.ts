/** When code changes the text of a field without focus, some browsers leave the caret before the new text. */
export function moveCaretToEnd(field: unknown): void {
  if (field instanceof HTMLTextAreaElement) field.setSelectionRange(field.value.length, field.value.length);
}
