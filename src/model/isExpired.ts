/** False for a time that cannot be read. */
export const isExpired = (time: string | number | Date) => Date.now() > new Date(time).getTime();
