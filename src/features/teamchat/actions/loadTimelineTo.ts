import { loadFurther } from '@/core/store/lists';
import { store } from '@/core/store/store';
import type { PageLoad } from '@/core/store/timelines';
import { TC_V2_LARGEST_PAGE as LARGEST, TC_V2_DEFAULT_SIZE_PER_PAGE as PAGE_SIZE } from '@/model/pageSizes';
import { isLastPage } from '@/model/paging';
import { getChatTimeline } from '../state/messageActions';
import { getChatReach } from '../state/selectChats';

/** Loads all items of a chat from the newest one down to the given page. The list cannot show a timeline with gaps. */
export async function loadTimelineTo(id: string, page: number) {
  async function load(request: Partial<PageLoad>) {
    const loading = store.dispatch(getChatTimeline({ id, ...request }));
    await loading.unwrap();
    return loading;
  }
  const getReach = () => getChatReach(store.getState(), id);
  const wanted = (page + 1) * PAGE_SIZE;
  await load({ page: 0, size: Math.min(wanted, LARGEST) });
  // Each of these pages also has entries that are loaded already, so only half of it counts.
  for (
    let left = wanted;
    left > 0 && getReach().index + 1 < wanted && !isLastPage(getReach().page);
    left -= LARGEST / 2
  )
    await loadFurther(getReach, LARGEST / 2, load);
}
