import { haptic } from '@/core/helpers/haptic';
import { navigate } from '@/core/navigation/navigationService';
import type { TeamchatAttachment } from '@/model/teamChat';
import type { MessageAttachment } from '@/model/timeline';

/** As the full-screen view reads files. */
export const toLightBoxMedia = (attachments: readonly TeamchatAttachment[] = []): MessageAttachment[] =>
  attachments.map(({ createdByUser: _, createdAt = '', ...file }) => ({
    ...file,
    createdAt,
    sentAt: createdAt,
    fileId: file.id,
    messageId: '',
    absoluteFileUrl: file.fileUrl,
    storageType: 'FILE',
  }));

/** A handler that opens the file full-screen, among the others if there are any. */
export const navigateToLightBox =
  (attachment: TeamchatAttachment, attachments: readonly TeamchatAttachment[] = []) =>
  () => {
    if (!attachment.fileUrl) return;
    haptic.medium();
    // Files of old messages are not loaded yet, and one that has just come may be missing too.
    const isListed = attachments.some(({ id }) => id === attachment.id);
    const [media] = toLightBoxMedia([attachment]);
    navigate('Attachments', {
      attachment: media,
      attachments: toLightBoxMedia(isListed ? attachments : [attachment, ...attachments]),
      variant: 'teamchat',
    });
  };
