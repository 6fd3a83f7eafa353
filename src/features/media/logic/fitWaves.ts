/** Reduces the bars to the number that fits. Each new bar is the average of neighbours, so the positions stay right. */
export function fitWaves(waves: number[], room: number): number[] {
  if (room >= waves.length) return waves;
  return Array.from({ length: room }, (_, bar) => {
    const start = Math.floor((bar * waves.length) / room);
    const end = Math.floor(((bar + 1) * waves.length) / room);
    return waves.slice(start, end).reduce((sum, wave) => sum + wave, 0) / (end - start);
  });
}
