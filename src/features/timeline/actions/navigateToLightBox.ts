import { haptic } from '@/core/helpers/haptic';
import { navigate } from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import type { MessageAttachment } from '@/model/timeline';
import { getChatAttachments } from '../state/attachments';

/** Returns a handler that opens a file of a conversation in the lightbox, where the user can page through all its files. */
export const navigateToLightBox = (attachment: MessageAttachment, conversationId?: string) => () => {
  const attachments = getChatAttachments(store.getState(), conversationId);
  haptic.medium();
  navigate('Attachments', {
    attachment,
    // A new attachment may not be in the list yet.
    attachments: attachments.some(({ id }) => id === attachment.id) ? attachments : [attachment, ...attachments],
    conversationId,
    variant: 'default',
  });
};
