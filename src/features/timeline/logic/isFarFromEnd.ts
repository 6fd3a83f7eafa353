const NEAR = 90;
const FAR = 300;

/** Whether the way back to the newest entry is offered. Between the two marks nothing changes, or it would flicker. */
export function isFarFromEnd(distance: number, wasFar: boolean): boolean {
  if (distance <= NEAR) return false;
  return distance >= FAR || wasFar;
}
