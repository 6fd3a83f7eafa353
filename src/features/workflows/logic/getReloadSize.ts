import { WF_RUNS_V1_DEFAULT_SIZE_PER_PAGE } from '@/model/pageSizes';

const MOST_AT_ONCE = 100;

/** How many of the newest automations a reload asks for: those that are shown, within reason. */
export const getReloadSize = (shown: number) =>
  Math.min(Math.max(shown, WF_RUNS_V1_DEFAULT_SIZE_PER_PAGE), MOST_AT_ONCE);
