import { haptic } from '@/core/helpers/haptic';
import { navigate, navigationRef, openBottomSheet } from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { getTranslator } from '@/i18n/getTranslator';
import { isEmailAddress } from '@/model/isEmailAddress';
import type { MessageAttachment } from '@/model/timeline';
import { getConversationName } from '../logic/getConversationName';

/** The e-mail address below the name of a mail conversation. '' if the name is the address already. */
export function getConversationDescription(conversationId: string): string {
  const conversation = getInboxConversationById(store.getState(), conversationId);
  if (conversation?.type !== 'MAIL') return '';
  return isEmailAddress(getConversationName(getTranslator(), conversation)) ? '' : (conversation.contact?.email ?? '');
}

/**
 * Returns a handler that opens an attachment in the lightbox. With `attachments` the user can page through all of them.
 */
export const navigateToLightBox =
  (attachment?: MessageAttachment, attachments: MessageAttachment[] = []) =>
  () => {
    if (!attachment) return;
    const { id: routeId, conversationId } = (navigationRef.getCurrentRoute()?.params ?? {}) as Record<
      string,
      string | undefined
    >;
    haptic.medium();
    navigate('Attachments', {
      attachment,
      // A new attachment may not be in the list yet.
      attachments: attachments.some(({ id }) => id === attachment.id) ? attachments : [attachment, ...attachments],
      conversationId: routeId || conversationId,
      variant: 'default',
    });
  };

/** Opens an explanation of an automatic sender, such as a campaign. Does nothing for members. */
export function showSenderInformation(sender?: { name?: string; type?: string }) {
  if (!sender || sender.type === 'USER') return;
  haptic.medium();
  openBottomSheet('Sender', { name: sender.name, type: sender.type });
}
