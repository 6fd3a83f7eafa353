/*
 * Runs four contacts through the title and the line below it, in a mail and in an SMS
 * conversation, to check that an address used as the title is not shown again.
 */
import type { InboxConversation } from '@/features/inbox/state/types';
import { getTranslator } from '@/i18n/getTranslator';
import { getConversationDescription, getConversationName } from './getConversationName';

test.each<[string, InboxConversation['contact'], string, string]>([
  ['by its display name', { id: '1', displayName: 'Ada L.', email: 'ada@acme.test' }, 'Ada L.', 'ada@acme.test'],
  ['by its trimmed names', { id: '2', firstName: ' Ada ', displayName: '' }, 'Ada', ''],
  ['by its address, which is not repeated', { id: '3', email: 'ada@acme.test' }, 'ada@acme.test', ''],
  ['as unknown', { id: '4' }, 'Unknown', ''],
])('a contact is named %s', (_, contact, title, description) => {
  const t = getTranslator();
  expect(getConversationName(t, { contact })).toBe(title);
  // For contact 3 the name falls back to the address, which `isEmailAddress` accepts, so the
  // description is ''.
  expect(getConversationDescription(t, { id: 'mail', type: 'MAIL', contact })).toBe(description);
  expect(getConversationDescription(t, { id: 'sms', type: 'SMS', contact })).toBe('');
});
