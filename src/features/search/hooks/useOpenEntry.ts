import { isForbidden } from '@/core/api/errors';
import { onForbidden } from '@/core/api/onForbidden';
import type { RestApi } from '@/core/api/RestApi';
import { navigate } from '@/core/navigation/navigationService';
import { findEntryPage } from '@/features/timeline/actions/findEntryPage';
import { dismissKeyboard } from '@/platform/keyboard';
import { useOpenResult } from './useOpenResult';

/** For a file, `messageId` is the message to which it belongs. */
type Entry = { id: string; conversationId: string; messageId?: string };

/** Opens a conversation and scrolls to an entry. `findPage` asks the platform for the entry's page of the timeline. */
export function useOpenEntry(
  { id, conversationId, messageId = id }: Entry,
  findPage: typeof RestApi.getMessagePageIndex,
) {
  return useOpenResult(id, async (isWanted) => {
    dismissKeyboard();
    try {
      const page = await findEntryPage(conversationId, messageId, findPage, isWanted);
      if (isWanted()) navigate('Chat', { conversationId, messageId, page, isFromSearch: true });
    } catch (failure) {
      if (!isForbidden(failure)) throw failure;
      if (isWanted()) onForbidden(failure);
    }
  });
}
