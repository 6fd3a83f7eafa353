import { loadFurther } from '@/core/store/lists';
import { store } from '@/core/store/store';
import { CS_V5_DEFAULT_SIZE_PER_PAGE } from '@/model/pageSizes';
import { getTimeline } from '../state/actions';
import { getChatReach } from '../state/selectors';

/** Loads the next older entries of a conversation. */
export const loadOlderEntries = (id: string) =>
  loadFurther(
    () => getChatReach(store.getState(), id),
    CS_V5_DEFAULT_SIZE_PER_PAGE,
    (page) => store.dispatch(getTimeline({ id, ...page })),
  );
