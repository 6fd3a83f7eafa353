import { isNewPlace } from '@/features/composer/state/composer';

/** True for a new conversation, which exists only on this phone until its first message is sent. */
export const isShouldNotFetchConversationDetails = (conversationId?: string): boolean =>
  !conversationId || isNewPlace(conversationId);
