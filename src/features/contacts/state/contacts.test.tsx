/*
 * Tests the contact actions, slice and selectors together, with the real store and a simulated
 * platform. Before each test a contact and the lists are loaded, and that loaded contact then
 * serves as the expected state once a change has been undone. The main subject is what a change
 * looks like before its answer, after a refusal and after an answer that never came. Status 409
 * stands for a clear refusal, 503 for an unknown outcome.
 */
import { useIsFocused } from '@react-navigation/native';
import { renderHook, waitFor } from '@testing-library/react';
import { RestApi } from '@/core/api/RestApi';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { reset } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import type { ContactHandle } from '@/model/contact';
import { withStore } from '../../../../test/withStore';
import { useContactDetails } from '../hooks/contactLoaders';
import {
  addContactHandle,
  deleteContact,
  deleteContactHandle,
  getContact,
  getContactAttributes as loadAttributes,
  getContactList as loadLists,
  setContact,
  updateContact,
  updateContactList,
} from './actions';
import { getQueriedContactList } from './getQueriedContactList';
import { getContactAttributes, getContactById, getContactListById, getContactToEdit } from './selectors';
import type { CustomerContact } from './types';

// The hook is rendered without a navigator, so focus is faked and can be switched by a test.
// Everything else in the library stays real.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: jest.fn(() => true),
}));

beginAnew();

let contact: CustomerContact;
/**
 * Reads the store anew on each call, and the default id is evaluated then too, so it follows the
 * contact of the current test.
 */
const get = (id = contact.id) => getContactById(store.getState(), id);
const getList = (id: string) => getContactListById(store.getState(), id);

beforeEach(async () => {
  const { workspace } = platform;
  // More than one address is needed so that deleting the first still leaves something to compare.
  const known = [...workspace.contacts.values()].find(({ handles }) => handles.length > 1);
  // `unwrap` makes a failed load throw here instead of leaving the tests with an undefined
  // contact.
  contact = await store.dispatch(getContact(known?.id ?? '')).unwrap();
  await store.dispatch(loadLists());
});

test('loads the attributes and the contact lists of the workspace', async () => {
  await store.dispatch(loadAttributes());
  const attributes = getContactAttributes(store.getState());
  expect(attributes.length).toBeGreaterThan(4);
  expect(attributes).toEqual(attributes.toSorted((a, b) => a.position - b.position));
  const [first, second] = getQueriedContactList(store.getState());
  expect(first?.name.localeCompare(second?.name ?? '')).toBe(-1);
  // The query is in lower case although the name may not be, so the search has to ignore case.
  expect(getQueriedContactList(store.getState(), second?.name.toLowerCase())[0]).toBe(second);
  expect(getQueriedContactList(store.getState(), 'xyzzy')).toEqual([]);
});

test('shows changes at once and undoes refused ones', async () => {
  const [handle] = contact.handles as [ContactHandle];
  // Picks a list without the contact. On a list it already belongs to, adding would change nothing
  // and the undo could not be seen.
  const list = getQueriedContactList(store.getState()).find(({ id }) => !contact.lists?.some((one) => one.id === id));
  if (!list) throw new Error('The contact is on every list');
  const { id } = contact;
  const { dispatch } = store;
  platform.control.fault({ request: '* /v1/contacts*', status: 409, times: 9 });
  platform.control.fault({ request: '* /v2/contacts*', status: 409, times: 9 });
  platform.control.fault({ request: '* /v1/contact-lists*', status: 409, times: 9 });

  // The promise is kept, not awaited: the next checks must run before the platform has answered.
  // The other changes below follow the same pattern.
  const membership = dispatch(
    updateContactList({ ...list, amountContacts: (list.amountContacts ?? 0) + 1, contactIds: [id], operation: 'ADD' }),
  );
  // One action changes two tables, the list's count and the contact's memberships, and a refusal
  // must restore both.
  expect(getList(list.id)?.amountContacts).toBe((list.amountContacts ?? 0) + 1);
  expect(get()?.lists).toContainEqual({ id: list.id, name: list.name });
  await membership;
  expect(getList(list.id)).toEqual(list);
  expect(get()).toEqual(contact);

  const renaming = dispatch(
    updateContact({
      id,
      changes: [{ id: 'FIRST_NAME', type: 'DEFAULT', data: { value: 'Zoe' } }],
    }),
  );
  expect(get()?.displayName).toBe(`Zoe ${contact.lastName}`);
  await renaming;
  expect(get()).toEqual(contact);

  const losing = dispatch(deleteContactHandle({ id, handleIds: [handle.id] }));
  expect(get()?.handles).toEqual(contact.handles?.slice(1));
  await losing;
  expect(get()).toEqual(contact);

  // A bare contact is used because a new address is shown early only if the contact has none yet.
  // After the refusal `handles` must be undefined again, not an empty array.
  dispatch(setContact({ id: 'bare' }));
  const adding = dispatch(addContactHandle({ id: 'bare', handle: { type: 'PHONE', phone: '+4940123' } }));
  expect(get('bare')?.handles).toMatchObject([{ phone: '+4940123', contactId: 'bare', hasConversation: false }]);
  await adding;
  expect(get('bare')?.handles).toBeUndefined();

  const deletion = dispatch(deleteContact({ id }));
  expect(get()).toBeUndefined();
  await deletion;
  expect(get()).toEqual(contact);
});

test('removes a contact from a list after the slower request that had added it', async () => {
  const list = getQueriedContactList(store.getState()).find(({ id }) => !contact.lists?.some((one) => one.id === id));
  if (!list) throw new Error('The contact is on every list');
  const change = (operation: 'ADD' | 'REMOVE') =>
    store.dispatch(updateContactList({ ...list, amountContacts: 1, contactIds: [contact.id], operation }));
  // Slows the first request. If the two were sent side by side, the removal could arrive first and
  // the contact would end up on the list.
  platform.control.fault({ request: 'POST /v1/contact-lists/*', delay: 100 });
  await Promise.all([change('ADD'), change('REMOVE')]);
  expect(get()?.lists).toEqual(contact.lists);
  // The store could look right even if the requests arrived in the wrong order, so the platform is
  // asked as well.
  const { data } = await RestApi.getContactById(contact.id);
  expect(data.lists).toEqual(contact.lists);
});

test('shows a change without an answer until a load is answered, but the edit form can send it again', async () => {
  const { id, firstName } = contact;
  // The pattern also covers the load that follows the update, so the doubt about the outcome is
  // not settled yet.
  platform.control.fault({ request: '* */contacts/*', status: 503, times: 9 });
  const changes = [{ id: 'FIRST_NAME', type: 'DEFAULT' as const, data: { value: 'Zoe' } }];
  await store.dispatch(updateContact({ id, changes }));
  await waitFor(() => expect(platform.control.received('GET /v5/contacts/*')).toHaveLength(1));
  expect(get()?.firstName).toBe('Zoe');
  // The same contact read in two ways: the screens show `Zoe`, while the form starts from the last
  // confirmed name and so sees `Zoe` as a change still to be sent.
  expect(getContactToEdit(store.getState(), id)?.firstName).toBe(firstName);

  // The contact is loaded until the platform answers.
  platform.control.clearFaults();
  await waitFor(() => expect(get()?.firstName).toBe(firstName));
});

test('a contact is deleted even if the answer to its deletion was lost', async () => {
  // With `after` the platform carries out the deletion and only then fails the answer. The action
  // has to ask whether the contact is gone and end as fulfilled.
  platform.control.fault({ request: 'PUT /v2/contacts/deleted', status: 503, after: true });
  const deletion = await store.dispatch(deleteContact({ id: contact.id }));
  expect(deleteContact.fulfilled.match(deletion)).toBe(true);
  expect(get()).toBeUndefined();
});

test('loads a contact for its screen, again if a sheet has interrupted the load', async () => {
  // Empties the store, so the contact from the setup cannot pass for a loaded one.
  await store.dispatch(reset());
  platform.control.fault({ request: 'GET /v5/contacts/*', delay: 200 });
  const { result, rerender } = renderHook(() => useContactDetails(contact.id), withStore);
  expect(result.current.isLoading).toBe(true);
  // Losing focus while the delayed request is running stands for a sheet that covers the screen.
  // Once focus returns, the hook must load again.
  jest.mocked(useIsFocused).mockReturnValue(false);
  rerender();
  expect(get()).toBeUndefined();
  jest.mocked(useIsFocused).mockReturnValue(true);
  rerender();
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  await waitFor(() => expect(get()?.id).toBe(contact.id));
});
