/*
 * Opens the lightbox for the files that the route names and for those that the store lists for a
 * conversation or a team chat. Both lists go through `toPageOrder` before the gallery gets them.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import type { RouteParams } from '@/core/navigation/types';
import { useAppSelector } from '@/core/store/store';
import { useHideToastOnBlur } from '@/design/toasts/useHideToastOnBlur';
import { toLightBoxMedia } from '@/features/teamchat/logic/toLightBoxMedia';
import { getChatAttachments as getTeamChatFiles } from '@/features/teamchat/state/selectAttachments';
import { getChatAttachments as getConversationFiles } from '@/features/timeline/state/attachments';
import { NewAttachmentsGallery } from '../components/lightbox/NewAttachmentsGallery';
import { toPageOrder } from '../logic/toPageOrder';

/** The full-screen view of files. */
export default function Attachments() {
  const { params } = useRoute<RouteProp<RouteParams, 'Attachments'>>();
  useHideToastOnBlur();
  const { attachment, conversationId, chatId, variant } = params ?? {};
  const attachments = params?.attachments && toPageOrder(params.attachments);
  // Both selectors run on each render, since hooks must not depend on a condition. `chatId`
  // decides below which result is used.
  const ofConversation = useAppSelector((state) => getConversationFiles(state, conversationId));
  const ofChat = useAppSelector((state) => getTeamChatFiles(state, chatId));
  // Searched in the page order, since positions differ from those in the params. A file that is
  // not found gives -1, which becomes the first page below.
  const index = attachments?.findIndex(({ id }) => id === attachment?.id) ?? 0;
  return (
    <NewAttachmentsGallery
      attachments={attachments}
      attachmentIndex={Math.max(0, index)}
      listed={toPageOrder(chatId ? toLightBoxMedia(ofChat) : ofConversation)}
      conversationId={conversationId}
      variant={variant === 'teamchat' ? 'teamchat' : 'default'}
    />
  );
}
