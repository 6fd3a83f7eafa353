import type { ContactHandle } from '../../src/model/contact';
import type { ConversationTypeValue } from '../../src/model/conversation';

const handleTypes: Partial<Record<ConversationTypeValue, ContactHandle['type']>> = {
  WHATS_APP: 'PHONE',
  SMS: 'PHONE',
  INSTAGRAM: 'INSTAGRAM',
  FACEBOOK_MESSENGER: 'FACEBOOK_MESSENGER',
  TELEGRAM: 'TELEGRAM',
  GOOGLE_BUSINESS_MESSAGING: 'GOOGLE_BUSINESS_MESSAGING',
};

/** The type of the handles with which customers write on a channel. Visitors of a live chat leave their mail address. */
export const toHandleType = (type: ConversationTypeValue): ContactHandle['type'] => handleTypes[type] ?? 'MAIL';

/** Whether the company can begin a conversation with this handle on such a channel. In live chats only visitors can. */
export const canBeginWith = (handle: Pick<ContactHandle, 'type'>, type: ConversationTypeValue) =>
  (type === 'MAIL' || type in handleTypes) && handle.type === toHandleType(type);
