/** The paging cursor of a list answer. `next` is null on the last page. */
export type Page = {
  current: number;
  next: number | null;
  previous: number | null;
};

export type PagedResponse<Item> = {
  items: Item[];
  page: Page;
};

/** The cursor of a list of which nothing is loaded yet. */
export const EMPTY_PAGE: Page = { current: 0, next: 0, previous: 0 };
