import { store } from '@/core/store/store';
import { TC_V2_DEFAULT_SIZE_PER_PAGE as PAGE_SIZE } from '@/model/pageSizes';
import { getChatTimeline } from '../state/messageActions';

/** The platform sends no more at once. */
const LARGEST = 100;

/** Loads a chat from its newest items down to a page, without a gap: the list shows it as one piece. */
export async function loadTimelineTo(id: string, page: number) {
  // One item of that page is among them: so it is known to go on there.
  const wanted = page * PAGE_SIZE + 1;
  const size = Math.min(wanted, LARGEST);
  for (let part = 0; page > 0 && part * size < wanted; part++)
    await store.dispatch(getChatTimeline({ id, page: part, size })).unwrap();
  // Last, since it tells where older pages go on.
  await store.dispatch(getChatTimeline({ id, page })).unwrap();
}
