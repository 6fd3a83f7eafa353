import { ConversationStatusBanner } from './ConversationStatusBanner';
import { useBanner } from './useBanner';

/** The banner of a conversation. It reads the store itself, so that the list need not render when the banner changes. */
export function NewestEndBanner({ conversationId }: { conversationId: string }) {
  const banner = useBanner(conversationId);
  return banner && <ConversationStatusBanner {...banner} />;
}
