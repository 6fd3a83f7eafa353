import type { ConversationTypeValue } from '../../src/model/conversation';

const limited: ConversationTypeValue[] = ['WHATS_APP', 'INSTAGRAM', 'FACEBOOK_MESSENGER'];

/** How many hours after a customer's message a free text can be sent. Null means without limit. */
export const replyWindowHours = (type: ConversationTypeValue) => (limited.includes(type) ? 24 : null);
