import { useLoads } from '@/core/helpers/useLoads';
import { store, useAppSelector } from '@/core/store/store';
import { isLastPage } from '@/model/paging';
import { getAttachments, getAttachmentsHelpers, getAttachmentsPage } from '../state/attachments';

/** Loads all files of a conversation, so that the lightbox can page through them. */
export function useConversationAttachments(id = '') {
  const { isLoading, isError } = useAppSelector((state) => getAttachmentsHelpers(state, id));
  const page = useAppSelector((state) => getAttachmentsPage(state, id));
  const { isRefreshing, refresh } = useLoads(() => store.dispatch(getAttachments(id)), { key: id });
  return { isLoading, isError, isRefreshing, refresh, page, isLastPage: isLastPage(page) };
}
