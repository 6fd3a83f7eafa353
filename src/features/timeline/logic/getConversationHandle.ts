import type { ContactHandle, ContactHandleType } from '@/model/contact';

const HANDLE_TYPES: Readonly<Record<string, ContactHandleType>> = {
  MAIL: 'MAIL',
  TELEGRAM: 'TELEGRAM',
  GOOGLE_BUSINESS_MESSAGING: 'GOOGLE_BUSINESS_MESSAGING',
  INSTAGRAM: 'INSTAGRAM',
  FACEBOOK_MESSENGER: 'FACEBOOK_MESSENGER',
};

/** The contact's first handle that fits the channel, else the first of all. */
export function getConversationHandle(handles: readonly ContactHandle[], conversationType?: string | null) {
  const wanted = HANDLE_TYPES[conversationType ?? ''] ?? 'PHONE';
  return handles.find(({ type }) => type === wanted) ?? handles[0];
}
