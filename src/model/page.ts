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
