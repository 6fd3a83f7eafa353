const HOUR = 3_600_000;

/** Whether the reply window closes within the hour. Nothing is left of a closed one. */
export function isHourLeft(end?: string | number | Date | null): boolean {
  if (!end) return false;
  const left = new Date(end).getTime() - Date.now();
  return left > 0 && left < HOUR;
}
