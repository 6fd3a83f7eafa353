import { isForbidden } from '@/core/api/errors';
import { onForbidden } from '@/core/api/onForbidden';
import { RestApi } from '@/core/api/RestApi';
import { haptic } from '@/core/helpers/haptic';
import { navigate, watchCurrentScreen } from '@/core/navigation/navigationService';
import { findEntryPage } from '@/features/timeline/actions/findEntryPage';
import { dismissKeyboard } from '@/platform/keyboard';

type Target = { chatId?: string; messageId?: string };

/** Opens the shared conversation with a customer, and scrolls to the shared message if there is one. */
export async function navigateToSharedChat({ chatId: conversationId, messageId }: Target) {
  haptic.medium();
  dismissKeyboard();
  if (!conversationId) return;
  if (!messageId) return navigate('Chat', { conversationId });
  const isWanted = watchCurrentScreen();
  try {
    const page = await findEntryPage(conversationId, messageId, RestApi.getMessagePageIndex, isWanted);
    // If the user has opened another screen meanwhile, open nothing and tell nothing.
    if (isWanted()) navigate('Chat', { conversationId, messageId, page, isFromSearch: true });
  } catch (failure) {
    if (!isWanted()) return;
    if (isForbidden(failure)) onForbidden(failure);
    else haptic.error();
  }
}
