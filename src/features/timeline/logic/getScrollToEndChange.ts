const NEAR = 90;
const FAR = 300;

/**
 * Whether to show or to hide the button `ScrollToEnd` at this distance from the newest entry. `undefined` between the
 * two limits: no change there, so that the button does not flicker.
 */
export function getScrollToEndChange(distance: number): boolean | undefined {
  if (distance <= NEAR) return false;
  return distance >= FAR ? true : undefined;
}
