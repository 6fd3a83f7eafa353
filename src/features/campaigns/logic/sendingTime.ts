/** Changes the day and keeps the time of day. */
export function withDay(value: string, day: Date): string {
  const date = new Date(value);
  date.setFullYear(day.getFullYear(), day.getMonth(), day.getDate());
  return date.toISOString();
}

/** Changes the time of day and keeps the day. */
export function withTime(value: string, time: Date): string {
  const date = new Date(value);
  date.setHours(time.getHours(), time.getMinutes());
  return date.toISOString();
}
