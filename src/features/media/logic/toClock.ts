/** Minutes and seconds: "1:05". An hour is "60:00". */
export const toClock = (seconds: number) =>
  `${Math.floor(seconds / 60)}:${String(Math.floor(seconds % 60)).padStart(2, '0')}`;
