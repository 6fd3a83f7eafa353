import type { ContactHandle, ContactHandleType } from '@/model/contact';

const HANDLE_TYPES: Readonly<Record<string, ContactHandleType>> = {
  MAIL: 'MAIL',
  TELEGRAM: 'TELEGRAM',
  GOOGLE_BUSINESS_MESSAGING: 'GOOGLE_BUSINESS_MESSAGING',
  INSTAGRAM: 'INSTAGRAM',
  FACEBOOK_MESSENGER: 'FACEBOOK_MESSENGER',
};

/** The contact's first address for this type of channel. If there is none, the first address of any type. */
export function getConversationHandle(handles: readonly ContactHandle[], conversationType?: string | null) {
  const wanted = HANDLE_TYPES[conversationType ?? ''] ?? 'PHONE';
  return handles.find(({ type }) => type === wanted) ?? handles[0];
}
