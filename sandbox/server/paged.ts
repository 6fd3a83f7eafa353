import type { PagedResponse } from '../../src/model/page';
import type { Query } from './reader';

/** The page of a list that the query asks for. A page after the end is empty and counts as the last one. */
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

/** The page that contains the element with this index. */
export const pageOf = (index: number, query: Query, usualSize = 20) => ({
  page: Math.floor(index / Math.max(1, query.number('size', usualSize))),
});
