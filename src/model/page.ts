/** The position of a page in its list. `next` is null on the last page. */
export type Page = {
  current: number;
  next: number | null;
  previous: number | null;
};

export type PagedResponse<Item> = {
  items: Item[];
  page: Page;
};

/** The value before anything has been loaded. */
export const EMPTY_PAGE: Page = { current: 0, next: 0, previous: 0 };
