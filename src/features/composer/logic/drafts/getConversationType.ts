import { entrypointTypeToConversationType } from '@/features/contacts/logic/newConversation';
import type { ConversationTypeValue } from '@/model/conversation';

/** Channels have finer kinds than the conversations on them. */
export const getConversationType = (channelType: string) =>
  (channelType === 'NYLAS_MAIL' ? 'MAIL' : entrypointTypeToConversationType(channelType)) as ConversationTypeValue;
