/** Minutes and seconds; a film of more than an hour counts its minutes on. */
export const toClock = (seconds: number) =>
  `${Math.floor(seconds / 60)}:${String(Math.floor(seconds % 60)).padStart(2, '0')}`;
