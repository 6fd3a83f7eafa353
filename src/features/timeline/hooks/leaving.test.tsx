/*
 * Checks what becomes of stored state and of the open screen when a conversation is left, replaced
 * or deleted. A bare Chat component mounts the three hooks inside routes from `renderRoutes`. The
 * tests navigate and dispatch actions, then read the store or the stack of routes to see what the
 * hooks have done.
 */
import { act, waitFor } from '@testing-library/react';
import { goBack, navigationRef } from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import { write } from '@/features/composer/state/composers';
import { getContent } from '@/features/composer/state/selectors';
import { addNewConversation, removeConversation } from '@/features/inbox/state/inbox';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import type { TimelineObject } from '@/model/timeline';
import { renderRoutes } from '../../../../test/renderRoutes';
import { replaceTemporaryParams } from '../actions/replaceTemporaryParams';
import { getTimeline } from '../state/actions';
import { addEntityToChat, clearChat, removeEntityFromChat } from '../state/chat';
import { getChatSize } from '../state/selectors';
import { useChatRoute } from './useChatRoute';
import { useCleanMessageToReply } from './useCleanMessageToReply';
import { useCleanTemporaryConversation } from './useCleanTemporaryConversation';
import { useLostConversation } from './useLostConversation';

function Chat() {
  useCleanTemporaryConversation();
  useCleanMessageToReply();
  useLostConversation(useChatRoute().params.conversationId ?? '');
  return null;
}

/**
 * An empty screen to put on top of the chat; some tests register it as Form or Modal too.
 */
const Sheet = () => null;

const entry = { timelineType: 'MESSAGE', id: 'm', timestamp: '2027-01-01T12:00:00.000Z' } as TimelineObject;
/**
 * True only while both the inbox conversation and its single chat entry exist, so it turns false
 * as soon as either is removed.
 */
const isKept = (id: string) =>
  getInboxConversationById(store.getState(), id) !== undefined && getChatSize(store.getState(), id) === 1;

test('leaving the screen removes a new conversation, but not the one that its first message has created', async () => {
  for (const id of ['new:begun', 'real']) {
    store.dispatch(addNewConversation({ id, temporary: id === 'new:begun' }));
    store.dispatch(addEntityToChat({ id, update: [entry] }));
  }
  await renderRoutes({ Chat }).open('Chat', { conversationId: 'new:begun' });
  // The route moves from the temporary id to the real one while the screen stays open. Both must
  // survive this step, since the removal belongs to leaving.
  await act(async () => void replaceTemporaryParams('new:begun', 'real'));
  expect([isKept('new:begun'), isKept('real')]).toEqual([true, true]);
  await act(async () => goBack());
  // The removal may finish after the `act`, hence the wait. Checking `real` only afterwards makes
  // sure that the cleanup has already run.
  await waitFor(() => expect(isKept('new:begun')).toBe(false));
  expect(isKept('real')).toBe(true);
});

test('the message being answered is kept below a sheet, but not after the screen has closed', async () => {
  await renderRoutes({ Chat, Sheet }).open('Chat', { conversationId: 'real' });
  store.dispatch(write({ id: 'real', replyTo: 'm' }));
  const getAnswered = () => getContent(store.getState(), 'real').replyTo;
  await act(async () => navigationRef.navigate('Sheet' as never));
  await act(async () => goBack());
  // The sheet only covered the chat, which does not count as leaving it. The next step back closes
  // the chat itself and must clear the answer.
  expect(getAnswered()).toBe('m');
  await act(async () => goBack());
  expect(getAnswered()).toBe('');
});

// In all three cases the message disappears from the loaded entries, but only a deletion ends the
// answer. After the other two it still exists and is merely not loaded, so `replyTo` has to stay.
test.each([
  { event: 'its deletion', action: removeEntityFromChat({ id: 'loaded', update: ['m'] }), replyTo: '' },
  { event: 'a jump to the newest messages', action: clearChat('loaded'), replyTo: 'm' },
  {
    event: 'a load of so much news that the timeline starts anew',
    action: getTimeline.fulfilled(
      {
        id: 'loaded',
        messages: [{ ...entry, id: 'new', timestamp: '2027-01-02T12:00:00.000Z' } as TimelineObject],
        page: { current: 0, next: 1, previous: 0 },
      },
      '',
      { id: 'loaded', keepPage: true },
    ),
    replyTo: 'm',
  },
])('after $event the answered message is "$replyTo", and the typed text stays', async ({ action, replyTo }) => {
  const page = { current: 0, next: 0, previous: 0 };
  const load = { id: 'loaded', keepPage: true };
  // Dispatches the result of a load directly, so that `m` is in the chat without any request.
  store.dispatch(getTimeline.fulfilled({ id: 'loaded', messages: [entry], page }, '', load));
  await renderRoutes({ Chat }).open('Chat', { conversationId: 'loaded' });
  act(() => void store.dispatch(write({ id: 'loaded', text: 'Yes', replyTo: 'm' })));
  act(() => void store.dispatch(action));
  expect(getContent(store.getState(), 'loaded')).toMatchObject({ text: 'Yes', replyTo });
});

test('the screen of a conversation closes when that was deleted, and a notice tells it', async () => {
  const { open, routes } = renderRoutes({ Chat, Modal: Sheet });
  store.dispatch(addNewConversation({ id: 'lost' }));
  await open('Chat', { conversationId: 'lost' });
  expect(routes()).toEqual(['Main', 'Chat']);
  await act(async () => void store.dispatch(removeConversation('lost')));
  // Chat has left the stack and is not merely covered: the notice lies directly on Main, so
  // closing it does not lead back to the deleted conversation.
  expect(routes()).toEqual(['Main', 'Modal']);
});

test('a conversation that is lost below a half-filled form closes only after the form', async () => {
  const { open, routes } = renderRoutes({ Chat, Form: Sheet, Modal: Sheet });
  store.dispatch(addNewConversation({ id: 'lost' }));
  await open('Chat', { conversationId: 'lost' });
  await open('Form');
  await act(async () => void store.dispatch(removeConversation('lost')));
  // Neither the form nor the chat below it closes yet, and no notice covers the form.
  expect(routes()).toEqual(['Main', 'Chat', 'Form']);
  await act(async () => goBack());
  // Going back uncovers Chat, which only now gives way to the notice.
  expect(routes()).toEqual(['Main', 'Modal']);
});
