const sizes = new WeakMap<HTMLElement, string>();

/**
 * Whether the text is wider than its box by a fraction of a pixel, which
 * `scrollWidth` does not show because it is rounded.
 */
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
  // Make it slightly smaller than computed, because the padding does not shrink with the text.
  if (needed > room || (needed === room && isCut(text))) setSize(text, ((getSize(text) * room) / needed) * 0.95);
}

/**
 * Reduces the size step by step, because the line breaks of a smaller text cannot be computed. Stops at half the size,
 * below which it is unreadable.
 */
function shrinkLines(text: HTMLElement) {
  const size = getSize(text);
  for (let share = 0.96; share > 0.5 && text.scrollHeight > text.clientHeight; share -= 0.04)
    setSize(text, size * share);
}

function shrink(text: HTMLElement) {
  // On a screen below another one nothing has a size. The observer reports it when it is shown again.
  if (!text.clientWidth) return;
  const { style } = text;
  // If an earlier call has reduced the size, start again from the original one, since the text or its box may have
  // changed. Only sizes set here are marked as important.
  if (style.getPropertyPriority('font-size')) style.fontSize = sizes.get(text) ?? '';
  sizes.set(text, style.fontSize);
  if (Number(style.webkitLineClamp) > 1) shrinkLines(text);
  else shrinkLine(text);
}

/** Makes the text small enough for its box, now and whenever the box changes. Returns a function that ends this. */
export function shrinkToFit(text: unknown): (() => void) | undefined {
  if (!(text instanceof HTMLElement) || !text.parentElement) return;
  shrink(text);
  const observer = new ResizeObserver(() => shrink(text));
  // Not the text itself: a smaller text does not become wider with the space around it.
  observer.observe(text.parentElement);
  return () => observer.disconnect();
}
