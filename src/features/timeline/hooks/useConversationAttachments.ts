import { useLoads } from '@/core/helpers/useLoads';
import { store, useAppSelector } from '@/core/store/store';
import { getAttachments, getAttachmentsHelpers } from '../state/attachments';

/** Loads all files of a conversation. It goes on behind the lightbox, which pages through them. */
export function useConversationAttachments(id = '') {
  const helpers = useAppSelector((state) => getAttachmentsHelpers(state, id));
  const { refresh } = useLoads(() => store.dispatch(getAttachments(id)), { key: id, staysOnBlur: true });
  return { ...helpers, refresh };
}
