/** Some browsers leave the caret before a text that was written into a field out of focus. */
export function moveCaretToEnd(field: unknown): void {
  if (field instanceof HTMLTextAreaElement) field.setSelectionRange(field.value.length, field.value.length);
}
