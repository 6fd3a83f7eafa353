/**
 * Runs slow work only after the next frame was drawn, so that the user first sees the pressed control. The callback
 * of `requestAnimationFrame` itself runs before the frame is drawn, and would delay it.
 */
export const afterNextFrame = (work: () => void) => void requestAnimationFrame(() => setTimeout(work));
