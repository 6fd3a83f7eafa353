import { haptic } from '@/core/helpers/haptic';
import { navigate } from '@/core/navigation/navigationService';
import type { TeamchatAttachment } from '@/model/teamChat';
import type { MessageAttachment } from '@/model/timeline';

/** Converts files to the type that the lightbox shows. */
const toLightBoxMedia = (attachments: readonly TeamchatAttachment[] = []): MessageAttachment[] =>
  attachments.map(({ createdByUser: _, createdAt = '', ...file }) => ({
    ...file,
    createdAt,
    sentAt: createdAt,
    fileId: file.id,
    messageId: '',
    absoluteFileUrl: file.fileUrl,
    storageType: 'FILE',
  }));

/** Returns a handler that opens a file in the lightbox. With `attachments` the user can page through all of them. */
export const navigateToLightBox =
  (attachment: TeamchatAttachment, attachments: readonly TeamchatAttachment[] = []) =>
  () => {
    if (!attachment.fileUrl) return;
    haptic.medium();
    // The list can lack the file: those of old messages are not loaded, and a new one may have just arrived.
    const isListed = attachments.some(({ id }) => id === attachment.id);
    const [media] = toLightBoxMedia([attachment]);
    navigate('Attachments', {
      attachment: media,
      attachments: toLightBoxMedia(isListed ? attachments : [attachment, ...attachments]),
      variant: 'teamchat',
    });
  };
