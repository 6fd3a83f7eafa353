import { useNavigation } from '@react-navigation/native';
import { isForbidden } from '@/core/api/errors';
import { onForbidden } from '@/core/api/onForbidden';
import type { RestApi } from '@/core/api/RestApi';
import { navigate } from '@/core/navigation/navigationService';
import { findEntryPage } from '@/features/timeline/actions/findEntryPage';
import { dismissKeyboard } from '@/platform/keyboard';
import { useOpenResult } from './useOpenResult';

/** Opens a conversation and scrolls to an entry. `findPage` asks the platform for the entry's page of the timeline. */
export function useOpenEntry(findPage: typeof RestApi.getMessagePageIndex) {
  const navigation = useNavigation();
  return useOpenResult(async (conversationId: string, messageId: string) => {
    dismissKeyboard();
    try {
      const page = await findEntryPage(conversationId, messageId, findPage, () => navigation.isFocused());
      // Open nothing if the user has opened another screen meanwhile.
      if (navigation.isFocused()) navigate('Chat', { conversationId, messageId, page, isFromSearch: true });
    } catch (failure) {
      if (!isForbidden(failure)) throw failure;
      if (navigation.isFocused()) onForbidden(failure);
    }
  });
}
