import { getTranslator } from '@/i18n/getTranslator';
import { i18n } from '@/i18n/i18n';
import { getContactProfileHeaderHelpers } from './getContactProfileHeaderHelpers';

beforeAll(() => i18n.changeLocale('en'));

const talk = { contact: { id: 'eve', displayName: 'Eve Adams' } } as Parameters<
  typeof getContactProfileHeaderHelpers
>[2];

it.each([
  [{ displayName: 'Ana Maria Ruiz', firstName: 'Bo' }, undefined, 'Ana Maria Ruiz', 'AM'],
  [{ firstName: 'Bo', lastName: 'Lind' }, talk, 'Bo Lind', 'BL'],
  [{}, talk, 'Eve Adams', 'E'],
  [{ firstName: 'System' }, undefined, 'Automatic message', 'S'],
  [undefined, undefined, 'Unknown', 'U'],
])('name and initials of %j', (contact, conversation, name, initials) => {
  expect(getContactProfileHeaderHelpers(getTranslator(), contact, conversation)).toEqual({ name, initials });
});
