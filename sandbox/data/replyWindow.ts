import type { ConversationTypeValue } from '../../src/model/conversation';

const limited: ConversationTypeValue[] = ['WHATS_APP', 'INSTAGRAM', 'FACEBOOK_MESSENGER'];

/** For how long after a customer's message the channel takes free text; null: for ever. */
export const replyWindowHours = (type: ConversationTypeValue) => (limited.includes(type) ? 24 : null);
