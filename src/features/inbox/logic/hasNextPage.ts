import type { Page } from '@/model/page';

/** False for a list that has not loaded yet, and for one that is complete. */
export const hasNextPage = ({ current, next }: Page) => Boolean(next) && current < Number(next);
