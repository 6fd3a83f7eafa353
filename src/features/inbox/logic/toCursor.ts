import type { Page } from '@/model/page';
import { CS_V4_DEFAULT_CONVERSATION_PAGE_SIZE as PAGE_SIZE } from '@/model/pageSizes';

/** A refresh asks for all loaded rows as one large page. This converts its position back to pages of the usual size. */
export function toCursor(page: Page, size: number): Page {
  if (size === PAGE_SIZE) return page;
  const loaded = Math.floor(((page.current + 1) * size) / PAGE_SIZE);
  const current = Math.max(0, loaded - 1);
  return { current, next: page.next === null ? null : loaded, previous: current > 0 ? current - 1 : null };
}
