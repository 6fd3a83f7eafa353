const NEAR = 90;
const FAR = 300;

/**
 * Whether the way back to the newest entry shows or goes at this distance from it. Nothing between the two marks, or it
 * would flicker.
 */
export function getScrollToEndChange(distance: number): boolean | undefined {
  if (distance <= NEAR) return false;
  return distance >= FAR ? true : undefined;
}
