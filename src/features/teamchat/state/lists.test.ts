/*
 * Tests how the stored lists of groups, direct chats and threads follow requests, live events and
 * failures. The profile and the overview are loaded before each test from a simulated platform,
 * which the tests then steer: requests fail or wait, and colleagues write or delete. The results
 * are read through selectors, often before and after the answer to a request. Some tests dispatch
 * `pending` and `fulfilled` by hand, to fix an order of answers that real requests would not
 * guarantee. Where the demo data lacks what a test needs, most tests throw, so that they do not
 * pass without checking anything.
 */
import { waitFor } from '@testing-library/react';
import '@/core/store/account/account';
import '@/core/store/team/team';
import { forgetAnswers } from '@/core/api/responseCache';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { getUserProfile } from '@/core/store/account/actions';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { store } from '@/core/store/store';
import { refreshUnread } from '@/core/unread/refreshUnread';
import { applyItemDeletion, applyNewItem } from '@/features/realtime/events/teamchat/applyTimeline';
import { applyLive } from '@/features/realtime/liveQueue';
import type { TeamchatThread, TeamchatTimelineItem, V2Chat } from '@/model/teamChat';
import { getVerticalQuickActionsForArchiveChat } from '../actions/getVerticalQuickActionsForArchiveChat';
import { startChat } from '../actions/startChat';
import {
  archiveChat,
  createDirect,
  deleteChat,
  getChat,
  getGroupMembers,
  getOverviewChats,
  getThreads,
  joinGroup,
  readAllThreadMessages,
  removeMembersFromGroup,
  searchForGroups,
  updateGroup,
  updateGroupMembers,
} from './chatActions';
import { updateDirects } from './directs';
import {
  getTeamchatUnreadCount,
  getTotalDirectsUnreadCount,
  getTotalThreadsUnreadCount,
} from './getTeamchatUnreadCount';
import { removeGroupMembers } from './groups';
import { getChatTimeline, readMessage, sendThreadMessage } from './messageActions';
import { getChatMessage } from './selectChats';
import {
  getChat as findChat,
  getDirectsHelpers,
  getDirectsWithMessagesDividedByDate,
  getOverviewDirects,
} from './selectDirects';
import { getGroup, getGroupsHelpers, getOverviewGroups } from './selectGroups';
import { getGroupFromSearch, getGroupsFromSearch } from './selectSearch';
import { getThread, getThreadsMessages, getThreadsMessagesWithUnreadMap } from './selectThreads';
import { addThreadsMessage, deleteThreadsMessage } from './threads';
import type { Place } from './types';

beginAnew();
beforeEach(async () => {
  // Both loads are awaited, so that a test can read the user's own ids and the lists at once,
  // without waiting itself.
  await store.dispatch(getUserProfile());
  await store.dispatch(getOverviewChats());
});

const { dispatch, getState } = store;
/**
 * Unread groups come first, so a test that takes the first entries can get groups of either kind.
 */
const getGroups = () => {
  const { unread, read } = getOverviewGroups(getState());
  return [...unread, ...read];
};
/**
 * Returns the group as it is in the store at this moment. Later changes replace the stored object,
 * so a test can keep the result as `fallback` and compare with it afterwards.
 */
function findGroup(name: string): V2Chat {
  const found = getGroups().find((group) => group.name === name);
  if (!found) throw new Error(`No group "${name}" is loaded`);
  return found;
}
/** How many replies a thread has, in the list of threads and in its chat. */
const getReplyCounts = (chatId: string, threadId: string) => [
  getThread(getState(), threadId)?.replyCounts,
  getChatMessage(getState(), chatId, threadId)?.replies?.total,
];
/**
 * Gives `undefined` for a group that is not in the list, so the checks of members also fail if the
 * whole group has vanished.
 */
const getMemberIds = (id: string) => getGroup(getState(), id)?.members.map((one) => one.id);

test('the overview shows all chats, and the tab counts all unread messages', async () => {
  await refreshUnread(platform.workspaceIds[0]);
  const groups = getOverviewGroups(getState());
  const directs = getOverviewDirects(getState());
  // With empty lists the total below could match without showing that the groups are counted.
  expect(groups.unread.length).toBeGreaterThan(0);
  expect(directs.read.length).toBeGreaterThan(0);
  // The expected total is made of three parts. If two groups have 2 and 3 unread messages, the
  // direct chats 1 and the threads 4, the tab has to show 5 + 1 + 4 = 10.
  const inGroups = groups.unread.reduce((sum, { unreadMessageCount }) => sum + unreadMessageCount, 0);
  const total = inGroups + getTotalDirectsUnreadCount(getState()) + getTotalThreadsUnreadCount(getState());
  expect(getTeamchatUnreadCount(getState())).toBe(total);
  const { id } = findGroup('Lieferplanung');
  // Without a category only direct chats are searched, with an empty one all chats.
  expect([findChat(getState(), id), findChat(getState(), id, 'group')?.id, findChat(getState(), id, '')?.id]).toEqual([
    null,
    id,
    id,
  ]);
});

test('an aborted load shows no error, and a newer one keeps loading', async () => {
  const first = dispatch(getOverviewChats());
  const second = dispatch(getOverviewChats());
  // The abort ends the first load as `rejected` while the second is still under way. If the lists
  // took that for the end of loading, `isLoading` would be false in the next check.
  first.abort();
  // The promise of a dispatched thunk resolves even after an abort, so this needs no `catch`.
  await first;
  expect([getGroupsHelpers(getState()), getDirectsHelpers(getState())]).toMatchObject([
    { isLoading: true, isError: false },
    { isLoading: true, isError: false },
  ]);
  // More than the two requests of this load: the chats load again a second after a deletion, which another test can have
  // caused if the tests run in random order.
  platform.control.fault({ request: 'GET /teamchat/v1/chats', status: 500, times: 9 });
  await second;
  expect(getGroupsHelpers(getState())).toMatchObject({ isLoading: false, isError: true });
  // The failure must not throw away the chats that were stored before the test. Error and content
  // exist side by side.
  expect(getOverviewGroups(getState()).isEmpty).toBe(false);
});

test('what is refused is undone', async () => {
  // The group before any change. It serves as `fallback` for each request and as the expected
  // state after each refusal, so every round of the loop starts from the same group.
  const fallback = findGroup('Lieferplanung');
  const { id } = fallback;
  const own = getSignedInUserIds(getState()).id ?? '';
  const changes = [
    {
      request: 'PUT /teamchat/v1/chats/*',
      change: () =>
        dispatch(updateGroup({ id, fallback, data: { name: 'X', description: null, visibilityStatus: 'CLOSED' } })),
    },
    {
      request: 'DELETE /teamchat/v1/chats/*/members',
      // Here the user leaves the group, which is why the own id is sent together with
      // `isUserRemoved`.
      change: () => dispatch(removeMembersFromGroup({ id, fallback, isUserRemoved: true, data: { userIds: [own] } })),
    },
    { request: 'PUT /teamchat/v1/chats/*/status', change: () => dispatch(archiveChat({ id, fallback })) },
  ];
  for (const { request, change } of changes) {
    platform.control.fault({ request, status: 403 });
    // Not awaited yet, because the test needs both moments: the change has to show before the
    // answer arrives, and it has to be gone after the refusal.
    const done = change();
    expect(getGroup(getState(), id)).not.toEqual(fallback);
    await done;
    expect(getGroup(getState(), id)).toEqual(fallback);
  }
});

test('when one of two requests to change the members fails, the list shows who is really in the group', async () => {
  const group = findGroup('Lieferplanung');
  const [first, second] = group.members.filter(({ id }) => id !== getSignedInUserIds(getState()).id);
  const everybody = findGroup('Alle bei Tannhof').members;
  const newcomer = everybody.find(({ id }) => !group.members.some((one) => one.id === id));
  if (!first || !second || !newcomer) throw new Error('The demo data has too few people');
  // If the group has the user, A and B, and N is the newcomer, this list is the user, B and N. A
  // has to be removed and N added, which takes two requests.
  const members = [...group.members.filter(({ id }) => id !== first.id), newcomer];
  platform.control.fault({ request: 'DELETE /teamchat/v1/chats/*/members', status: 403 });
  // Delays the loading of the members, so that the next check still sees the list as it is between
  // the failure and that load.
  platform.control.fault({ request: 'GET /teamchat/v1/chats/*/members', delay: 50 });

  await dispatch(updateGroupMembers({ id: group.id, members, fallback: group }));
  // Until the members are loaded again, the newcomer is not shown, although adding them was not
  // refused.
  expect(getMemberIds(group.id)).not.toContain(newcomer.id);
  // Only the removal was refused. The platform therefore has the person who should have gone as
  // well as the newcomer, and the list has to end up with both.
  await waitFor(() =>
    expect(getMemberIds(group.id)).toEqual(expect.arrayContaining([first.id, second.id, newcomer.id])),
  );

  const count = platform.startCounting();
  // Only the order differs from `fallback`, so there is nobody to add or remove. The comparison
  // has to be with `fallback`: the stored list has the newcomer by now, and comparing with that
  // would lead to a removal.
  await dispatch(updateGroupMembers({ id: group.id, members: group.members.toReversed(), fallback: group }));
  expect(count()).toBe(0);
});

test('saving the members of a group does not bring back somebody whom a colleague removes at the same time', async () => {
  const group = findGroup('Lieferplanung');
  const own = getSignedInUserIds(getState()).id;
  const [first, second] = group.members.filter(({ id }) => id !== own);
  const members = group.members.filter(({ id }) => id !== first?.id);
  // Not awaited, so that the colleague's removal below reaches the store while the user's own
  // change is still being saved.
  const saved = dispatch(updateGroupMembers({ id: group.id, members, fallback: group }));
  dispatch(removeGroupMembers({ chatId: group.id, userIds: [second?.id ?? ''] }));
  await saved;
  // With the user, A, B and C in the group, the user saves a list without A while the colleague
  // removes B. The user and C have to remain, in this order. Storing the saved list as it was sent
  // would bring B back.
  expect(getMemberIds(group.id)).toEqual(members.flatMap(({ id }) => (id === second?.id ? [] : id)));
});

test('members that load meanwhile do not bring back an old name of their group', async () => {
  const { id } = findGroup('Lieferplanung');
  // Renames the group on the platform only. The store keeps the old name until a load brings the
  // new one.
  const stored = platform.workspace.chats.get(id);
  Object.assign(stored ?? {}, { name: 'Touren' });
  // Two loads that concern the same group overlap. The one for the members must change nothing but
  // the members: if it wrote back the whole group as it knew it, the old name could replace the
  // new one.
  const overview = dispatch(getOverviewChats());
  await dispatch(getGroupMembers({ id }));
  await overview;
  expect(getGroup(getState(), id)?.name).toBe('Touren');
});

test('a found group is joined before it opens, and stays unchanged if that is refused', async () => {
  await dispatch(searchForGroups());
  const found = getGroupsFromSearch(getState()).find(({ isUserInMembers }) => !isUserInMembers);
  if (!found) throw new Error('The demo data has no group to join');
  platform.control.fault({ request: 'POST /teamchat/v1/chats/*/members', status: 403 });
  await expect(startChat(found, false)).rejects.toThrow();
  // After the refusal the group must not be in the user's list, and the search result has to be as
  // before, so that joining can be tried again.
  expect([getGroup(getState(), found.id), getGroupFromSearch(getState(), found.id)]).toEqual([null, found]);

  // The second attempt is expected to succeed, and this time both places change: the group enters
  // the list, and the search result shows the user as a member.
  await startChat(found, false);
  expect(getGroup(getState(), found.id)?.name).toBe(found.name);
  expect(getGroupFromSearch(getState(), found.id)?.isUserInMembers).toBe(true);
  // A member without an id cannot be added, so the thunk has to end as `rejected` instead of
  // reporting success.
  const nobody = await dispatch(joinGroup({ id: found.id, member: {}, fallback: found }));
  expect(nobody.meta.requestStatus).toBe('rejected');
});

test('no group leaves the list when joining it is refused', async () => {
  // This group is in the list before the request, unlike a group from the search. Undoing the join
  // therefore has to restore the group, not remove it.
  const group = findGroup('Lieferplanung');
  platform.control.fault({ request: 'POST /teamchat/v1/chats/*/members', status: 403 });
  await dispatch(joinGroup({ id: group.id, member: { id: 'new', globalId: '' }, fallback: group }));
  expect(getGroup(getState(), group.id)).toEqual(group);
});

test('a group deleted during a lost connection leaves the list, and so does one that is not found', async () => {
  const [first, second] = getGroups();
  if (!first || !second) throw new Error('The demo data has too few groups');
  // The app does not hear of the deletions that follow, so it can learn of them only from the
  // answers to its own requests.
  platform.control.disturb({ seed: 1, lost: 1 });
  for (const { id } of [first, second]) platform.control.colleagueDeletesGroup({ chatId: id });
  // Asking for one chat reveals only that this one is gone. The second group stays until the
  // overview loads without it.
  await dispatch(getChat(first.id));
  expect([getGroup(getState(), first.id), getGroup(getState(), second.id)]).toEqual([null, second]);
  await dispatch(getOverviewChats());
  expect(getGroup(getState(), second.id)).toBeNull();
});

test('an archived chat leaves the overview, but not the list of all direct chats, until somebody writes in it', async () => {
  const [direct] = getOverviewDirects(getState()).read;
  if (!direct?.lastMessage) throw new Error('The demo data has no direct');
  await dispatch(archiveChat({ id: direct.id, fallback: direct }));
  expect(getOverviewDirects(getState()).read.map(({ id }) => id)).not.toContain(direct.id);
  const listed = getDirectsWithMessagesDividedByDate(getState());
  // The list also has entries without an `id` between the chats. `flatMap` drops them, because an
  // empty array adds nothing.
  expect(listed.flatMap((one) => ('id' in one ? one.id : []))).toContain(direct.id);

  const { id: chatId, type, lastMessage } = direct;
  // The colleague answers in a thread, not in the chat itself, and even this has to open the
  // archived chat again.
  const { id } = platform.control.colleagueWrites({ chatId, threadId: lastMessage.id, text: 'Reply' });
  applyLive(applyNewItem({ item: { ...lastMessage, id }, parentId: lastMessage.id, chat: { id: chatId, type } }));
  // The event names only the id and type of the chat, and its new status may show a little later,
  // hence the waiting.
  await waitFor(() => expect(findChat(getState(), chatId)?.status).toBe('OPEN'));
});

test('a message that arrives while the menu of its chat is open is read when the chat is archived', async () => {
  const [direct] = getOverviewDirects(getState()).read;
  if (!direct?.lastMessage) throw new Error('The demo data has no direct');
  const { id: chatId, type, lastMessage } = direct;
  // The action is made before the message arrives and pressed after it. It has to look up the last
  // message when it is pressed; one remembered from here would leave the new message unread.
  const [archive] = getVerticalQuickActionsForArchiveChat(chatId);
  const { id } = platform.control.colleagueWrites({ chatId, text: 'New' });
  dispatch(applyNewItem({ item: { ...lastMessage, id }, chat: { id: chatId, type } }));
  await archive?.onPress?.(async () => {});
  expect(platform.control.received(`PUT /teamchat/v1/messages/${id}/read`)).toHaveLength(1);
});

test('a chat can be archived although its last message has just been deleted', async () => {
  const [direct] = getOverviewDirects(getState()).read;
  if (!direct) throw new Error('The demo data has no direct');
  // Archiving also marks the last message as read. If that message no longer exists, this step
  // fails, but the archiving has to go on.
  platform.control.fault({ request: 'PUT /teamchat/v1/messages/*/read', status: 404 });
  await dispatch(archiveChat({ id: direct.id, fallback: direct }));
  expect(findChat(getState(), direct.id)?.status).toBe('ARCHIVED');
});

test('a chat is archived although the user changes the workspace meanwhile', async () => {
  const [direct] = getOverviewDirects(getState()).read;
  if (!direct) throw new Error('The demo data has no direct');
  // `workspace` is taken before `enter` is called, so the last check looks at the workspace in
  // which the archiving began.
  const { control, workspace, workspaceIds, enter } = platform;
  // Holds back the answer to the first step, marking as read, so that the workspace changes
  // exactly between the two steps of archiving.
  const answer = Promise.withResolvers<void>();
  control.fault({ request: 'PUT /teamchat/v1/messages/*/read', hold: answer.promise });
  const archiving = dispatch(archiveChat({ id: direct.id, fallback: direct }));
  // Entering the other workspace before this request has gone out would test a different moment.
  await waitFor(() => expect(control.received('PUT /teamchat/v1/messages/*/read')).toHaveLength(1));
  enter(workspaceIds[1]);
  answer.resolve();
  await archiving;
  // Looks at the platform, not the store: the second step has to reach the chat of the earlier
  // workspace.
  expect(workspace.chats.get(direct.id)?.archivedBy.size).toBe(1);
});

test('a chat whose last message is an empty record has none', async () => {
  const [direct] = getOverviewDirects(getState()).read;
  if (!direct?.lastMessage) throw new Error('The demo data has no direct');
  const { id, type, lastMessage: item } = direct;
  // An object without fields is truthy, so a mere check for `null` would take it for a message.
  const lastMessage = {} as TeamchatTimelineItem;
  dispatch(updateDirects([{ id, changes: { lastMessage } }]));
  // Without a real last message the chat is not shown in the overview, just like one in which
  // nobody has written.
  expect(getOverviewDirects(getState()).read.map((one) => one.id)).not.toContain(id);
  dispatch(applyNewItem({ item, chat: { id, type } }));
  expect(findChat(getState(), id)?.lastMessage).toMatchObject({ id: item.id });
  // `fallback` has the empty record too. There is no message id to mark as read, and archiving has
  // to succeed all the same.
  await dispatch(archiveChat({ id, fallback: { ...direct, lastMessage } }));
  expect(findChat(getState(), id)?.status).toBe('ARCHIVED');
});

test('a chat that is in no list is loaded with its first message', async () => {
  const [direct] = getOverviewDirects(getState()).read;
  if (!direct?.lastMessage) throw new Error('The demo data has no direct');
  const { id, type, lastMessage: item } = direct;
  // Removes the chat from the store without a request, so the platform still has it.
  dispatch(deleteChat.pending('', { id, fallback: direct }));
  dispatch(deleteChat.fulfilled(undefined, '', { id, fallback: direct }));
  // The event brings the message, but of the chat only its id and type. This is too little for an
  // entry in the list, so the chat itself has to be loaded.
  dispatch(applyNewItem({ item, chat: { id, type } }));
  await waitFor(() => expect(findChat(getState(), id)).toMatchObject({ lastMessage: { id: item.id } }));
});

test('a thread that is not in the list is loaded with its first reply', async () => {
  await dispatch(getThreads());
  const own = getSignedInUserIds(getState()).id;
  const items = [...platform.workspace.chatItems.values()].flat();
  // Looks for a message of the user that starts no thread yet: it is not a reply, and no other
  // item names it as its parent.
  const parent = items.find(
    ({ id, authorId, parentId }) => authorId === own && !parentId && !items.some((one) => one.parentId === id),
  );
  if (!parent) throw new Error('Everything was answered');
  const { id: parentId, chatId } = parent;
  // The reply is written on the platform as well as sent as an event below, because the thread is
  // loaded from there.
  const { id } = platform.control.colleagueWrites({ chatId, threadId: parentId, text: 'First' });
  const item = {
    id,
    chatId,
    createdAt: new Date().toISOString(),
    createdByUser: { id: 'ada' },
  } as TeamchatTimelineItem;
  applyLive(applyNewItem({ item, parentId, isUserParticipant: true, chat: { id: chatId, type: 'GROUP' } }));
  // The thread has the newest reply, so it has to be at the top of the list.
  await waitFor(() => expect(getThreadsMessages(getState())[0]?.parentMessage.id).toBe(parentId));
});

test('a late answer to creating a direct chat does not take away its first message', () => {
  const [direct] = getOverviewDirects(getState()).read;
  if (!direct) throw new Error('The demo data has no direct');
  const { id } = direct;
  // The ids 'creation' and 'load' tie each `pending` to its `fulfilled`. The creation begins first
  // but is answered last.
  dispatch(createDirect.pending('creation', { userId: 'ada' }));
  dispatch(getChat.pending('load', id));
  dispatch(getChat.fulfilled(direct, 'load', id));
  // This answer describes the chat as it was when it was created, still empty. Its `null` must not
  // replace the message that the later load has brought.
  dispatch(createDirect.fulfilled({ ...direct, lastMessage: null }, 'creation', { userId: 'ada' }));
  expect(findChat(getState(), id)?.lastMessage?.id).toBe(direct.lastMessage?.id);
});

test('a direct chat is created only once', async () => {
  const own = getSignedInUserIds(getState()).id;
  const { unread, read } = getOverviewDirects(getState());
  // The people with whom the user already has a direct chat. Somebody else is needed, or the first
  // call would have nothing to create.
  const known = new Set([...unread, ...read].map(({ participant }) => participant?.id));
  const stranger = findGroup('Alle bei Tannhof').members.find(({ id }) => id !== own && !known.has(id));
  if (!stranger) throw new Error('Everybody has a direct');
  const count = platform.startCounting();
  await startChat({ id: stranger.id }, false);
  // Again only the person's id is given, so the chat that the first call created has to be found
  // by its participant.
  await startChat({ id: stranger.id }, false);
  expect(count('POST /teamchat/v1/chats')).toBe(1);
});

test('a thread keeps its replies if one was deleted before the list loaded and the event comes after it', async () => {
  await dispatch(getThreads());
  const threads = getThreadsMessages(getState());
  // Only where every reply is shown can the count be checked against the replies themselves, for
  // example two replies and a count of 2.
  const thread = threads.find(({ lastMessages, replyCounts }) => lastMessages?.length === replyCounts);
  if (!thread) throw new Error('No thread shows all its replies');
  const { id: parentId, chatId } = thread.parentMessage;
  // The loaded count already lacks the deleted reply. With two replies shown and a count of 2,
  // subtracting once more would give 1, although both are still there.
  dispatch(deleteThreadsMessage({ update: { parentId, itemId: 'gone', chatId }, lastMessages: thread.lastMessages }));
  expect(getThreadsMessages(getState())).toEqual(threads);
});

test('a doubled deletion of a reply counts once, and the platform corrects one that the loaded numbers lacked', async () => {
  const { control } = platform;
  const { id: chatId } = findGroup('Lieferplanung');
  const by = 'jana.petersen@tannhof.example';
  const { id: threadId } = control.colleagueWrites({ chatId, by, text: 'Who can help?' });
  // Six replies are written and one is deleted before loading, so both counts start at 5.
  const [first, second] = Array.from({ length: 6 }, () =>
    control.colleagueWrites({ chatId, threadId, by, text: 'I can' }),
  ) as [{ id: string }, { id: string }];
  const getCounts = () => getReplyCounts(chatId, threadId);
  control.colleagueDeletes({ chatId, messageId: first.id });
  forgetAnswers();
  await dispatch(getThreads());
  await dispatch(getChatTimeline({ id: chatId }));
  expect(getCounts()).toEqual([5, 5]);

  // The platform still has this reply, and is slow: until it has answered, only the events count.
  control.fault({ request: 'GET /teamchat/*', delay: 100, times: 20 });
  const deletion = { chatId, parentId: threadId, itemId: second.id };
  // The same event comes twice. The first takes both counts from 5 to 4, and the second must not
  // take them to 3.
  for (let times = 0; times < 2; times++) applyLive(applyItemDeletion(deletion));
  expect(getCounts()).toEqual([4, 4]);
  // The reply was never deleted on the platform, so the 5 can only come from loading the numbers
  // again after the event.
  await waitFor(() => expect(getCounts()).toEqual([5, 5]));
});

test('a reply that is deleted before the answer to sending it arrives does not count', async () => {
  const { id: chatId } = findGroup('Lieferplanung');
  const by = 'jana.petersen@tannhof.example';
  const { id: threadId } = platform.control.colleagueWrites({ chatId, by, text: 'Who can help?' });
  // This one reply stays throughout the test, so the count is 1 at the beginning and has to be 1
  // at the end.
  platform.control.colleagueWrites({ chatId, threadId, text: 'I can' });
  const load = async () => {
    forgetAnswers();
    await dispatch(getThreads());
    await dispatch(getChatTimeline({ id: chatId }));
  };
  await load();

  const [other] = getThread(getState(), threadId)?.lastMessages ?? [];
  // Dated one second ahead, so that it is newer than the reply already loaded and counts as a new
  // one.
  const item = { ...other, id: 'own', createdAt: new Date(Date.now() + 1000).toISOString() } as TeamchatTimelineItem;
  const argument = { chatId, threadId, text: 'Me too' };
  dispatch(sendThreadMessage.pending('sending', argument));
  // The event overtakes the answer to sending. It counts the own reply at once, which makes 2.
  applyLive(applyNewItem({ item, parentId: threadId, chat: { id: chatId, type: 'GROUP' } }));
  expect(getReplyCounts(chatId, threadId)).toEqual([2, 2]);
  applyLive(applyItemDeletion({ chatId, parentId: threadId, itemId: item.id }));
  // After this load nothing in the lists hints at the own reply any more, so its deletion has to
  // be remembered apart from them.
  await load();
  // The late answer brings the deleted reply once again. Counting it would raise both numbers to
  // 2.
  dispatch(sendThreadMessage.fulfilled(item, 'sending', argument));
  expect(getReplyCounts(chatId, threadId)).toEqual([1, 1]);
});

test.each([
  ['chat', true],
  ['list of threads', false],
])('a thread that loses its only known reply comes back to the %s if it has another one', async (_, isInChat) => {
  const { control } = platform;
  const { id: chatId } = findGroup('Lieferplanung');
  const by = 'jana.petersen@tannhof.example';
  const { id: threadId } = control.colleagueWrites({ chatId, by, text: 'Who can help?' });
  const { id: itemId } = control.colleagueWrites({ chatId, threadId, by, text: 'I can' });
  // A chat shows a deleted message only as long as it has replies.
  if (isInChat) control.colleagueDeletes({ chatId, messageId: threadId });
  forgetAnswers();
  // Loads only the place under test, so each case shows that this place recovers by itself.
  await (isInChat ? dispatch(getChatTimeline({ id: chatId })) : dispatch(getThreads()));
  const getCount = () =>
    isInChat
      ? getChatMessage(getState(), chatId, threadId)?.replies?.total
      : getThread(getState(), threadId)?.replyCounts;
  expect(getCount()).toBe(1);

  // The app has not heard of this reply.
  control.colleagueWrites({ chatId, threadId, by, text: 'Me too' });
  control.colleagueDeletes({ chatId, messageId: itemId });
  forgetAnswers();
  // The app knows of one reply and loses it, so the count falls from 1 to 0 and the thread
  // disappears at once. Only asking the platform shows that another reply exists.
  applyLive(applyItemDeletion({ chatId, parentId: threadId, itemId }));
  expect(getCount()).toBeUndefined();
  await waitFor(() => expect(getCount()).toBe(1));
});

test('a change of an old reply does not count as a new one while the list shows fewer replies than usual', async () => {
  await dispatch(getThreads());
  const [{ parentMessage, lastMessages: [old] = [], replyCounts = 0 }] = getThreadsMessages(getState()) as [
    TeamchatThread,
  ];
  if (!old) throw new Error('The thread has no replies');
  const { id: parentId, chatId } = parentMessage;
  // Copies of the old reply that are some seconds newer, so 'a', 'b' and 'c' have a fixed order
  // after it.
  const toItem = (id: string, seconds: number) => ({
    ...old,
    id,
    createdAt: new Date(Date.parse(old.createdAt) + seconds * 1000).toISOString(),
  });
  for (const [index, id] of ['a', 'b', 'c'].entries())
    dispatch(addThreadsMessage({ parentId, item: toItem(id, index + 1) }));
  dispatch(deleteThreadsMessage({ update: { parentId, itemId: 'c', chatId } }));
  // This reply has been counted before, even if newer ones have pushed it out of those shown, and
  // deleting 'c' has left room among them. With N replies at first, the count is N + 3 - 1 = N +
  // 2, and the change must not make it N + 3.
  dispatch(addThreadsMessage({ parentId, item: { ...old, text: 'Changed' } }));
  expect(getThread(getState(), parentId)?.replyCounts).toBe(replyCounts + 2);
});

test('a thread that comes without a reply count leaves the list only with its last reply', async () => {
  await dispatch(getThreads());
  const thread = getThreadsMessages(getState()).find(({ lastMessages = [] }) => lastMessages.length > 1);
  if (!thread?.lastMessages) throw new Error('No thread has several replies');
  const { id: parentId, chatId } = thread.parentMessage;
  const lastMessages = thread.lastMessages.slice(0, 2);
  const items = [{ ...thread, lastMessages, replyCounts: undefined }];
  // The answer is dispatched by hand, to bring a thread with two replies and no `replyCounts`.
  dispatch(getThreads.fulfilled({ items, page: { current: 0, next: null, previous: null } }, '', undefined));
  const item = { ...lastMessages[0], id: 'new', createdAt: new Date().toISOString() } as TeamchatTimelineItem;
  dispatch(addThreadsMessage({ parentId, item }));
  // The new reply makes three. The thread has to be there before each deletion, so it survives the
  // first two and goes with the third.
  for (const { id: itemId } of [item, ...lastMessages]) {
    expect(getThread(getState(), parentId)).toBeTruthy();
    dispatch(deleteThreadsMessage({ update: { parentId, itemId, chatId } }));
  }
  expect(getThread(getState(), parentId)).toBeFalsy();
});

test('each reply counts once, and threads are marked as read all together or not at all', async () => {
  await dispatch(getThreads());
  const find = (id: string) => getThreadsMessages(getState()).find(({ parentMessage }) => parentMessage.id === id);
  // Takes the last thread, so that finding it at the top after the new reply shows that it has
  // moved.
  const thread = getThreadsMessages(getState()).at(-1) as TeamchatThread;
  const { id: parentId, chatId } = thread.parentMessage;
  const { lastMessages: [reply] = [], replyCounts = 0 } = thread;
  if (!reply) throw new Error('The thread has no replies');

  const item = { ...reply, id: 'new', createdAt: new Date(Date.now() + 1000).toISOString(), isUnread: true };
  // The same id comes twice, the second time with another text. The count has to rise by one only,
  // and the text has to be the later one.
  for (const event of [item, { ...item, text: 'Changed' }]) dispatch(addThreadsMessage({ parentId, item: event }));
  expect(find(parentId)?.replyCounts).toBe(replyCounts + 1);
  expect(find(parentId)?.lastMessages?.filter(({ id }) => id === 'new')).toMatchObject([{ text: 'Changed' }]);
  expect(getThreadsMessages(getState())[0]?.parentMessage.id).toBe(parentId);
  dispatch(deleteThreadsMessage({ update: { parentId, itemId: 'new', chatId }, lastMessages: [] }));
  expect(find(parentId)?.replyCounts).toBe(replyCounts);
  expect(find(parentId)?.lastMessages?.map(({ id }) => id)).not.toContain('new');

  await refreshUnread(platform.workspaceIds[0]);
  const unread = getTotalThreadsUnreadCount(getState());
  expect(unread).toBeGreaterThan(0);
  platform.control.fault({ request: 'PUT /teamchat/v1/threads/read', status: 403 });
  // Not awaited, because the number has to be 0 before the answer and back at its old value after
  // the refusal.
  const refused = dispatch(readAllThreadMessages());
  expect(getTotalThreadsUnreadCount(getState())).toBe(0);
  await refused;
  expect(getTotalThreadsUnreadCount(getState())).toBe(unread);
  await dispatch(readAllThreadMessages());
  // Asks the platform once more, so that the 0 is not just what the app assumed when it sent the
  // request.
  await refreshUnread(platform.workspaceIds[0]);
  expect(getTotalThreadsUnreadCount(getState())).toBe(0);
});

test.each([
  { what: 'its thread', read: (place: { id: string } & Place) => dispatch(readMessage(place)) },
  { what: 'all threads', read: () => dispatch(readAllThreadMessages()) },
])(
  'after reading $what no reply is "new" in the list, even if a load that began earlier brings it',
  async ({ read }) => {
    // Keeps the answer in which the reply is still unread, to deliver it again later.
    const answer = await dispatch(getThreads()).unwrap();
    const getNew = () => getThreadsMessagesWithUnreadMap(getState()).unread;
    const [[threadId, id]] = Object.entries(getNew()) as [[string, string]];
    const { chatId = '' } = getThread(getState(), threadId)?.parentMessage ?? {};
    // This load begins before the reading and ends after it, so its answer is out of date when it
    // arrives.
    dispatch(getThreads.pending('load', undefined));
    await read({ id, chatId, threadId });
    expect(getNew()).not.toHaveProperty(threadId);
    // The old answer still calls the reply unread. Storing it as it is would show a reply as new
    // that the user has read.
    dispatch(getThreads.fulfilled(answer, 'load', undefined));
    expect(getNew()).not.toHaveProperty(threadId);
  },
);
