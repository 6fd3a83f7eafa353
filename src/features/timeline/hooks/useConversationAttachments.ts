import { useLoads } from '@/core/helpers/useLoads';
import { store, useAppSelector } from '@/core/store/store';
import { isLastPage } from '@/model/paging';
import { getAttachments, getAttachmentsHelpers, getAttachmentsPage } from '../state/attachments';

/** Loads all files of a conversation. It goes on behind the lightbox, which pages through them. */
export function useConversationAttachments(id = '') {
  const { isLoading, isError } = useAppSelector((state) => getAttachmentsHelpers(state, id));
  const page = useAppSelector((state) => getAttachmentsPage(state, id));
  const { isRefreshing, refresh } = useLoads(() => store.dispatch(getAttachments(id)), {
    key: id,
    staysOnBlur: true,
  });
  return { isLoading, isError, isRefreshing, refresh, page, isLastPage: isLastPage(page) };
}
