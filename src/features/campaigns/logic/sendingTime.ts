/** Another day at the same time of day. */
export function withDay(value: string, day: Date): string {
  const date = new Date(value);
  date.setFullYear(day.getFullYear(), day.getMonth(), day.getDate());
  return date.toISOString();
}

/** Another time on the same day. */
export function withTime(value: string, time: Date): string {
  const date = new Date(value);
  date.setHours(time.getHours(), time.getMinutes());
  return date.toISOString();
}
