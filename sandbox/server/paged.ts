import type { PagedResponse } from '../../src/model/page';
import type { Query } from './reader';

/** The part of a list that `page` and `size` ask for. A page beyond the end is empty and the last one. */
export function paged<Item>(list: readonly Item[], query: Query, usualSize = 20): PagedResponse<Item> {
  const current = query.number('page', 0);
  const size = query.number('size', usualSize);
  const end = (current + 1) * size;
  return {
    items: list.slice(current * size, end),
    page: {
      current,
      next: size > 0 && end < list.length ? current + 1 : null,
      previous: current > 0 ? current - 1 : null,
    },
  };
}

/** The page on which an element of the list stands. */
export const pageOf = (index: number, query: Query, usualSize = 20) => ({
  page: Math.floor(index / Math.max(1, query.number('size', usualSize))),
});
