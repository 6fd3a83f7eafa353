import { type RouteProp, useRoute } from '@react-navigation/native';
import type { RouteParams } from '@/core/navigation/types';
import { useHideToastOnBlur } from '@/design/toasts/useHideToastOnBlur';
import { NewAttachmentsGallery } from '../components/lightbox/NewAttachmentsGallery';

/** The full-screen view of files. */
export default function Attachments() {
  const { params } = useRoute<RouteProp<RouteParams, 'Attachments'>>();
  useHideToastOnBlur();
  const { attachments, attachment, conversationId, variant } = params ?? {};
  const index = attachments?.findIndex(({ id }) => id === attachment?.id) ?? 0;
  return (
    <NewAttachmentsGallery
      attachments={attachments}
      attachmentIndex={Math.max(0, index)}
      conversationId={conversationId}
      variant={variant === 'teamchat' ? 'teamchat' : 'default'}
    />
  );
}
