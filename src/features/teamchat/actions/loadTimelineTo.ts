import { loadFurther } from '@/core/store/lists';
import { store } from '@/core/store/store';
import type { TimelineLoad } from '@/core/store/timelines';
import { TC_V2_LARGEST_PAGE as LARGEST, TC_V2_DEFAULT_SIZE_PER_PAGE as PAGE_SIZE } from '@/model/pageSizes';
import { isLastPage } from '@/model/paging';
import { getChatTimeline } from '../state/messageActions';
import { getChatReach } from '../state/selectChats';

const STEP = LARGEST / 2;

/** Loads all items of a chat from the newest one down to the given page. The list cannot show a timeline with gaps. */
export async function loadTimelineTo(id: string, page: number) {
  async function load(request: Partial<TimelineLoad>) {
    const loading = store.dispatch(getChatTimeline({ id, ...request }));
    await loading.unwrap();
    return loading;
  }
  const getReach = () => getChatReach(store.getState(), id);
  const wanted = (page + 1) * PAGE_SIZE;
  await load({ page: 0, size: Math.min(wanted, LARGEST) });
  const isThere = () => getReach().index + 1 >= wanted || isLastPage(getReach().page);
  // The answers also contain items that are loaded already, so only half of the largest page is sure to be new. The
  // number of loads is limited in case they bring nothing new.
  for (let loads = Math.ceil(wanted / STEP); loads > 0 && !isThere(); loads--) await loadFurther(getReach, STEP, load);
}
