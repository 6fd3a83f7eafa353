import type { RankedResult } from '../state/types';

/** The best match first. Equal ones keep their order. */
export const byMatch = (a: RankedResult, b: RankedResult) => b.score - a.score;
