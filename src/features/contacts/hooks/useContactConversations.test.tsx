/*
 * Runs the hook against the simulated platform and lets two loads overlap, with the contact chosen
 * first answering last. What the store offers is recorded before that late answer and compared
 * after it.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { store } from '@/core/store/store';
import '@/features/inbox/state/inboxes';
import '../state/contacts';
import { getMessageChannels, getUserConversations } from '../state/messageChannels';
import { getContactById } from '../state/selectors';
import { useContactConversations } from './useContactConversations';

beginWithPlatform();

test('a contact that loads slowly does not replace the channels of the one chosen after it', async () => {
  const [slow = '', next = ''] = platform.workspace.contacts.keys();
  platform.control.fault({ request: `GET */contacts/${slow}*`, delay: 1500 });
  const { result, rerender } = renderHook(useContactConversations, { initialProps: slow });
  rerender(next);
  await waitFor(() => expect(result.current.status).toBe('loaded'));
  const getOffered = () => [getMessageChannels(store.getState(), next), getUserConversations(store.getState())];
  const offered = getOffered();
  // Two empty lists would also be equal, so the comparison below needs channels to lose.
  expect(offered[0]).not.toEqual([]);
  // Shows that the slow load is still under way when the record is taken.
  expect(getContactById(store.getState(), slow)).toBeUndefined();

  await waitFor(() => expect(getContactById(store.getState(), slow)).toBeDefined());
  // Gives the hook a turn to go on after the late answer.
  await act(async () => {});
  expect(getOffered()).toEqual(offered);
});
