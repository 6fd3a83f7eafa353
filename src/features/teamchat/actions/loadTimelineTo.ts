import { store } from '@/core/store/store';
import { TC_V2_DEFAULT_SIZE_PER_PAGE as PAGE_SIZE } from '@/model/pageSizes';
import { getChatTimeline } from '../state/messageActions';

/** The platform sends no more at once. */
const LARGEST = 100;

/** Loads a chat from its newest items down to a page, without a gap: the list shows it as one piece. */
export async function loadTimelineTo(id: string, page: number) {
  const size = Math.min(page * PAGE_SIZE, LARGEST);
  const parts = Array.from({ length: Math.ceil((page * PAGE_SIZE) / LARGEST) }, (_, part) =>
    store.dispatch(getChatTimeline({ id, page: part, size, keepPage: true })).unwrap(),
  );
  await Promise.all(parts);
  // Last, since it tells where older pages go on.
  await store.dispatch(getChatTimeline({ id, page })).unwrap();
}
