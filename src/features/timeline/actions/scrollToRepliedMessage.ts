import { RestApi } from '@/core/api/RestApi';
import { haptic } from '@/core/helpers/haptic';
import { store } from '@/core/store/store';
import { CS_V5_DEFAULT_SIZE_PER_PAGE as PAGE_SIZE } from '@/model/pageSizes';
import { getChatMessage, getChatReach } from '../state/selectors';
import { setChatParams } from './chatRoute';
import { loadOlderEntries } from './loadOlderEntries';

/** The largest number of further pages to load for an answered message. The list does not scroll to an older one. */
const MAX_PAGES = 2;

async function loadPagesUpTo(messageId: string, conversationId: string, isLoaded: () => boolean) {
  const getPage = () => Math.floor(getChatReach(store.getState(), conversationId).index / PAGE_SIZE);
  const { data } = await RestApi.getMessagePageIndex(messageId, conversationId, PAGE_SIZE);
  if (data.page - getPage() > MAX_PAGES) return;
  for (let page = getPage(); page <= data.page && !isLoaded(); page++) await loadOlderEntries(conversationId);
}

/** The quote that was pressed last. If an earlier message is found only after that one, the list must not scroll to it. */
let latestId = '';

/** Scrolls to the message that a reply quotes, and loads it first if needed. */
export async function scrollToRepliedMessage(conversationId: string, messageId: string) {
  latestId = messageId;
  const isLoaded = () => getChatMessage(store.getState(), conversationId, messageId) !== undefined;
  try {
    if (!isLoaded()) await loadPagesUpTo(messageId, conversationId, isLoaded);
    if (latestId !== messageId) return;
    if (isLoaded()) setChatParams(conversationId, { messageId, isFromSearch: true });
    else haptic.error();
  } catch {
    // Do not scroll; the vibration tells that the message was not found.
    if (latestId === messageId) haptic.error();
  }
}
