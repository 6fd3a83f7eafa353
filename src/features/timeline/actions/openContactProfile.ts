import { haptic } from '@/core/helpers/haptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { dismissKeyboard } from '@/platform/keyboard';

/** Opens the profile of a conversation's customer. Does nothing until the customer is known. */
export function openContactProfile(conversationId: string, contactId?: string) {
  if (!contactId) return;
  haptic.light();
  dismissKeyboard();
  openBottomSheet('ContactProfile', { contactId, conversationId });
}
