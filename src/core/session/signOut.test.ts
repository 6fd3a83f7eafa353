/*
 * Checks what a sign-out leaves behind, by running `signOut` and then looking at the recorded
 * platform calls and at the store.
 */
import { crashReporting } from '@/platform/crashReporting';
import { identity } from '@/platform/identity';
import { monitoring } from '@/platform/monitoring';
import { getRecordedCalls } from '@/platform/recordedCalls';
import { store } from '../store/store';
import { hearDeletion } from '../unread/unread';
import { signOut, whenForgotten } from './signOut';

test('a sign-out removes the notifications of the user from the phone', async () => {
  await signOut();
  expect(getRecordedCalls('push').map(({ operation }) => operation)).toContain('removeShownNotifications');
});

test('reports after a sign-out do not name the user', async () => {
  crashReporting.setUser('lena');
  await monitoring.setUser('lena');
  await signOut();
  // `signOut` resolves after the steps on the device. The outside services follow later, so
  // without this wait their last call could still be the one with 'lena'.
  await whenForgotten();
  for (const service of ['crashReporting', 'monitoring'])
    expect(getRecordedCalls(service).at(-1)).toMatchObject({ operation: 'setUser', args: [undefined] });
});

test('a live event during a sign-out leaves nothing for the next user', async () => {
  // The event arrives between the two `logout` steps, so only the second one can clear what it
  // leaves in `unread`.
  const clear = jest.spyOn(identity, 'clear').mockImplementationOnce(async () => {
    store.dispatch(hearDeletion({ workspaceId: 'acme', itemId: '1' }));
  });
  await signOut();
  expect(clear).toHaveBeenCalled();
  expect(store.getState().unread).toEqual({});
});
