import { clamp } from './clamp';
import type { Page } from './page';
import { CS_V5_DEFAULT_SIZE_PER_PAGE } from './pageSizes';

const MOST_AT_ONCE = 100;

/** How many entries to load when a list is refreshed: as many as are shown, but at least a page, and up to a limit. */
export const getReloadSize = (shown: number, pageSize = CS_V5_DEFAULT_SIZE_PER_PAGE) =>
  clamp(shown, pageSize, MOST_AT_ONCE);

/** If both are 0, nothing has been loaded yet, so this is not the last page. */
export const isLastPage = ({ current, next }: Page) =>
  !(current === 0 && next === 0) && (next === null || next === current);

export type PageRequest = { page: number; size: number };

/** The smallest page that contains `count` entries from this index on. */
export function getPageAt(index: number, count: number): PageRequest {
  let size = count;
  while ((Math.floor(index / size) + 1) * size < index + count) size++;
  return { page: Math.floor(index / size), size };
}

const OVERLAP = 5;

/**
 * For a list of numbered pages that others can shorten meanwhile. A further page begins a few entries earlier, or it
 * would miss those that have moved up.
 */
export const getOverlappingPage = (page: number, size: number): PageRequest =>
  page > 0 ? getPageAt(page * size - OVERLAP, OVERLAP + size) : { page, size };

/** False if nothing has been loaded yet or everything has. */
export const hasNextPage = ({ current, next }: Page) => Boolean(next) && current < Number(next);
