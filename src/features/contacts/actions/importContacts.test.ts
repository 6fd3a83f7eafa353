/*
 * Checks the way from an address book entry to an uploaded contact, first the plain conversion and
 * then the whole import with the browser's contact picker. The import tests put their own picker
 * into `navigator`, call the actions directly and look at the platform's contacts or at the alert
 * queue. `takeAlerts` empties that queue, so one check leaves no alert behind for the next.
 */
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { Actor, getActor } from '@/core/session/Actor';
import type { AddressBookEntry } from '@/platform/addressBook.types';
import { alertQueue } from '@/platform/alert';
import { toUploadContacts } from '../logic/toUploadContacts';
import { getContactsForUpload, uploadContacts } from './importContacts';

const entry = (name: string, phones: string[], emails: string[] = []): AddressBookEntry => ({
  givenName: name,
  phoneNumbers: phones.map((number) => ({ number })),
  emailAddresses: emails.map((email) => ({ email })),
});

test.each([
  ['the last number with a calling code', ['+49 170 1234567', '+43 660 1234567', '0170 1'], [], '+436601234567'],
  ['the first address', [], ['ada@post.example', 'ada@work.example'], undefined, 'ada@post.example'],
  [
    'an address without blanks, and none that is invalid',
    [],
    ['ada at work', ' ada@post.example '],
    undefined,
    'ada@post.example',
  ],
  ['an address without a number', ['0170 1234567', '+4912'], ['ada@post.example'], undefined, 'ada@post.example'],
])('takes %s', (_, phones, emails, phoneNumber, email = undefined) => {
  // Only Ada is expected back, so an entry without a usable number or address must be dropped, not
  // uploaded with blanks.
  const nobody = entry('Nobody', ['112'], ['']);
  expect(toUploadContacts([nobody, entry('Ada', phones, emails)])).toEqual([
    { firstName: 'Ada', lastName: '', phoneNumber, email },
  ]);
});

describe('from the browser’s address book', () => {
  beginWithPlatform();

  // `configurable` lets a later call define the property again; without it the second `pick` would
  // throw.
  const pick = (people: object[]) =>
    Object.defineProperty(navigator, 'contacts', { value: { select: async () => people }, configurable: true });

  test('uploads the chosen contacts', async () => {
    // The name is split before its last word: 'Ada Maria' and 'King'. Bo has neither `tel` nor
    // `email`, which must not break the import.
    pick([{ name: ['Ada Maria King'], tel: ['+49 170 7654321'], email: [] }, { name: ['Bo'] }]);
    const contacts = await getContactsForUpload();
    await uploadContacts(contacts ?? [], getActor());
    const known = [...platform.control.world.workspaces.values()].flatMap((one) => [...one.contacts.values()]);
    expect(known.find(({ handles }) => handles.some(({ phone }) => phone === '+491707654321'))).toMatchObject({
      firstName: 'Ada Maria',
      lastName: 'King',
    });
  });

  test('shows a message if there are no contacts, but none if there are only unusable ones', async () => {
    pick([]);
    expect(await getContactsForUpload()).toBeUndefined();
    expect(takeAlerts().map(({ title }) => title)).toEqual(['No contacts have been uploaded.']);

    // The number has no calling code, so the list is empty. It is not `undefined`, which would
    // mean that the user has already seen a message.
    pick([{ name: ['Ada'], tel: ['0170 1234567'] }]);
    expect(await getContactsForUpload()).toEqual([]);
    expect(takeAlerts()).toEqual([]);
  });

  test('offers to repeat a failed upload', async () => {
    // Two faults, one for the upload of each actor below.
    platform.control.fault({ request: 'POST /v2/contact-uploads/mobile', status: 500, times: 2 });
    const getButtons = async (actor: Actor) => {
      await uploadContacts([{ firstName: 'Ada', lastName: '', email: 'ada@post.example' }], actor);
      return takeAlerts().map(({ buttons }) => buttons.map(({ text }) => text));
    };
    // The first button is pressed by `takeAlerts`. Here that is 'Cancel', so no second upload
    // begins.
    expect(await getButtons(getActor())).toEqual([['Cancel', 'Try again']]);
    // Another workspace is open by now, and a second import would go there.
    expect(await getButtons(new Actor(platform.workspaceIds[1] ?? ''))).toEqual([['Ok']]);
  });
});

/** Presses the first button of each open alert. Returns the alerts. */
function takeAlerts() {
  const taken = [];
  // Reads the queue again after each answer, because answering one alert can bring up the next.
  // The loop ends when none is open.
  for (let open = alertQueue.getCurrent(); open; open = alertQueue.getCurrent()) {
    taken.push(open);
    alertQueue.answer(open.id, open.buttons[0]);
  }
  return taken;
}
