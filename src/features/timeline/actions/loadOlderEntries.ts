import { loadFurther } from '@/core/store/lists';
import type { Outcome } from '@/core/store/loading';
import { store } from '@/core/store/store';
import { CS_V5_DEFAULT_SIZE_PER_PAGE } from '@/model/pageSizes';
import { getTimeline } from '../state/actions';
import { getChatReach } from '../state/selectors';

type Load = ReturnType<ReturnType<typeof getTimeline>>;

/** Loads the next older entries of a conversation. `track` is called with each request. */
export const loadOlderEntries = (id: string, track: (load: Load) => Promise<Outcome | undefined> = (load) => load) =>
  loadFurther(
    () => getChatReach(store.getState(), id),
    CS_V5_DEFAULT_SIZE_PER_PAGE,
    (page) => track(store.dispatch(getTimeline({ id, ...page }))),
  );
