/*
 * Checks that one save, made of several requests in a row, stays with the workspace in which it
 * began. The test switches the workspace during the first request and then compares the workspace
 * of each request received.
 */
import { waitFor } from '@testing-library/react';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { store } from '@/core/store/store';
import type { ContactUpdatePatch } from '@/model/contact';
import type { FormField } from '../logic/editForm';
import '../state/contacts';
import { saveContactForm } from './saveContactForm';

beginAnew();

/**
 * A patch without an id stands for a new entry, so the field gets the id 'new'.
 */
const toChanged = (patch: ContactUpdatePatch): FormField => ({
  id: patch.id ?? 'new',
  row: { id: patch.id ?? 'new' },
  label: '',
  value: '',
  isChanged: true,
  patch,
});

test('all parts of a contact are saved in their own workspace, even if another one is open by then', async () => {
  const [first, second = ''] = platform.workspaceIds;
  const [contactId = ''] = platform.workspace.contacts.keys();
  const fields = [
    toChanged({ type: 'HANDLE', data: { type: 'MAIL', email: 'new@example.org' } }),
    toChanged({ id: 'FIRST_NAME', type: 'DEFAULT', data: { value: 'Janne' } }),
  ];
  // Holds back the answer to the POST, so that the switch below happens while the PATCH and the
  // GET are still to be sent.
  platform.control.fault({ request: 'POST /v1/contacts/*', delay: 100 });
  const saving = store.dispatch(saveContactForm({ contactId, fields }));
  platform.enter(second);
  const failures = await saving;
  expect(failures).toEqual([]);
  // Takes any method and API version, so an additional contact request would fail the comparison
  // too.
  const getRequests = () =>
    platform.control.received('* /*/contacts/*').map(({ method, workspaceId }) => [method, workspaceId]);
  // The save does not wait for the last one, which loads the contact again.
  await waitFor(() => expect(getRequests()).toHaveLength(3));
  expect(getRequests()).toEqual([
    ['POST', first],
    ['PATCH', first],
    ['GET', first],
  ]);
});
