import { entrypointTypeToConversationType } from '@/features/contacts/logic/newConversation';
import type { ConversationTypeValue } from '@/model/conversation';

/** Converts the type of a channel to that of its conversations: several channel types share one. */
export const getConversationType = (channelType: string) =>
  (channelType === 'NYLAS_MAIL' ? 'MAIL' : entrypointTypeToConversationType(channelType)) as ConversationTypeValue;
