/** Only needed in the browser, where the Tab key could leave the dialog. */
export function holdFocus(_dialog: unknown): () => void {
  return () => {};
}
