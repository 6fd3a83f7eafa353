/** Not every picker keeps to its bounds: Android's knows none for the time of day. */
export function clampDate(date: Date, { minimumDate, maximumDate }: { minimumDate?: Date; maximumDate?: Date }): Date {
  if (minimumDate && date < minimumDate) return minimumDate;
  if (maximumDate && date > maximumDate) return maximumDate;
  return date;
}
