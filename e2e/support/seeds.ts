/** The seeds of the random tests. The same seed always gives the same run; `SEEDS=7,8,9` tries others. */
export const SEEDS = (process.env.SEEDS ?? '1,2').split(',').map(Number);
