import { useNavigation } from '@react-navigation/native';
import { ErrorMsg } from '@/core/api/ErrorMsg';
import { getError, isForbidden } from '@/core/api/errors';
import { onForbidden } from '@/core/api/onForbidden';
import type { RestApi } from '@/core/api/RestApi';
import { haptic } from '@/core/helpers/haptic';
import { navigate } from '@/core/navigation/navigationService';
import { useBusy } from '@/design/shared/useBusy';
import { findEntryPage } from '@/features/timeline/actions/findEntryPage';
import { useLocalization } from '@/i18n/useLocalization';
import { dismissKeyboard } from '@/platform/keyboard';

/** Opens a conversation and scrolls to an entry. `findPage` asks the platform for the entry's page of the timeline. */
export function useOpenEntry(findPage: typeof RestApi.getMessagePageIndex) {
  const { t } = useLocalization();
  const navigation = useNavigation();
  const { isBusy: isLoading, begin, end } = useBusy();

  async function open(conversationId: string, messageId: string) {
    if (!begin()) return;
    haptic.medium();
    dismissKeyboard();
    try {
      const page = await findEntryPage(conversationId, messageId, findPage, () => navigation.isFocused());
      // If the user has opened another screen meanwhile, open nothing and show no error.
      if (navigation.isFocused()) navigate('Chat', { conversationId, messageId, page, isFromSearch: true });
    } catch (failure) {
      if (!navigation.isFocused()) return;
      const error = getError(failure);
      if (isForbidden(error)) onForbidden(error);
      else ErrorMsg.showWithRetry(t, error, () => open(conversationId, messageId));
    } finally {
      end();
    }
  }
  return { open, isLoading };
}
