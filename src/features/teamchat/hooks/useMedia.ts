import { useNavigation } from '@react-navigation/native';
import { ErrorMsg } from '@/core/api/ErrorMsg';
import { useLoads } from '@/core/helpers/useLoads';
import { useNextPages } from '@/core/helpers/useNextPages';
import { navigate } from '@/core/navigation/navigationService';
import { store, useAppSelector } from '@/core/store/store';
import { getTranslator } from '@/i18n/getTranslator';
import { TC_V2_LARGEST_PAGE as SIZE } from '@/model/pageSizes';
import { getAttachments } from '../state/messageActions';
import { getAttachmentsHelpers, getAttachmentsReach } from '../state/selectAttachments';

/**
 * Loads the files of a chat, newest first, and older pages on demand. This goes on behind the lightbox, which pages
 * through them. Shows an error if the first load fails; cancelling that goes back to the overview.
 */
export function useMedia(id: string) {
  const navigation = useNavigation();
  const helpers = useAppSelector((state) => getAttachmentsHelpers(state, id));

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

  const { next } = useNextPages({
    getReach: () => getAttachmentsReach(store.getState(), id),
    // Half, because the page that is asked for can be twice as long, and the platform returns at most 100 files.
    pageSize: SIZE / 2,
    loadPage: (older) => track(store.dispatch(getAttachments({ id, ...older }))),
  });

  return { ...helpers, isRefreshing, refresh, retry, next };
}
