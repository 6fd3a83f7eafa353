/** Keeps the keyboard focus out of what is drawn but not in sight: the browser would scroll there. */
export function setInert(view: unknown, isInert: boolean): void {
  if (view instanceof HTMLElement) view.inert = isInert;
}
