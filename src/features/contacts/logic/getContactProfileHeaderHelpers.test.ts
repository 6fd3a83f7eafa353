/*
 * Checks which source wins for the profile's name and initials: the display name, then first and
 * last name, then the conversation. "Eve Adams" gives only "E" because the conversation's name is
 * passed whole, as a first name.
 */
import { getTranslator } from '@/i18n/getTranslator';
import { getContactProfileHeaderHelpers } from './getContactProfileHeaderHelpers';

const talk = { contact: { id: 'eve', displayName: 'Eve Adams' } } as Parameters<
  typeof getContactProfileHeaderHelpers
>[2];

test.each([
  [{ displayName: 'Ana Maria Ruiz', firstName: 'Bo' }, undefined, 'Ana Maria Ruiz', 'AM'],
  [{ firstName: 'Bo', lastName: 'Lind' }, talk, 'Bo Lind', 'BL'],
  [{}, talk, 'Eve Adams', 'E'],
  [{ firstName: 'System' }, undefined, 'Automatic message', 'S'],
  [undefined, undefined, 'Unknown', 'U'],
])('name and initials of %j', (contact, conversation, name, initials) => {
  expect(getContactProfileHeaderHelpers(getTranslator(), contact, conversation)).toEqual({ name, initials });
});
