import type { RestApi } from '@/core/api/RestApi';
import { store } from '@/core/store/store';
import { CS_V5_DEFAULT_SIZE_PER_PAGE as PAGE_SIZE } from '@/model/pageSizes';
import { clearChat } from '../state/chat';
import { getChatMessage, getChatStartPage } from '../state/selectors';

/**
 * Returns the page with which the timeline has to start to show an entry. `findPage` asks the platform for it if the
 * entry is not loaded. `isWanted` returns false if the user has given up meanwhile.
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
  // Two jumps can lead to the same page number, each to other entries. Without this the entries of the first jump would
  // stay, and the wanted one would never load.
  if (data.page > 0 && isWanted()) store.dispatch(clearChat(conversationId));
  return data.page;
}
