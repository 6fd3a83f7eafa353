import { RestApi } from '@/core/api/RestApi';
import { haptic } from '@/core/helpers/haptic';
import { store } from '@/core/store/store';
import { CS_V5_DEFAULT_SIZE_PER_PAGE as PAGE_SIZE } from '@/model/pageSizes';
import { getTimeline } from '../state/actions';
import { getChatMessage, getChatPage } from '../state/selectors';
import { setChatParams } from './chatRoute';

/** So many pages are loaded on the way to an answered message; older ones are too far away. */
const MAX_PAGES = 2;

async function loadPagesUpTo(messageId: string, conversationId: string) {
  const { current } = getChatPage(store.getState(), conversationId);
  const { data } = await RestApi.getMessagePageIndex(messageId, conversationId, PAGE_SIZE);
  const count = Math.max(data.page - current, 0);
  if (count > MAX_PAGES) return;
  const pages = Array.from({ length: count }, (_, index) => current + 1 + index);
  await Promise.all(
    pages.map((page) => store.dispatch(getTimeline({ id: conversationId, page, size: PAGE_SIZE })).unwrap()),
  );
}

/** Brings the message that an answer quotes into the timeline and lets the view scroll to it. */
export async function scrollToRepliedMessage(conversationId: string, messageId: string) {
  const isLoaded = () => getChatMessage(store.getState(), conversationId, messageId) !== undefined;
  try {
    if (!isLoaded()) await loadPagesUpTo(messageId, conversationId);
    if (isLoaded()) setChatParams(conversationId, { messageId, isFromSearch: true });
    else haptic.error();
  } catch {
    // The user stays where they are and feels that it did not work.
    haptic.error();
  }
}
