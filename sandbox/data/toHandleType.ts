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

/** The type of the handles that a channel can write to. */
export const toHandleType = (type: ConversationTypeValue): ContactHandle['type'] => handleTypes[type] ?? 'MAIL';
