/** Keeps the keyboard focus away from elements that are rendered but not visible. The browser would scroll to them. */
export function setInert(view: unknown, isInert: boolean): void {
  if (view instanceof HTMLElement) view.inert = isInert;
}
