import { haptic } from '@/core/helpers/haptic';
import { navigate } from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import type { TeamchatAttachment } from '@/model/teamChat';
import { toLightBoxMedia } from '../logic/toLightBoxMedia';
import { getChatAttachments } from '../state/selectAttachments';

/** Returns a handler that opens a file of a chat in the lightbox, where the user can page through all its files. */
export const navigateToLightBox = (attachment: TeamchatAttachment, chatId: string) => () => {
  if (!attachment.fileUrl) return;
  const attachments = getChatAttachments(store.getState(), chatId);
  haptic.medium();
  // The list can lack the file: those of old messages are not loaded, and a new one may have just arrived.
  const isListed = attachments.some(({ id }) => id === attachment.id);
  const [media] = toLightBoxMedia([attachment]);
  navigate('Attachments', {
    attachment: media,
    attachments: toLightBoxMedia(isListed ? attachments : [attachment, ...attachments]),
    chatId,
    variant: 'teamchat',
  });
};
