/** False if the time is unreadable. */
export const isExpired = (time: string | number | Date) => Date.now() > new Date(time).getTime();
