/**
 * Limits a number to a range: `clamp(1.5)` gives 1, `clamp(-2)` gives 0. If `lower` exceeds
 * `upper`, `upper` wins.
 */
export const clamp = (value: number, lower = 0, upper = 1) => Math.min(Math.max(value, lower), upper);
