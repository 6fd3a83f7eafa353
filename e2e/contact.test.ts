/*
 * Edits contacts through their profile and checks the result on the screen and in the sandbox's
 * workspace. findCustomer picks the contact, openProfile leads from the inbox through the chat to
 * the profile. The workspace objects are shared with the sandbox: a test changes them to play
 * another user or to prepare data, and after saving reads the same objects again.
 */
import { atRest } from './support/atRest';
import { comeBack } from './support/comeBack';
import { expectSoon } from './support/expectSoon';
import { beginAtInbox, getCustomerName, getWorkspace, listOpen, page, sandbox, stage } from './support/inbox';
import { leave, openChat, press, search, shown } from './support/screen';

beginAtInbox();

/**
 * The newest chat whose customer also has a mail address without a conversation, because only such an address can be
 * changed.
 */
function findCustomer() {
  for (const conversation of listOpen().filter(({ type }) => type !== 'MAIL')) {
    const contact = getWorkspace().contacts.get(conversation.contactId);
    // A contact without such an address is passed over, and the loop goes on to the next newest
    // chat.
    const mail = contact?.handles.find(({ type, hasConversation }) => type === 'MAIL' && !hasConversation);
    if (contact && mail) return { conversation, contact, mail, name: getCustomerName(contact.id) };
  }
  throw new Error('No customer has an unused mail address');
}

/**
 * The exact name keeps 'Contact' from matching longer headings such as 'Contact information'. The
 * filter leaves out headings that are in the page but hidden.
 */
const heading = (name: string) => page.getByRole('heading', { name, exact: true }).filter({ visible: true });

/**
 * Has to start where the list of chats can be reached. The button is matched by a pattern because
 * the name may be only a part of its label.
 */
async function openProfile(name: string) {
  await openChat(name);
  await press(new RegExp(name));
  await heading(name).waitFor();
}

test('the contact form keeps typed text when other fields change meanwhile, and shows errors at their fields', async () => {
  const { contact, mail, name } = findCustomer();
  // The first mail address of any other contact. Handles without one turn into an empty array and
  // vanish in flatMap.
  const taken = [...getWorkspace().contacts.values()]
    .filter(({ id }) => id !== contact.id)
    .flatMap(({ handles }) => handles.flatMap(({ email }) => email ?? []))[0];
  await openProfile(name);
  await press('Contact information');
  const field = (label: string) => page.getByRole('textbox', { name: label }).filter({ visible: true });
  await field('Vorname').fill('Amelie');
  await field('E-Mail-Adresse').fill('nobody');
  await press('Save');
  await page.getByText('The email address is not valid').waitFor();

  await field('E-Mail-Adresse').fill(taken ?? '');
  await press('Save');
  await page.getByText('Another contact already has this address').waitFor();
  // Changes the contact behind the app's back, as a colleague would. After comeBack the untouched
  // last name must follow, while the typed first name stays.
  contact.lastName = 'Neumann-Roth';
  await comeBack(page);
  await expectSoon(() => field('Nachname').inputValue(), 'Neumann-Roth');
  expect(await field('Vorname').inputValue()).toBe('Amelie');

  await field('E-Mail-Adresse').fill('amelie@post.example');
  // Leaving with unsaved changes asks first. Cancel keeps the form open with its text, and Escape
  // then asks again, so that Save can be chosen in the dialog.
  await page.goBack();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Cancel' }).click();
  await page.keyboard.press('Escape');
  await page.getByRole('alertdialog').getByRole('button', { name: 'Save' }).click();
  await heading('Amelie Neumann-Roth').waitFor();
  // contact and mail are still the objects found at the start, so they show what the sandbox has
  // saved.
  expect([contact.firstName, mail.email]).toEqual(['Amelie', 'amelie@post.example']);
});

test('an emptied phone number is deleted, and a new one is saved in the international form', async () => {
  const { contact, name } = findCustomer();
  const phone = contact.handles.find(({ type }) => type === 'PHONE');
  if (!phone) throw new Error('There is no number');
  // A handle with a conversation cannot be changed, so the number is marked as unused before the
  // profile is opened.
  phone.hasConversation = false;
  // Joins all numbers with commas. An empty string means that none is left, and a second number
  // would show up in the comparison.
  const getPhones = () => contact.handles.flatMap((handle) => handle.phone ?? []).join();
  const field = () => page.getByRole('textbox', { name: 'Telefon' }).filter({ visible: true });
  await openProfile(name);
  await press('Contact information');
  await field().fill('');
  await press('Save');
  await expectSoon(getPhones, '');

  await press('Contact information');
  // Typed key by key, because the field reworks the input. '+43 0660 1234567' is shown as
  // 06601234567, and saving drops the leading 0 after the country code: +436601234567.
  await field().pressSequentially('+43 0660 1234567');
  expect(await field().inputValue()).toBe('06601234567');
  await press('Save');
  await expectSoon(getPhones, '+436601234567');
  expect(stage.errors).toEqual([]);
});

test('a contact is added to a list, and its profile leads to its other conversations', async () => {
  const { contact, conversation, name } = findCustomer();
  const { contactLists, conversations } = getWorkspace();
  // The last three conversations of other customers are handed to this contact. With the open one
  // that makes the four rows expected below.
  const others = [...conversations.values()].filter(({ contactId }) => contactId !== contact.id).slice(-3);
  for (const other of others) other.contactId = contact.id;
  // A list the contact is not yet in, since a click on a ticked box would remove the contact
  // instead.
  const list = [...contactLists.values()].find(({ id }) => !contact.listIds.includes(id));
  await openProfile(name);
  await press(/^Part of these contact lists/);
  await search().fill(list?.name ?? '');
  // The search starts only after a pause in typing. Then the rows move.
  await atRest(() => page.getByRole('checkbox').filter({ visible: true }).count(), 600);
  await page.getByRole('checkbox', { name: list?.name }).click();
  await press('Save');
  await shown(list?.name ?? '').waitFor();
  await expectSoon(() => contact.listIds.includes(list?.id ?? ''), true);

  await press(/^Existing conversations/);
  await heading('Existing conversations').waitFor();
  // Must close just the list of conversations and leave the profile under it open.
  await page.keyboard.press('Escape');
  await heading('Contact').waitFor();
  await press(/^Existing conversations/);
  await heading('Existing conversations').waitFor();
  const rows = page.getByTestId('CONVERSATION_ROW').filter({ visible: true });
  await expectSoon(() => rows.count(), 4);
  await rows.last().click();
  await page.waitForURL((url) => others.some(({ id }) => url.pathname.endsWith(id)));
  // The other conversation was opened on top of the first, so going back has to end at the first
  // one, not in the inbox.
  await leave();
  await page.waitForURL((url) => url.pathname.endsWith(conversation.id));
});

test('if a contact cannot be deleted, a message gives the reason', async () => {
  const { contact, name } = findCustomer();
  // The sandbox refuses the deletion and gives a reason, which the app has to show beneath the
  // name of the failed action.
  sandbox.control.fault({
    request: 'PUT /v2/contacts/deleted',
    status: 409,
    body: { userErrorMessage: 'An invoice is open' },
  });
  await openProfile(name);
  await press('Delete contact');
  // The first press asks for the deletion, this one confirms it.
  await press('Delete');
  await page.getByText(/Failed: Delete contact\s+An invoice is open/).waitFor();
  expect(getWorkspace().contacts.has(contact.id)).toBe(true);
});
