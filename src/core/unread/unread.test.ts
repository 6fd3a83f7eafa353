import '../store/account/account';
import { waitFor } from '@testing-library/react';
import { beginAnew, platform } from '@/core/api/testing/platform';
import type { ConversationStatusValue } from '@/model/conversation';
import type { TimelineEvent } from '@/model/teamChat';
import { TimeoutError } from '../api/errors';
import { logout, reset } from '../store/lifecycle';
import { createAppThunk, store } from '../store/store';
import { isUnreadNews } from './isUnreadNews';
import { checkUnread, refreshUnread } from './refreshUnread';
import { getUnreadChatCount, getUnreadChats, getUnreadConversations, getWorkspaceUnreadCount } from './selectors';
import { addChatEffect, addConversationEffect, hearConversation, hearDeletion, hearItem, hearMessage } from './unread';

// The pauses between loads are shorter here.
jest.mock('../helpers/sleep', () => ({ sleep: (time: number) => new Promise((end) => setTimeout(end, time / 20)) }));

let here: string;
let elsewhere: string;
beginAnew();
beforeAll(() => {
  [here, elsewhere] = platform.workspaceIds;
});

const { dispatch, getState } = store;

const written = (id: string, unreadCount: number) =>
  hearMessage({
    workspaceId: here,
    conversation: {
      id,
      unreadCount,
      inboxId: 'sales',
      status: 'OPEN',
      highlighted: false,
      assignedUserIds: [],
      newest: `2030-01-01T12:0${unreadCount}`,
    },
  });
const turned = (id: string, status: ConversationStatusValue) => hearConversation({ workspaceId: here, id, status });
const place = { type: 'GROUP', chatId: 'g' } as const;
const said = (itemId: string) => hearItem({ workspaceId: here, itemId, place });

const getCounts = () => [
  ...getUnreadConversations(getState()).map(({ id, unreadCount }) => `${id} ${unreadCount}`),
  ...getUnreadChats(getState()).map(
    (one) => `${'chatId' in one ? one.chatId : one.threadId} ${one.unreadMessageCount}`,
  ),
];

test.each([
  ['messages', () => [written('a', 1), written('a', 2), written('b', 1)], ['a 2', 'b 1']],
  ['doubled and swapped messages', () => [written('a', 2), written('a', 2), written('a', 1)], ['a 2']],
  [
    'a finished conversation counts as read',
    () => [written('a', 1), turned('a', 'DONE'), turned('unknown', 'OPEN')],
    [],
  ],
  ['a snoozed conversation stays unread', () => [written('a', 1), turned('a', 'SNOOZED')], ['a 1']],
  ['doubled items', () => [said('1'), said('2'), said('1')], ['g 2']],
  ['an item whose deletion is reported first', () => [hearDeletion({ workspaceId: here, itemId: '1' }), said('1')], []],
])('live events: %s', (_, getEvents, expected) => {
  for (const event of getEvents()) dispatch(event);
  expect(getCounts()).toEqual(expected);
});

test('only messages of others count as unread, and replies only for participants of the thread', () => {
  const event = (item = {}, more = {}) =>
    ({ item: { type: 'MESSAGE', createdByUser: { id: '1', globalId: 'ada' }, ...item }, ...more }) as TimelineEvent;
  const cases = [
    event(),
    event({ createdByUser: { id: '1', globalId: 'me' } }),
    event({ type: 'MEMBERS_CHANGED' }),
    event({}, { parentId: 'p', isUserParticipant: true }),
    event({}, { parentId: 'p', isUserParticipant: false }),
  ];
  expect(cases.map((one) => isUnreadNews(one, 'me'))).toEqual([true, false, false, true, false]);
});

/** The number that the platform has for the workspace. */
function getExpected(workspaceId: string) {
  const workspace = platform.control.world.workspaces.get(workspaceId);
  const [jana] = workspace?.members.values() ?? [];
  const conversations = [...(workspace?.conversations.values() ?? [])].filter(
    ({ status, unreadCount, inboxId }) => status === 'OPEN' && unreadCount > 0 && jana?.inboxIds.includes(inboxId),
  );
  const places = [...(workspace?.chats.values() ?? [])]
    .filter(({ memberIds }) => memberIds.includes(jana?.id ?? ''))
    .flatMap(({ id }) => workspace?.chatItems.get(id) ?? [])
    .flatMap(({ unreadBy, parentId, chatId }) => (unreadBy.has(jana?.id ?? '') ? [parentId ?? chatId] : []));
  return conversations.length + new Set(places).size;
}

test('the counts of all workspaces are loaded, and are kept until the sign-out', async () => {
  await Promise.all([here, elsewhere].map(refreshUnread));
  const getMarks = () => [here, elsewhere].map((id) => getWorkspaceUnreadCount(getState(), id));
  const expected = [here, elsewhere].map(getExpected);
  expect(expected.every((count) => count > 0)).toBe(true);
  expect(getMarks()).toEqual(expected);
  await dispatch(reset());
  expect(getMarks()).toEqual(expected);
  await dispatch(logout());
  expect(getMarks()).toEqual([0, 0]);
});

test('if a message arrives during a refresh, the counts are loaded again', async () => {
  platform.control.fault({ request: 'GET /teamchat/v1/chats/unread', status: 200, body: [], delay: 50 });
  const answer = [{ ...place, unreadMessageCount: 5 }];
  platform.control.fault({ request: 'GET /teamchat/v1/chats/unread', status: 200, body: answer, delay: 500 });
  const refreshed = refreshUnread(here);
  dispatch(said('1'));
  await waitFor(() => expect(platform.control.received('GET /teamchat/v1/chats/unread')).toHaveLength(2));
  expect(getUnreadChatCount(getState(), 'g')).toBe(1);
  await refreshed;
  expect(getUnreadChatCount(getState(), 'g')).toBe(5);
});

test('items whose live events arrive after an answer that contains them are counted once', async () => {
  const answer = [{ ...place, unreadMessageCount: 1 }];
  platform.control.fault({ request: 'GET /teamchat/v1/chats/unread', status: 200, body: answer, times: 3 });
  await refreshUnread(here);
  // The second one arrives after the answer that has corrected the first.
  for (const itemId of ['late', 'later']) {
    dispatch(said(itemId));
    void checkUnread(here);
    expect(getUnreadChatCount(getState(), 'g')).toBe(2);
    await waitFor(() => expect(getUnreadChatCount(getState(), 'g')).toBe(1));
  }
});

test('unread conversations are counted although the team chat does not answer', async () => {
  platform.control.fault({ request: 'GET /teamchat/v1/chats/unread', status: 500, times: 100 });
  const refreshed = refreshUnread(here);
  await waitFor(() => expect(getUnreadConversations(getState())).not.toEqual([]));
  expect(getUnreadChats(getState())).toEqual([]);
  platform.control.clearFaults();
  await refreshed;
  expect(getWorkspaceUnreadCount(getState(), here)).toBe(getExpected(here));
});

test('a refused request is not repeated', async () => {
  platform.control.fault({ request: 'GET /teamchat/v1/chats/unread', status: 404, times: 100 });
  await refreshUnread(here);
  expect(platform.control.received('GET /teamchat/v1/chats/unread')).toHaveLength(1);
});

test('marking as read shows at once and is undone if it is refused', async () => {
  const read = createAppThunk('test/read', ({ work }: { id: string; work: Promise<void> }) => work);
  const getIds = ({ id }: { id: string }) => [id];
  addConversationEffect(read, { getIds, apply: () => null });
  addChatEffect(read, { getIds, apply: () => null });
  dispatch(written('a', 1));
  dispatch(said('1'));
  for (const id of ['a', 'g']) {
    const refused = dispatch(read({ id, work: Promise.reject(new Error('Refused')) }));
    expect(getCounts()).toHaveLength(1);
    await refused;
    expect(getCounts()).toEqual(['a 1', 'g 1']);
  }
  for (const id of ['a', 'g']) await dispatch(read({ id, work: Promise.resolve() }));
  expect(getCounts()).toEqual([]);
});

test('after a reading whose answer was lost, the next message counts again', async () => {
  const readLast = createAppThunk('test/readLast', (_: string) => Promise.reject(new TimeoutError()));
  addConversationEffect(readLast, { getIds: (id) => [id], apply: () => null });
  dispatch(written('a', 1));
  platform.control.fault({ request: 'GET /v1/conversations/unread', delay: 50 });
  await dispatch(readLast('a'));
  // Something else is told about the conversation while the app asks whether it is read.
  dispatch(turned('a', 'OPEN'));
  await waitFor(() => expect(getState().unread[here]?.conversations.loads).toEqual([]));
  dispatch(written('a', 2));
  expect(getCounts()).toContain('a 2');
});
