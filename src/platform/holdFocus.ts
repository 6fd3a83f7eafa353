/** Phones have no keyboard focus that could leave a dialog. */
export function holdFocus(_dialog: unknown): () => void {
  return () => {};
}
