import { RestApi } from '@/core/api/RestApi';
import { haptic } from '@/core/helpers/haptic';
import { store } from '@/core/store/store';
import { CS_V5_DEFAULT_SIZE_PER_PAGE as PAGE_SIZE } from '@/model/pageSizes';
import { getTimeline } from '../state/actions';
import { getChatMessage, getChatPage } from '../state/selectors';
import { setChatParams } from './chatRoute';

/** The number of pages to load to reach an answered message. An older message is not shown. */
const MAX_PAGES = 2;

async function loadPagesUpTo(messageId: string, conversationId: string) {
  const { current } = getChatPage(store.getState(), conversationId);
  const { data } = await RestApi.getMessagePageIndex(messageId, conversationId, PAGE_SIZE);
  if (data.page - current > MAX_PAGES) return;
  // One after the other: if one fails, the pages after it would leave a gap in the timeline.
  for (let page = current + 1; page <= data.page; page++)
    await store.dispatch(getTimeline({ id: conversationId, page, size: PAGE_SIZE })).unwrap();
}

/** Scrolls to the message that a reply quotes, and loads it first if needed. */
export async function scrollToRepliedMessage(conversationId: string, messageId: string) {
  const isLoaded = () => getChatMessage(store.getState(), conversationId, messageId) !== undefined;
  try {
    if (!isLoaded()) await loadPagesUpTo(messageId, conversationId);
    if (isLoaded()) setChatParams(conversationId, { messageId, isFromSearch: true });
    else haptic.error();
  } catch {
    // Do not scroll; the vibration tells that the message was not found.
    haptic.error();
  }
}
