import type { ContactHandle } from '../../src/model/contact';
import type { ConversationTypeValue } from '../../src/model/conversation';
import type { CustomerChannel } from '../../src/model/MESSAGE_CHANNEL_LIST';

/** The type of the handles that a company can write to first. In live chats only visitors begin a conversation. */
const handleTypes: Partial<Record<ConversationTypeValue, ContactHandle['type']>> = {
  WHATS_APP: 'PHONE',
  SMS: 'PHONE',
  INSTAGRAM: 'INSTAGRAM',
  FACEBOOK_MESSENGER: 'FACEBOOK_MESSENGER',
  TELEGRAM: 'TELEGRAM',
  GOOGLE_BUSINESS_MESSAGING: 'GOOGLE_BUSINESS_MESSAGING',
  MAIL: 'MAIL',
} satisfies Record<Exclude<CustomerChannel, 'LIVE_CHAT'>, ContactHandle['type']>;

/** The type of the handles with which customers write on a channel. Visitors of live chats leave their mail address. */
export const toHandleType = (type: ConversationTypeValue): ContactHandle['type'] => handleTypes[type] ?? 'MAIL';

/** Whether the company can begin a conversation with this handle on such a channel. */
export const canBeginWith = (handle: ContactHandle, type: ConversationTypeValue) => handle.type === handleTypes[type];
