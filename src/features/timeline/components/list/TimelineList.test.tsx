import { fireEvent, screen, waitFor } from '@testing-library/react';
import '@/app/slices';
import { RestApi } from '@/core/api/RestApi';
import { reset } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import { addNewConversation } from '@/features/inbox/state/inbox';
import type { TimelineObject } from '@/model/timeline';
import { renderRoutes } from '../../../../../test/renderRoutes';
import { getChatParams } from '../../actions/chatRoute';
import { addEntityToChat } from '../../state/chat';
import { TimelineList } from './TimelineList';

/** A list that opens far above its newest end. */
jest.mock('@/design/lists/ChatList', () => ({
  // The effect has no list of dependencies, so it reports after every render of the list. React is
  // required in here because Jest moves this mock above the imports.
  ChatList({ onReady, onDistance }: { onReady: () => void; onDistance: (distance: number) => void }) {
    jest.requireActual('react').useEffect(() => {
      onReady();
      onDistance(1000);
    });
  },
}));

// `void` drops the result of the dispatch, so that Jest does not get a return value from this
// hook.
beforeEach(() => void store.dispatch(reset.fulfilled(true, '')));

const Chat = () => <TimelineList conversationId="c" onSettled={() => {}} />;

test('a conversation without entries also says why no message can be sent', async () => {
  const page = { current: 0, next: null, previous: null };
  jest.spyOn(RestApi, 'getTimeline').mockResolvedValue({ data: { items: [], page } } as never);
  // `openUntil` lies in the past, so the conversation is no longer open for messages.
  store.dispatch(addNewConversation({ id: 'c', type: 'INSTAGRAM', openUntil: '2020-01-01T00:00:00Z' }));
  await renderRoutes({ Chat }).open('Chat', { conversationId: 'c' });
  await screen.findByText('Connection to Instagram lost');
});

test('a conversation opened at an older message tells how many unread ones are below; a press on that leaves the message', async () => {
  const time = (minute: number) => `2030-01-01T10:0${minute}:00Z`;
  // Newest first. Minutes 3 and 2 are unread and minute 1 is read, which gives the "2 unread
  // messages" expected below.
  const items = [3, 2, 1].map((minute) => ({
    timelineType: 'MESSAGE',
    id: `${minute}`,
    timestamp: time(minute),
    readStatus: minute > 1 ? 'UNREAD' : 'READ',
  }));
  const page = { current: 0, next: null, previous: null };
  jest.spyOn(RestApi, 'getTimeline').mockResolvedValue({ data: { items, page } } as never);
  store.dispatch(addNewConversation({ id: 'c', type: 'SMS' }));
  // Message "1" is the oldest, so both unread ones lie below it.
  await renderRoutes({ Chat }).open('Chat', { conversationId: 'c', messageId: '1', isFromSearch: true, page: 0 });
  fireEvent.click(await screen.findByText('2 unread messages'));
  // If the message was still a parameter, the list would scroll back to it with the next change of its rows.
  expect(getChatParams('c')).toEqual({ conversationId: 'c', page: 0, isFromSearch: false });
});

test('while the timeline loads, only the entry that was searched is highlighted', async () => {
  const update = ['searched', 'other'].map((id) => ({
    timelineType: 'MESSAGE',
    id,
    payload: id,
    timestamp: '2030-01-01T10:00:00Z',
    deliveryStatus: 'DELIVERED',
  }));
  // This promise never settles, so the list stays in its loading state and shows just what the
  // store already holds.
  jest.spyOn(RestApi, 'getTimeline').mockReturnValue(new Promise(() => {}));
  store.dispatch(addEntityToChat({ id: 'c', update: update as TimelineObject[] }));
  await renderRoutes({ Chat }).open('Chat', { conversationId: 'c', messageId: 'searched', isFromSearch: true });
  // The parent of the highlight is the view around one row. Its text must be the payload followed
  // by nothing but the digits and colons of the time, which rules out the row of the other entry.
  expect(screen.getByTestId('HIGHLIGHT').parentElement?.textContent).toMatch(/^searched[\d:]+$/);
});

test('many unread messages are marked as read, newest first, without a render for each', async () => {
  // With a render for each, React would give up and complain: it allows fifty renders that cause the next one.
  const items = Array.from({ length: 60 }, (_, index) => ({
    timelineType: 'MESSAGE',
    id: `unread ${index}`,
    timestamp: new Date(Date.UTC(2030, 0, 1, 10, 60 - index)).toISOString(),
    readStatus: 'UNREAD',
  }));
  const page = { current: 0, next: null, previous: 0 };
  jest.spyOn(RestApi, 'getTimeline').mockResolvedValue({ data: { items, page } } as never);
  const read = jest.spyOn(RestApi, 'readMessage').mockResolvedValue({} as never);
  const complain = jest.spyOn(console, 'error');
  store.dispatch(addNewConversation({ id: 'c', type: 'SMS' }));
  await renderRoutes({ Chat }).open('Chat', { conversationId: 'c' });
  // Comparing the whole list of ids checks the order and also that no message is sent twice. The
  // minutes run from 60, which is 11:00, down to 1, so `items` is already newest first.
  await waitFor(() => expect(read.mock.calls.map(([id]) => id)).toEqual(items.map(({ id }) => id)));
  // The spy still lets the output through. It is here because React reports its complaints with
  // `console.error`.
  expect(complain).not.toHaveBeenCalled();
});
