const sizes = new WeakMap<HTMLElement, string>();

/** Whole points hide that a text is cut by a fraction of one. */
function isCut(text: HTMLElement) {
  const letters = document.createRange();
  letters.selectNodeContents(text);
  const { paddingLeft, paddingRight } = getComputedStyle(text);
  const room = text.getBoundingClientRect().width - Number.parseFloat(paddingLeft) - Number.parseFloat(paddingRight);
  return letters.getBoundingClientRect().width > room + 0.02;
}

const getSize = (text: HTMLElement) => Number.parseFloat(getComputedStyle(text).fontSize);

function setSize({ style }: HTMLElement, size: number) {
  style.setProperty('font-size', `${size}px`, 'important');
}

function shrinkLine(text: HTMLElement) {
  const room = text.clientWidth;
  const needed = text.scrollWidth;
  // A little less than the share: padding does not shrink.
  if (needed > room || (needed === room && isCut(text))) setSize(text, ((getSize(text) * room) / needed) * 0.95);
}

/** How the words will break cannot be told before: it tries. Nobody reads letters of half the size. */
function shrinkLines(text: HTMLElement) {
  const size = getSize(text);
  for (let share = 0.96; share > 0.5 && text.scrollHeight > text.clientHeight; share -= 0.04)
    setSize(text, size * share);
}

/** Makes the letters of a text smaller until it fits its box. */
export function shrinkToFit(text: unknown): void {
  if (!(text instanceof HTMLElement)) return;
  const { style } = text;
  // An earlier call shrank it: the text or its room may have changed since. What React set itself has no priority.
  if (style.getPropertyPriority('font-size')) style.fontSize = sizes.get(text) ?? '';
  sizes.set(text, style.fontSize);
  if (Number(style.webkitLineClamp) > 1) shrinkLines(text);
  else shrinkLine(text);
}
