import { haptic } from '@/core/helpers/haptic';
import { navigate, navigationRef, openBottomSheet } from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { getTranslator } from '@/i18n/getTranslator';
import type { MessageAttachment } from '@/model/timeline';
import { getConversationName } from '../logic/getConversationName';

const MAIL_ADDRESS = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

/** The address under the name of a mail conversation, unless the name is one. */
export function getConversationDescription(conversationId: string): string {
  const conversation = getInboxConversationById(store.getState(), conversationId);
  if (conversation?.type !== 'MAIL') return '';
  return MAIL_ADDRESS.test(getConversationName(getTranslator(), conversation))
    ? ''
    : (conversation.contact?.email ?? '');
}

/** A handler that opens the attachment full-screen, among the others if there are any. */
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
      // One that has just come may be missing among them.
      attachments: attachments.some(({ id }) => id === attachment.id) ? attachments : [attachment, ...attachments],
      conversationId: routeId || conversationId,
      variant: 'default',
    });
  };

/** Explains automatic senders; members need no explanation. */
export function showSenderInformation(sender?: { name?: string; type?: string }) {
  if (!sender || sender.type === 'USER') return;
  haptic.medium();
  openBottomSheet('Sender', { name: sender.name, type: sender.type });
}
