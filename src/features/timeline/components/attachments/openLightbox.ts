/*
 * Gives haptic feedback, then opens the attachments screen with a list that holds just the given
 * file.
 */
import { haptic } from '@/core/helpers/haptic';
import { navigate } from '@/core/navigation/navigationService';
import type { MessageAttachment } from '@/model/timeline';

export function openLightbox(attachment: MessageAttachment, conversationId?: string) {
  haptic.medium();
  navigate('Attachments', { attachment, attachments: [attachment], conversationId, variant: 'default' });
}
