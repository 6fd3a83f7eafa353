/** The key of the group for everything before this week. */
export const OLDER = 'older';

/** The time at which the date's week begins: on Sunday at midnight. */
const getWeekStart = (date: Date) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() - date.getDay()).getTime();

export const isInThisWeek = (time: string) => getWeekStart(new Date(time)) === getWeekStart(new Date());

/** Makes one group for each day of this week and one for everything older. The newest items come first. */
export function groupByRecentDates<Item>(items: readonly Item[], getDate: (item: Item) => string) {
  const days = new Map<string, Item[]>();
  const older: Item[] = [];
  for (const item of [...items].sort((a, b) => Date.parse(getDate(b)) - Date.parse(getDate(a)))) {
    const date = getDate(item);
    const day = new Date(date).toDateString();
    if (!isInThisWeek(date)) older.push(item);
    else days.set(day, [...(days.get(day) ?? []), item]);
  }
  const groups: [key: string, items: Item[]][] = [...days];
  if (older.length > 0) groups.push([OLDER, older]);
  return groups;
}
