const sizes = new WeakMap<HTMLElement, string>();

/** Whole points hide that a text is cut by a fraction of one. */
function isCut(text: HTMLElement) {
  const letters = document.createRange();
  letters.selectNodeContents(text);
  const { paddingLeft, paddingRight } = getComputedStyle(text);
  const room = text.getBoundingClientRect().width - Number.parseFloat(paddingLeft) - Number.parseFloat(paddingRight);
  return letters.getBoundingClientRect().width > room + 0.02;
}

/** Makes the letters of a one-line text smaller until it fits its box. */
export function shrinkToFit(text: unknown): void {
  if (!(text instanceof HTMLElement)) return;
  const { style } = text;
  // An earlier call shrank it: the text or its room may have changed since. What React set itself has no priority.
  if (style.getPropertyPriority('font-size')) style.fontSize = sizes.get(text) ?? '';
  const room = text.clientWidth;
  const needed = text.scrollWidth;
  if (needed < room || (needed === room && !isCut(text))) return;
  sizes.set(text, style.fontSize);
  const size = Number.parseFloat(getComputedStyle(text).fontSize);
  // A little less than the share: padding does not shrink.
  style.setProperty('font-size', `${((size * room) / needed) * 0.95}px`, 'important');
}
