import type { ContactHandle, ContactHandleType } from '@/model/contact';
import type { CustomerChannel } from '@/model/MESSAGE_CHANNEL_LIST';

/** Unknown channels use phone numbers. */
const handleTypes: Readonly<Record<string, ContactHandleType>> = {
  WHATS_APP: 'PHONE',
  SMS: 'PHONE',
  LIVE_CHAT: 'PHONE',
  MAIL: 'MAIL',
  TELEGRAM: 'TELEGRAM',
  GOOGLE_BUSINESS_MESSAGING: 'GOOGLE_BUSINESS_MESSAGING',
  INSTAGRAM: 'INSTAGRAM',
  FACEBOOK_MESSENGER: 'FACEBOOK_MESSENGER',
} satisfies Record<CustomerChannel, ContactHandleType>;

/** The contact's first address for this type of channel. If there is none, the first address of any type. */
export function getConversationHandle(handles: readonly ContactHandle[], conversationType?: string | null) {
  const wanted = handleTypes[conversationType ?? ''] ?? 'PHONE';
  return handles.find(({ type }) => type === wanted) ?? handles[0];
}
