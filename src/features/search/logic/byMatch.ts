import type { RankedResult } from '../state/types';

/** Sorts by the best match. Results with equal scores keep their order. */
export const byMatch = (a: RankedResult, b: RankedResult) => b.score - a.score;
