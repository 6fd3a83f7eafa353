import { isNewPlace } from '@/features/composer/state/composers';

/** Whether the platform does not know the conversation yet: it has only just begun on this phone. */
export const isShouldNotFetchConversationDetails = (conversationId?: string): boolean =>
  !conversationId || isNewPlace(conversationId);
