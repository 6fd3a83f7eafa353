/*
 * Runs replies and read marks through the real store and looks at the result with selectors. The
 * pending, fulfilled and rejected actions are dispatched by hand, so the thunks themselves don't
 * run and each test decides the order in which answers and live events arrive.
 */
import '@/core/store/account/account';
import { reset } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import type { TeamchatThread, TeamchatTimelineItem } from '@/model/teamChat';
import { getThreads } from './chatActions';
import { addNewMessage } from './chats';
import { deleteThreadMessage, readMessage, sendThreadMessage } from './messageActions';
import { getChatMessage } from './selectChats';
import {
  getLastFourThreadMessages,
  getThreadMessage,
  getThreadMessagesWithHeadlessMessages,
  getThreadSize,
} from './selectThread';
import { addNewThreadMessage } from './thread';

const { dispatch, getState } = store;
const chat = { id: 'chat', type: 'GROUP' } as const;
const createdByUser = { id: 'a' } as TeamchatTimelineItem['createdByUser'];
/**
 * `seconds` count from the epoch, so only their differences matter. `more` is spread last and can
 * replace any default, such as the author or the type.
 */
const toItem = (id: string, seconds: number, more?: Partial<TeamchatTimelineItem>) => {
  const createdAt = new Date(seconds * 1000).toISOString();
  return {
    id,
    chatId: 'chat',
    type: 'MESSAGE',
    createdAt,
    createdByUser,
    isUnread: true,
    ...more,
  } as TeamchatTimelineItem;
};
/**
 * Dispatches one live event per reply, in the order given, which lets a test deliver replies out
 * of order.
 */
const tell = (...replies: TeamchatTimelineItem[]) => {
  for (const item of replies) dispatch(addNewThreadMessage({ item, parentId: 'parent', chat }));
};

// The tests share one store and the same ids, so replies left under `parent` would otherwise show
// up in the next test.
beforeEach(() => {
  dispatch(reset.fulfilled(true, ''));
});

test('replies are sorted oldest first, and a quick second one of the same author has no picture and name', () => {
  const other = { id: 'b' } as TeamchatTimelineItem['createdByUser'];
  // Reply 2 follows 1 after 179 seconds and joins its run. Replies 3 and 4 each change the author.
  // Reply 5 follows 4 after one second, but 6 comes 180 seconds after 5, which is already too
  // late. Reply 4 is told twice: the second version replaces the first and adds no row.
  tell(toItem('4', 360), toItem('1', 0), toItem('3', 180, { createdByUser: other }), toItem('2', 179));
  tell(toItem('6', 541), toItem('5', 361), toItem('4', 360, { text: 'changed' }));
  expect(getThreadMessage(getState(), 'parent', '4')?.text).toBe('changed');
  const rows = getThreadMessagesWithHeadlessMessages(getState(), 'parent');
  expect(rows.map(({ id, variant = 'full' }) => ({ id, variant }))).toEqual([
    { id: '1', variant: 'full' },
    { id: '2', variant: 'headless' },
    { id: '3', variant: 'full' },
    { id: '4', variant: 'full' },
    { id: '5', variant: 'headless' },
    { id: '6', variant: 'full' },
  ]);
  dispatch(deleteThreadMessage({ chatId: 'chat', parentId: 'parent', itemId: '4' }));
  // Five replies are left, so the oldest one, 1, falls out of the last four.
  expect(getLastFourThreadMessages(getState(), 'parent').map(({ id }) => id)).toEqual(['2', '3', '5', '6']);
});

test('a reply sent to a thread that is not loaded shows with its live event', () => {
  const argument = { chatId: 'chat', threadId: 'parent', text: 'Hi' };
  dispatch(sendThreadMessage.fulfilled(toItem('1', 0), '', argument));
  // The answer to the sending alone stores nothing here, so the size of 1 below comes from the
  // live event.
  expect(getThreadSize(getState(), 'parent')).toBe(0);
  tell(toItem('1', 0));
  expect(getThreadSize(getState(), 'parent')).toBe(1);
});

test('a reply that arrives while the list of threads loads for the first time is kept', () => {
  // The reply `new` arrives between the pending and the fulfilled action of the same request, and
  // the answer knows only `old`. Both must be in the timeline afterwards, in order of time.
  dispatch(getThreads.pending('load', undefined));
  tell(toItem('new', 2));
  const thread = { parentMessage: toItem('parent', 0), lastMessages: [toItem('old', 1)] } as TeamchatThread;
  const page = { current: 0, next: null, previous: null };
  dispatch(getThreads.fulfilled({ items: [thread], page }, 'load', undefined));
  expect(getLastFourThreadMessages(getState(), 'parent').map(({ id }) => id)).toEqual(['old', 'new']);
});

test('only the read timeline is marked as read, and is unread again when that is refused', () => {
  // One second newer than `later`, the item read below, so it must stay unread.
  const deleted = toItem('deleted', 2, { type: 'DELETED_THREAD_PARENT' });
  for (const item of [toItem('parent', 0), toItem('later', 1), deleted]) dispatch(addNewMessage({ item, chat }));
  tell(toItem('1', 1), toItem('2', 2));
  const inChat = (id: string) => getChatMessage(getState(), 'chat', id);
  const getUnread = () => [
    ...['parent', 'later', 'deleted'].filter((id) => inChat(id)?.isUnread),
    ...['1', '2'].filter((id) => getThreadMessage(getState(), 'parent', id)?.isUnread),
  ];
  const all = getUnread();

  // Reading `later` also marks the older `parent`, but neither the newer item nor the replies.
  const ofChat = { id: 'later', chatId: 'chat' };
  dispatch(readMessage.pending('chat', ofChat));
  expect(getUnread()).toEqual(['deleted', '1', '2']);
  dispatch(readMessage.rejected(null, 'chat', ofChat));
  expect(getUnread()).toEqual(all);

  // With a `threadId` the reading applies to the thread instead: both replies are marked, and the
  // three items of the chat stay unread, even `parent`, which starts the thread.
  const ofThread = { id: '2', chatId: 'chat', threadId: 'parent' };
  dispatch(readMessage.pending('thread', ofThread));
  expect(getUnread()).toEqual(['parent', 'later', 'deleted']);
  // The refusal has the request id of its pending action, and all five items are unread again.
  dispatch(readMessage.rejected(null, 'thread', ofThread));
  expect(getUnread()).toEqual(all);
});
