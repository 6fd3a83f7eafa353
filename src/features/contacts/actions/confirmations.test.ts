/*
 * Confirms a deletion that fails and an archiving that succeeds, and checks the order of the steps
 * as well as the outcome. Opening the sheet and leaving the screens are mocked, so the test itself
 * plays the user who confirms, while the status is read from the real store.
 */
import { waitFor } from '@testing-library/react';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { sleep } from '@/core/helpers/sleep';
import * as navigation from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import { getConversationDetails } from '@/features/inbox/state/actions';
import '@/features/inbox/state/inbox';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { confirmDeleteConversation, confirmMarkConversationAsTrash } from './confirmations';

beginWithPlatform();

test('a confirmed action first closes the question and the conversation, and is undone when it has failed', async () => {
  const { workspace } = platform;
  const id = [...workspace.conversations.values()].find(({ status }) => status === 'OPEN')?.id ?? '';
  await store.dispatch(getConversationDetails(id));
  const getStatus = () => getInboxConversationById(store.getState(), id)?.status;
  let isAsking = false;
  // The expectation runs at the moment of leaving: the question must be closed by then, and the
  // conversation still unchanged.
  const leave = jest
    .spyOn(navigation, 'popToTop')
    .mockImplementation(() => expect([isAsking, getStatus()]).toEqual([false, 'OPEN']));
  const sheet = jest.spyOn(navigation, 'openBottomSheet').mockImplementation();
  const confirm = async () => {
    const [, params] = sheet.mock.lastCall ?? [];
    isAsking = true;
    // The sheet takes 10 ms to close, so code that did not wait for `closed` would still find
    // `isAsking` true.
    const closed = sleep(10).then(() => {
      isAsking = false;
    });
    await (params as { onConfirmed: (closed: Promise<void>) => Promise<void> }).onConfirmed(closed);
  };

  platform.control.fault({ request: 'PUT /v3/conversations/deleted', status: 503 });
  confirmDeleteConversation(id);
  await confirm();
  // `onConfirmed` does not wait for the request, so the conversation is already gone here, before
  // the failure brings it back.
  expect(getStatus()).toBeUndefined();
  // Without a clear answer the app has to ask the platform for the conversation.
  await waitFor(() => expect(getStatus()).toBe('OPEN'));

  confirmMarkConversationAsTrash(id);
  await confirm();
  expect(getStatus()).toBe('ARCHIVED');
  expect(leave).toHaveBeenCalledTimes(2);
});
