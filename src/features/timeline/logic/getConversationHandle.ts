import type { ContactHandle, ContactHandleType } from '@/model/contact';

/** Channels with addresses of their own. All others use phone numbers. */
const HANDLE_TYPES: readonly ContactHandleType[] = [
  'MAIL',
  'TELEGRAM',
  'GOOGLE_BUSINESS_MESSAGING',
  'INSTAGRAM',
  'FACEBOOK_MESSENGER',
];

/** The contact's first address for this type of channel. If there is none, the first address of any type. */
export function getConversationHandle(handles: readonly ContactHandle[], conversationType?: string | null) {
  const wanted = HANDLE_TYPES.find((type) => type === conversationType) ?? 'PHONE';
  return handles.find(({ type }) => type === wanted) ?? handles[0];
}
