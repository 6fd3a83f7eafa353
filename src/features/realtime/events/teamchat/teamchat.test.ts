/*
 * Checks how live teamchat events change the real store. Most tests fill it by dispatching
 * fulfilled actions with made-up answers, dispatch the changes from applyTimeline and applyGroups,
 * and read the result through selectors. One test sends its events through the handlers that
 * useTimeline binds to a channel. Many cases are about order: events that come twice, late, or
 * while a list is still loading.
 */
import { renderHook } from '@testing-library/react';
import type { Channel } from 'pusher-js';
import '@/core/store/account/account';
import { RestApi } from '@/core/api/RestApi';
import { sleep } from '@/core/helpers/sleep';
import { useReturn } from '@/core/helpers/useReturn';
import { getUserProfile } from '@/core/store/account/actions';
import { reset } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import { getOverviewChats, getThreads, searchForGroups } from '@/features/teamchat/state/chatActions';
import { getChatTimeline } from '@/features/teamchat/state/messageActions';
import { getChatMessage, getFirstFiveMessages } from '@/features/teamchat/state/selectChats';
import { getDirect } from '@/features/teamchat/state/selectDirects';
import { getGroup } from '@/features/teamchat/state/selectGroups';
import { getGroupFromSearch } from '@/features/teamchat/state/selectSearch';
import { getThreadsMessages } from '@/features/teamchat/state/selectThreads';
import type { EventTime, TeamchatUser, TimelineEvent, V2Chat } from '@/model/teamChat';
import { applyGroupDeletion, applyGroupUpdate, applyUsersJoined, applyUsersLeft } from './applyGroups';
import { applyItemDeletion, applyItemUpdate, applyNewItem } from './applyTimeline';
import { teamchatTimelineEventTypes as types, useTimeline } from './useTimeline';

const { dispatch, getState } = store;

/** A new message. Its text is its id, and a message with a longer id is newer. */
const written = (
  id: string,
  author: string,
  more: Partial<TimelineEvent<EventTime>> = {},
): TimelineEvent<EventTime> => ({
  item: {
    id,
    type: 'MESSAGE',
    chatId: 'direct',
    text: id,
    createdAt: { seconds: 1_900_000_000 + id.length, nanos: 1_000_000 },
    createdByUser: { id: author } as never,
    isUnread: author !== 'me',
    attachments: [],
    reactions: [],
  },
  chat: { id: 'direct', type: 'DIRECT' },
  ...more,
});

/**
 * Without a last message, the first new message becomes the last one whatever its time.
 */
const direct = { id: 'direct', type: 'DIRECT', unreadMessageCount: 0, lastMessage: null };
const page = { current: 0, next: null, previous: null };
/**
 * A single page with nothing before or after it. The cast lets tests give just the fields they
 * need.
 */
const toAnswer = (items: unknown[]) => ({ items, page }) as never;

// The store is shared by all tests, so each one begins with a reset, the signed-in user 'me' and
// one loaded direct chat.
beforeEach(async () => {
  await dispatch(reset());
  dispatch(getUserProfile.fulfilled({ id: 'me', workspace: {} } as never, '', undefined));
  const answer = { groups: toAnswer([]), directs: toAnswer([direct]) };
  dispatch(getOverviewChats.fulfilled(answer, '', undefined));
});

const getLast = () => getDirect(getState(), 'direct')?.lastMessage?.id;

// Follows the last message of a direct chat through new messages and deletions. The ids have 1, 4
// and 6 letters, so their order in time is a, mine, then newest or shared.
test('the list of direct chats shows the last message, and keeps a chat whose only loaded message is deleted', () => {
  dispatch(getChatTimeline.fulfilled(toAnswer([]), '', { id: 'direct' }));
  dispatch(applyNewItem(written('a', 'ada')));
  expect(getLast()).toBe('a');
  dispatch(applyNewItem(written('mine', 'me')));
  expect(getLast()).toBe('mine');
  // The newest comes first. The time is 1,900,000,000 seconds plus the length of the id, so 'mine'
  // is 3 seconds later than 'a', and 1,000,000 nanoseconds become the .001 at the end.
  expect(getFirstFiveMessages(getState(), 'direct').map(({ id, createdAt }) => [id, createdAt])).toEqual([
    ['mine', '2030-03-17T17:46:44.001Z'],
    ['a', '2030-03-17T17:46:41.001Z'],
  ]);

  // Deleting the last message makes the newest remaining one the last, here 'mine'.
  dispatch(applyNewItem(written('newest', 'ada')));
  dispatch(applyItemDeletion({ chatId: 'direct', itemId: 'newest' }));
  expect(getLast()).toBe('mine');

  // A message of another type counts as a last message too. It stays the last when the older
  // 'mine' is deleted, because only the deletion of the last message itself calls for a
  // replacement.
  const shared = written('shared', 'ada');
  dispatch(applyNewItem({ ...shared, item: { ...shared.item, type: 'INBOX_SHARED_MESSAGE' } }));
  dispatch(applyItemDeletion({ chatId: 'direct', itemId: 'mine' }));
  expect(getLast()).toBe('shared');
  dispatch(applyItemDeletion({ chatId: 'direct', itemId: 'shared' }));
  expect(getLast()).toBe('a');
  // Now no loaded message can take its place, so applyItemDeletion asks for the direct chats again
  // and leaves 'a' as the last message until they arrive.
  dispatch(applyItemDeletion({ chatId: 'direct', itemId: 'a' }));
  expect(getLast()).toBe('a');
});

test('a deleted message stays as an empty one until its last reply is deleted, and no late edit brings it back', async () => {
  dispatch(getChatTimeline.fulfilled(toAnswer([]), '', { id: 'direct' }));
  const bind = jest.fn();
  renderHook(() => useTimeline({ channel: { bind, unbind: jest.fn() } as unknown as Channel }));
  // Calls the handler bound under this name, as the channel would. A name without a handler does
  // nothing, so a missing one shows up only in the expectations.
  const hear = (name: string, event: object) => bind.mock.calls.find(([bound]) => bound === name)?.[1](event);
  const getType = () => getChatMessage(getState(), 'direct', 'first')?.type;
  const deletion = { chatId: 'direct', itemId: 'first' };

  await hear(types.new, written('first', 'ada'));
  await hear(types.new, written('reply', 'me', { parentId: 'first' }));
  // The message still has a reply, so it must stay as the parent of its thread, with its type
  // changed.
  await hear(types.delete, deletion);
  expect(getType()).toBe('DELETED_THREAD_PARENT');
  await hear(types.delete, { chatId: 'direct', itemId: 'reply', parentId: 'first' });
  // A load can bring the empty message once more, until the platform has deleted that too.
  const rest = { id: 'first', type: 'DELETED_THREAD_PARENT', createdAt: '2030-03-17T17:46:45Z' };
  dispatch(getChatTimeline.fulfilled(toAnswer([rest]), '', { id: 'direct' }));
  await hear(types.delete, deletion);
  // An edit takes the same path into the chat as a new message, through addNewMessage, so a late
  // one could add the deleted message again.
  await hear(types.update, written('first', 'ada'));
  expect(getType()).toBeUndefined();
});

test('an older text of a message does not replace a newer one that has arrived before it', () => {
  const parentMessage = { id: 'parent', chatId: 'direct', createdAt: '2030-01-01T00:00:00Z' };
  // The thread has to be loaded first, since the last expectation reads the reply from its
  // lastMessages.
  dispatch(getThreads.fulfilled(toAnswer([{ parentMessage, lastMessages: [], replyCounts: 0 }]), '', undefined));
  // The first pass edits a message of the chat, the second a reply in the thread, because the two
  // are stored along different paths.
  for (const parentId of [undefined, 'parent']) {
    const { item, ...rest } = written(parentId ? 'reply' : 'a', 'ada', { parentId });
    const toEdit = (text: string, editedAt: string | null) => ({ ...rest, item: { ...item, text, editedAt } });
    dispatch(applyNewItem(toEdit('original', null)));
    dispatch(applyItemUpdate(toEdit('second', '2030-03-17T17:48:00Z')));
    // This edit was made at 17:47 but arrives after the one of 17:48, so 'second' has to stay. The
    // repeated original below, which has no edit time, must not win either.
    dispatch(applyItemUpdate(toEdit('first', '2030-03-17T17:47:00Z')));
    dispatch(applyNewItem(toEdit('original', null)));
  }
  expect(getChatMessage(getState(), 'direct', 'a')?.text).toBe('second');
  expect(getDirect(getState(), 'direct')?.lastMessage?.text).toBe('second');
  expect(getThreadsMessages(getState())[0]?.lastMessages?.map(({ text }) => text)).toEqual(['second']);
});

test('a chat and a thread that begin while their lists load are added, since the answers may lack them', async () => {
  // Undoes the setup above, so that both lists are still unloaded when their loads begin.
  await dispatch(reset());
  const parentMessage = { id: 'parent', chatId: 'direct', createdAt: '2030-01-01T00:00:00Z' };
  jest.spyOn(RestApi.teamchat, 'getChat').mockResolvedValue({ data: direct } as never);
  jest.spyOn(RestApi.teamchat, 'getThreads').mockResolvedValue({ data: toAnswer([{ parentMessage }]) } as never);
  dispatch(getOverviewChats.pending('chats', undefined));
  dispatch(getThreads.pending('threads', undefined));
  // The chat is in no list and the user takes part in an unknown thread, so this one event
  // requests both the chat and the list of threads.
  dispatch(applyNewItem(written('reply', 'ada', { parentId: 'parent', isUserParticipant: true })));
  // Lets the mocked answers arrive while the two list loads are still pending.
  await sleep(0);
  // Both lists come back empty, as if they had been read before the reply was written. What was
  // added meanwhile must survive them.
  dispatch(getOverviewChats.fulfilled({ groups: toAnswer([]), directs: toAnswer([]) }, 'chats', undefined));
  dispatch(getThreads.fulfilled(toAnswer([]), 'threads', undefined));
  expect(getDirect(getState(), 'direct')).toMatchObject(direct);
  expect(getThreadsMessages(getState())).toMatchObject([{ parentMessage }]);
});

test('what was written in a group while the user did not belong to it is loaded when they are back', () => {
  const chat = { id: 'group', type: 'GROUP', members: [], createdAt: '2030-01-01T00:00:00Z' } as unknown as V2Chat;
  // The chat has a loaded message but no group in the store, which is how applyGroupUpdate
  // recognizes a return.
  dispatch(getChatTimeline.fulfilled(toAnswer([{ id: 'a', createdAt: chat.createdAt }]), '', { id: 'group' }));
  const load = jest.fn(async () => true);
  renderHook(() => useReturn(load));
  dispatch(applyGroupUpdate({ chat }));
  // The first update has added the group, so the second is an ordinary one and must not load
  // again.
  dispatch(applyGroupUpdate({ chat }));
  expect(load).toHaveBeenCalledTimes(1);
});

test('a group that the user has just joined counts them once, even before it is loaded', () => {
  const group = { id: 'new', type: 'GROUP', membersCount: 4, isUserInMembers: false };
  dispatch(searchForGroups.fulfilled(toAnswer([group]), '', undefined));
  const me = { id: 'me' } as TeamchatUser;
  const getFound = () => getGroupFromSearch(getState(), 'new');
  // With no loaded member list to compare with, applyUsersJoined lets both events through. The
  // search results themselves have to count from 4 to 5 just once, and back to 4 below.
  for (let times = 0; times < 2; times++) dispatch(applyUsersJoined({ chatId: 'new', users: [me] }));
  expect(getFound()).toMatchObject({ membersCount: 5, isUserInMembers: true });
  for (let times = 0; times < 2; times++) dispatch(applyUsersLeft({ chatId: 'new', userIds: [me.id] }));
  expect(getFound()).toMatchObject({ membersCount: 4, isUserInMembers: false });
});

// Runs with the user inside and outside the group, since a colleague's events must leave
// isUserInMembers as the answer gives it.
test.each([
  ['stays a member', true],
  ['does not become one', false],
])('when a colleague joins and leaves a group while the search loads, the user %s', (_, isUserInMembers) => {
  const group = { id: 'own', type: 'GROUP', membersCount: 4, isUserInMembers };
  dispatch(searchForGroups.pending('load', undefined));
  dispatch(applyUsersJoined({ chatId: 'own', users: [{ id: 'ada' } as TeamchatUser] }));
  dispatch(applyUsersLeft({ chatId: 'own', userIds: ['ada'] }));
  // The answer comes after both events. One member more and one less must leave its count at 4.
  dispatch(searchForGroups.fulfilled(toAnswer([group]), 'load', undefined));
  expect(getGroupFromSearch(getState(), 'own')).toMatchObject({ membersCount: 4, isUserInMembers });
});

test('doubled events change the members of a group only once, and a deleted group removes its threads', () => {
  const group = { id: 'group', type: 'GROUP', members: [{ id: 'me' }], unreadMessageCount: 0, membersCount: 1 };
  const found = { ...group, isUserInMembers: true };
  dispatch(getOverviewChats.fulfilled({ groups: toAnswer([group]), directs: toAnswer([]) }, '', undefined));
  dispatch(searchForGroups.fulfilled(toAnswer([found]), '', undefined));
  const parentMessage = { id: 'parent', chatId: 'group', createdAt: '2030-01-01T00:00:00Z' };
  dispatch(getThreads.fulfilled(toAnswer([{ parentMessage, lastMessages: [], replyCounts: 1 }]), '', undefined));

  // The loaded group and the search result are counted separately, so the two numbers show whether
  // they agree.
  const getCount = () => [
    getGroup(getState(), 'group')?.members.length,
    getGroupFromSearch(getState(), 'group')?.membersCount,
  ];
  // One change can be dispatched twice, because it reads the members anew each time. The second
  // time 'ada' is already among them, and nothing is left to add.
  const joined = applyUsersJoined({ chatId: 'group', users: [{ id: 'ada' } as TeamchatUser] });
  const left = applyUsersLeft({ chatId: 'group', userIds: ['ada'] });
  for (const event of [joined, joined]) dispatch(event);
  expect(getCount()).toEqual([2, 2]);
  for (const event of [left, left]) dispatch(event);
  expect(getCount()).toEqual([1, 1]);

  // Shows that the thread is there before the deletion, so the empty list afterwards proves that
  // it was removed.
  expect(getThreadsMessages(getState())).toHaveLength(1);
  dispatch(applyGroupDeletion({ chatId: 'group' }));
  expect([getGroup(getState(), 'group'), getThreadsMessages(getState())]).toEqual([null, []]);
});
