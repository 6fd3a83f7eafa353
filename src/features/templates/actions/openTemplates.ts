/*
 * Opens the list of templates as a bottom sheet once the keyboard is dismissed; a `variant` from
 * the caller wins over the one derived from the conversation's type.
 */
import { openBottomSheet } from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import { getInboxConversationType } from '@/features/inbox/state/selectors';
import { dismissKeyboard } from '@/platform/keyboard';
import type { SelectTemplateVariant } from '../logic/templateTree';

/** Opens the list of templates for a conversation. */
export function openTemplates(conversationId: string, variant?: SelectTemplateVariant) {
  const { type } = getInboxConversationType(store.getState(), conversationId);
  dismissKeyboard();
  openBottomSheet('SelectTemplate', {
    conversationId,
    variant: variant ?? (type === 'WHATS_APP' ? 'whats_app' : 'default'),
  });
}
