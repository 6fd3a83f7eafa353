import type { RestApi } from '@/core/api/RestApi';
import { store } from '@/core/store/store';
import { CS_V5_DEFAULT_SIZE_PER_PAGE as PAGE_SIZE } from '@/model/pageSizes';
import { clearChat } from '../state/chat';
import { getChatMessage, getChatStartPage } from '../state/selectors';

/**
 * Where a conversation's timeline has to begin to show one of its entries. `findPage` is asked when the entry is not
 * held yet; `isWanted` tells afterwards whether somebody still waits to get there.
 */
export async function findEntryPage(
  conversationId: string,
  entryId: string,
  findPage: typeof RestApi.getMessagePageIndex,
  isWanted: () => boolean,
) {
  const state = store.getState();
  if (getChatMessage(state, conversationId, entryId)) return getChatStartPage(state, conversationId);
  const { data } = await findPage(entryId, conversationId, PAGE_SIZE);
  // What is held would be reloaded as one large page, and the number counts small ones.
  if (data.page > 0 && isWanted()) store.dispatch(clearChat(conversationId));
  return data.page;
}
