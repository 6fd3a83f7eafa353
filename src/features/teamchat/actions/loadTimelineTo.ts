import { store } from '@/core/store/store';
import { TC_V2_DEFAULT_SIZE_PER_PAGE as PAGE_SIZE } from '@/model/pageSizes';
import { getChatTimeline } from '../state/messageActions';

/** The largest page that the platform returns. */
const LARGEST = 100;

/** Loads all items of a chat from the newest one down to the given page. The list cannot show a timeline with gaps. */
export async function loadTimelineTo(id: string, page: number) {
  // One item more than the pages before: it overlaps with the wanted page, which proves that there is no gap.
  const wanted = page * PAGE_SIZE + 1;
  const size = Math.min(wanted, LARGEST);
  for (let part = 0; page > 0 && part * size < wanted; part++)
    await store.dispatch(getChatTimeline({ id, page: part, size })).unwrap();
  // Load the wanted page last: its answer decides which page is loaded next.
  await store.dispatch(getChatTimeline({ id, page })).unwrap();
}
