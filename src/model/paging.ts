import type { Page } from './page';
import { CS_V5_DEFAULT_SIZE_PER_PAGE } from './pageSizes';

const MOST_AT_ONCE = 100;

/** How many of the newest entries a reload asks for: those that are shown, within reason. */
export const getReloadSize = (shown: number, pageSize = CS_V5_DEFAULT_SIZE_PER_PAGE) =>
  Math.min(Math.max(shown, pageSize), MOST_AT_ONCE);

/** All zero is the cursor of a timeline that has not been loaded: its last page is still ahead. */
export const isLastPage = ({ current, next }: Page) =>
  !(current === 0 && next === 0) && (next === null || next === current);

/** `startPage`: where the timeline was opened, 0 for its newest entries. */
export const getNextPage = (startPage: number, { next }: Page) => Math.max(startPage + 1, next || 1);

/** False for a list that has not loaded yet, and for one that is complete. */
export const hasNextPage = ({ current, next }: Page) => Boolean(next) && current < Number(next);
