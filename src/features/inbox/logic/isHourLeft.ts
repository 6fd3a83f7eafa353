const HOUR = 3_600_000;

/** Whether the reply window closes within the next hour. False for one that has closed already. */
export function isHourLeft(end?: string | null): boolean {
  if (!end) return false;
  const left = new Date(end).getTime() - Date.now();
  return left > 0 && left < HOUR;
}
