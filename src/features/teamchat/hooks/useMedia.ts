import { useNavigation } from '@react-navigation/native';
import { ErrorMsg } from '@/core/api/ErrorMsg';
import { haptic } from '@/core/helpers/haptic';
import { useAbortedPage } from '@/core/helpers/useAbortedPage';
import { useLoads } from '@/core/helpers/useLoads';
import { navigate } from '@/core/navigation/navigationService';
import { loadFurther } from '@/core/store/lists';
import { store, useAppSelector } from '@/core/store/store';
import { getTranslator } from '@/i18n/getTranslator';
import { TC_V2_LARGEST_PAGE as SIZE } from '@/model/pageSizes';
import { isLastPage } from '@/model/paging';
import { getAttachments } from '../state/messageActions';
import { getAttachmentsHelpers, getAttachmentsPage, getAttachmentsReach } from '../state/selectAttachments';

/**
 * Loads the files of a chat, newest first, and older pages on demand. It goes on behind the lightbox, which pages through
 * them. Shows an error if the first load fails; cancelling that goes back to the overview.
 */
export function useMedia(id = '') {
  const navigation = useNavigation();
  const { isLoading, isError } = useAppSelector((state) => getAttachmentsHelpers(state, id));
  const page = useAppSelector((state) => getAttachmentsPage(state, id));

  // The connection can return while the error message is still open.
  const leaveUnlessLoaded = () => getAttachmentsHelpers(store.getState(), id).isLoaded || navigate('Team Chat');

  const { isRefreshing, refresh, retry, track } = useLoads(
    (reason) => {
      const loading = store.dispatch(getAttachments({ id, page: 0, size: SIZE, keepPage: true }));
      if (reason === 'first')
        void loading.then(({ meta, payload }) => {
          // Not over another screen: cancelling would lead away from it. After the return the load runs again.
          if (meta.requestStatus === 'rejected' && !meta.aborted && navigation.isFocused())
            ErrorMsg.showWithRetry(getTranslator(), payload, () => void retry(), leaveUnlessLoaded);
        });
      return loading;
    },
    { key: id, isQuiet: true, staysOnBlur: true },
  );

  const repeatIfAborted = useAbortedPage(next, () => id, isLoading);

  async function next() {
    if (!id || isLoading || isLastPage(page)) return;
    const outcome = await loadFurther(
      () => getAttachmentsReach(store.getState(), id),
      SIZE / 2,
      (older) => track(store.dispatch(getAttachments({ id, ...older }))),
    );
    if (outcome?.meta.requestStatus === 'rejected' && !outcome.meta.aborted) haptic.error();
    repeatIfAborted(outcome);
  }

  return { isLoading, isError, isRefreshing, refresh, retry, next };
}
