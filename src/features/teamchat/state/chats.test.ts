/*
 * Drives the chat slices, their requests and their selectors through the store against a simulated
 * platform, and checks that they agree in the end whatever the order of events. Each test works on
 * the longest chat and provokes one awkward sequence: a refused change, an answer that comes after
 * newer changes, a repeated live event, or a deletion that was missed. Faults and delays come from
 * `platform.control`. Where the exact order matters, `pending` and `fulfilled` actions are
 * dispatched by hand. The tests share one store and one chat, so they compare with a snapshot or
 * with ids of their own instead of fixed contents.
 */
import { waitFor } from '@testing-library/react';
import '@/core/store/account/account';
import { forgetAnswers } from '@/core/api/responseCache';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { store } from '@/core/store/store';
import type { TeamchatTimelineItem, ThreadReplies, TimelineEvent } from '@/model/teamChat';
import { loadTimelineTo } from '../actions/loadTimelineTo';
import { toFiles } from '../logic/toFiles';
import { addAttachments } from './attachments';
import { getThreads } from './chatActions';
import { addNewMessage, deleteChatMessage, updateReaction, updateReplies } from './chats';
import {
  addReaction,
  deleteMessage,
  deleteThreadMessage,
  editTeamchatMessage,
  getChatTimeline,
  getThreadTimeline,
  removeReaction,
  sendTeamchatMessage,
  sendThreadMessage,
  shareConversation,
} from './messageActions';
import { getChatAttachments } from './selectAttachments';
import {
  getChatHelpers,
  getChatMessage,
  getChatMessages,
  getChatMessagesWithDateDividers,
  getChatPage,
} from './selectChats';
import { getThreadMessages } from './selectThread';

beginAnew();

const { dispatch } = store;
/**
 * An author with another id than `getMe`, so that a reply by this person adds a second participant
 * to a thread.
 */
const colleague = { id: 'colleague', globalId: '', firstName: 'Mia', lastName: 'Kern', isDeleted: false };
/**
 * Takes the first member of the workspace as the signed-in user. The test of the reply counts
 * relies on it: own replies must appear under this id.
 */
const getMe = () => [...platform.workspace.members.values()][0] ?? { id: '' };
/** The id of the chat with the most messages. */
function getChatId() {
  // Spreading the map gives a new array of `[id, items]` pairs, so sorting leaves the workspace as
  // it is. A long chat is needed because some tests load 45 or more messages.
  const [longest] = [...platform.workspace.chatItems].sort(([, a], [, b]) => b.length - a.length);
  return longest?.[0] ?? '';
}
const getAll = (id: string) => getChatMessages(store.getState(), id);
const getItem = (chatId: string, id: string) => getChatMessage(store.getState(), chatId, id);
/**
 * `keepPage` makes this a refresh: it updates the rows but leaves the position for loading older
 * pages where it was.
 */
const reload = (id: string, size = 30) => dispatch(getChatTimeline({ id, size, keepPage: true }));

/**
 * `unwrap` rejects when sending fails, so a test stops here and not at a later, less clear
 * expectation. Otherwise it gives the message with the platform's id.
 */
const write = (chatId: string, text: string) => dispatch(sendTeamchatMessage({ chatId, text })).unwrap();
const answer = (chatId: string, threadId: string, text: string) =>
  dispatch(sendThreadMessage({ chatId, threadId, text })).unwrap();

test('a late answer to sending neither undoes an edit nor brings a deleted message back', async () => {
  const chatId = getChatId();
  await reload(chatId);
  // With `after`, the platform stores both messages first and only the answers are late. That
  // leaves time to change the messages while `sending` is still open.
  platform.control.fault({ request: 'POST /teamchat/v1/messages', delay: 300, times: 2, after: true });
  const sending = [write(chatId, 'Helo'), write(chatId, 'Wrong chat')];
  const getSent = () => platform.workspace.chatItems.get(chatId)?.slice(-2) ?? [];
  // The ids are known only once the platform has both messages. The texts are sorted because the
  // two requests may be handled in either order.
  await waitFor(() =>
    expect(
      getSent()
        .map(({ text }) => text)
        .sort(),
    ).toEqual(['Helo', 'Wrong chat']),
  );
  for (const { id, text } of getSent()) {
    // Plays the live event that overtakes the answer. An existing row lends the fields that do not
    // matter here; id, text and chat are those of the sent message.
    dispatch(addNewMessage({ item: { ...getAll(chatId)[0], id, text, chatId } } as TimelineEvent));
    if (text === 'Helo') await dispatch(editTeamchatMessage({ chatId, id, text: 'Hello' }));
    else await dispatch(deleteMessage({ id: chatId, ids: [id] }));
  }
  // Only now are the answers awaited, and they carry the text as it was first sent. `Promise.all`
  // keeps the order of `sending`, so the first result is the edited message whichever answer came
  // first.
  const [edited, deleted] = await Promise.all(sending);
  expect(getItem(chatId, edited?.id ?? '')?.text).toBe('Hello');
  expect(getItem(chatId, deleted?.id ?? '')).toBeUndefined();
});

test('changes show at once, are undone when refused, and get the values that the platform answers', async () => {
  const chatId = getChatId();
  await reload(chatId);
  const [conversationId = ''] = platform.workspace.conversations.keys();
  const shared = await dispatch(shareConversation({ chatId, conversationId, message: 'Look' })).unwrap();
  const first = await write(chatId, 'first');
  const parent = await write(chatId, 'parent');
  // The reply matters for the last change: a first message that still has replies is not removed
  // but becomes a `DELETED_THREAD_PARENT`.
  await answer(chatId, parent.id, 'reply');
  const reaction = { id: chatId, messageId: first.id, emojiUnicode: '👍', member: getMe() };

  // The order counts. The reaction can be removed only after it was added, and the deletion comes
  // last because the other changes need `first`.
  const changes = [
    () => dispatch(editTeamchatMessage({ chatId, id: first.id, text: 'changed' })),
    () => dispatch(addReaction(reaction)),
    () => dispatch(removeReaction(reaction)),
    () => dispatch(deleteMessage({ id: chatId, ids: [shared.id, first.id, parent.id] })),
  ];
  // Each change runs twice: first refused, to see it appear and vanish again, then accepted, to
  // compare it with the platform.
  for (const change of changes) {
    const before = getAll(chatId);
    platform.control.fault({ request: '* /teamchat/v1/messages*', status: 409 });
    // Not awaited yet: the next line expects the change to show before any answer has come.
    const refused = change();
    expect(getAll(chatId)).not.toEqual(before);
    await refused;
    expect(getAll(chatId)).toEqual(before);

    platform.control.clearFaults();
    await change();
    // Reduces a row to what the app must predict correctly by itself. Other fields may differ
    // until the platform's version arrives.
    const toComparable = ({ id, type, reactions, createdByUser }: TeamchatTimelineItem) => ({
      id,
      type,
      author: createdByUser?.id,
      reactions: reactions.map(({ emojiUnicode, user }) => [emojiUnicode, user.id]),
    });
    const shown = getAll(chatId).map(toComparable);
    // The first round shows 30 loaded rows and the 3 created here. Loading 40 covers these 33, and
    // the `slice` below cuts off the older rows that come in addition.
    await reload(chatId, 40);
    expect(getAll(chatId).slice(0, shown.length).map(toComparable)).toEqual(shown);
  }
  expect(getItem(chatId, parent.id)?.type).toBe('DELETED_THREAD_PARENT');
});

test('deleting the last reply also removes a deleted first message, but not an existing one', async () => {
  const chatId = getChatId();
  await reload(chatId);
  for (const isParentDeleted of [false, true]) {
    const parent = await write(chatId, 'parent');
    // Loads the thread too, because its replies are kept apart from the chat's messages and are
    // checked below.
    await dispatch(getThreadTimeline({ id: parent.id }));
    const reply = await answer(chatId, parent.id, 'reply');
    if (isParentDeleted) await dispatch(deleteMessage({ id: chatId, ids: [parent.id] }));
    // Taken after the reply and the possible deletion of the parent, so it holds the reply count,
    // and in the second round the placeholder, that a refused deletion must restore.
    const fallback = getItem(chatId, parent.id);
    // For a reply, `id` is the thread and `chatId` names the chat. For a message of the chat
    // itself, `id` is the chat.
    const remove = () => dispatch(deleteMessage({ id: parent.id, ids: [reply.id], chatId }));

    // The fault is meant for one request: the same `remove` is expected to succeed the second
    // time.
    platform.control.fault({ request: 'DELETE /teamchat/v1/messages', status: 409 });
    await remove();
    expect(getItem(chatId, parent.id)).toEqual(fallback);
    expect(getThreadMessages(store.getState(), parent.id)).toMatchObject([{ id: reply.id, type: 'MESSAGE' }]);

    await remove();
    expect(getThreadMessages(store.getState(), parent.id)).toEqual([]);
    // With the last reply gone the count falls to 0. A placeholder has no more purpose then and
    // disappears, while an existing message just loses its `replies`.
    if (isParentDeleted) expect(getItem(chatId, parent.id)).toBeUndefined();
    else expect(getItem(chatId, parent.id)).toMatchObject({ type: 'MESSAGE', replies: null });
  }
});

test('each reply counts once, in any order of answers and events', async () => {
  const chatId = getChatId();
  await reload(chatId);
  const parent = await write(chatId, 'parent');
  const getCounts = () => getItem(chatId, parent.id)?.replies;
  const chat = { id: chatId, type: 'GROUP' } as const;
  const tell = (item: TeamchatTimelineItem) => dispatch(updateReplies({ item, parentId: parent.id, chat }));

  // An empty record also means that there are no replies.
  dispatch(addNewMessage({ item: { ...parent, replies: {} as ThreadReplies }, chat }));
  const own = await answer(chatId, parent.id, 'told after the answer');
  expect(getCounts()).toMatchObject({ total: 1 });
  // The live event of the same reply. Its id is already among the counted ones, so the total stays
  // 1.
  tell(own);
  expect(getCounts()).toMatchObject({ total: 1 });

  const toOthers = (id: string, delay: number): TeamchatTimelineItem => ({
    ...own,
    id,
    createdAt: new Date(Date.parse(own.createdAt) + delay).toISOString(),
    createdByUser: colleague,
  });
  // One and two milliseconds after the own reply, so that the order of their times is certain.
  const [early, late] = [toOthers('early', 1), toOthers('late', 2)];
  // `late` raises the total to 2, `early` to 3, and the second `late` is ignored. `early` counts
  // although a newer reply is known, because times are compared with `since`, the platform's last
  // count, and not with the newest reply counted here.
  for (const item of [late, early, late]) tell(item);
  expect(getCounts()).toMatchObject({ total: 3, participants: [{ id: getMe().id }, { id: 'colleague' }] });

  const argument = { chatId, threadId: parent.id, text: 'told before the answer' };
  // Now the other way round: the event comes first and the answer second. Only one of them may
  // raise the total from 3 to 4.
  tell({ ...own, id: 'mine', createdAt: late.createdAt });
  dispatch(sendThreadMessage.fulfilled({ ...own, id: 'mine', createdAt: late.createdAt }, '', argument));
  expect(getCounts()).toMatchObject({ total: 4 });

  // The user's own deletion takes `mine` out at once. Of the three events after it, only the first
  // `early` still counts: 4 - 1 - 1 = 2.
  const remove = { id: parent.id, ids: ['mine'], chatId };
  dispatch(deleteMessage.pending('', remove));
  dispatch(deleteMessage.fulfilled(undefined, '', remove));
  for (const itemId of ['mine', 'early', 'early'])
    dispatch(deleteThreadMessage({ chatId, parentId: parent.id, itemId }));
  expect(getCounts()).toMatchObject({ total: 2 });

  // The platform's answer counts only one reply. Its number is right, and a late event must not change it.
  await reload(chatId, 31);
  // This reply is not newer than the latest one in the platform's count, so it is taken as
  // included.
  tell(own);
  expect(getCounts()).toMatchObject({ total: 1 });
});

test('a late answer does not undo newer changes', async () => {
  const chatId = getChatId();
  await reload(chatId);
  // The elements are awaited one after another, so the three messages are created in this order
  // and `parent` is the newest.
  const [edited, deleted, parent] = [await write(chatId, 'a'), await write(chatId, 'b'), await write(chatId, 'c')];
  // The list before all changes below. It serves as the outdated answer of the load.
  const stale = getAll(chatId);
  const load = getChatTimeline.pending('load', { id: chatId, keepPage: true });
  // Started before the load and never answered, so the edit is still open when the outdated list
  // arrives. The other changes happen while the load is running.
  dispatch(editTeamchatMessage.pending('edit', { chatId, id: edited.id, text: 'changed' }));
  dispatch(load);
  dispatch(deleteChatMessage({ chatId, itemId: deleted.id }));
  const event = { chatId, timelineItemId: parent.id, emojiUnicode: '🎉', user: colleague };
  // The same event twice must leave one reaction, as checked at the end.
  for (let times = 0; times < 2; times++) dispatch(updateReaction({ ...event, operation: 'ADDED' }));
  const live = { ...parent, id: 'live', createdAt: new Date(Date.parse(parent.createdAt) + 1).toISOString() };
  dispatch(addNewMessage({ item: live, chat: { id: chatId, type: 'GROUP' } }));

  const expected = getAll(chatId);
  // One message was deleted and one arrived, so the length is the same as before.
  expect(expected).toHaveLength(stale.length);
  const page = { current: 0, next: 1, previous: 0 };
  // The id `load` ties this answer to the `pending` action above. That is how the state can tell
  // which changes are newer than the request.
  dispatch(getChatTimeline.fulfilled({ items: stale, page }, 'load', { id: chatId, keepPage: true }));
  expect(getAll(chatId)).toEqual(expected);
  expect(getItem(chatId, edited.id)?.text).toBe('changed');
  expect(getItem(chatId, parent.id)?.reactions).toHaveLength(1);
});

test('a refresh keeps the page position and removes messages deleted during a lost connection', async () => {
  const chatId = getChatId();
  await reload(chatId, 15);
  // Pages count from 0, so loading up to page 2 gives 3 pages of 15, the 45 messages expected
  // below.
  await loadTimelineTo(chatId, 2);
  const before = getAll(chatId);
  const cursor = getChatPage(store.getState(), chatId);
  expect(before).toHaveLength(45);

  const [newest, ...others] = before as [TeamchatTimelineItem, ...TeamchatTimelineItem[]];
  const items = platform.workspace.chatItems.get(chatId) ?? [];
  // Deletes the newest message on the platform without telling the app, as if the event had been
  // lost.
  platform.workspace.chatItems.set(
    chatId,
    items.filter(({ id }) => id !== newest.id),
  );
  // A message that arrived live and is missing in the next load: it was deleted meanwhile.
  const live = { ...newest, id: 'live', createdAt: new Date().toISOString() };
  dispatch(addNewMessage({ item: live, chat: { id: chatId, type: 'GROUP' } }));
  forgetAnswers();
  await reload(chatId, 45);
  // Of the 45 messages before, 44 remain: neither the deleted one nor `live` may survive. The load
  // of 45 fills the last place with an older message.
  expect(getAll(chatId).slice(0, 44)).toEqual(others);
  // The same object, so that the row does not render again.
  expect(getAll(chatId)[0]).toBe(others[0]);
  expect(getChatPage(store.getState(), chatId)).toEqual(cursor);

  platform.control.fault({ request: 'GET /teamchat/v2/chats/*', status: 500 });
  // A failed refresh must only set the error. The 45 rows stay readable.
  await reload(chatId, 46);
  expect(getChatHelpers(store.getState(), chatId)).toMatchObject({ isLoading: false, isError: true });
  expect(getAll(chatId)).toHaveLength(45);
});

test('a message that a load lacks is removed, also when its last change got no answer', async () => {
  const chatId = getChatId();
  await reload(chatId);
  const { id } = await write(chatId, 'a');
  platform.control.fault({ request: 'PUT /teamchat/v1/messages/*', status: 500 });
  platform.control.fault({ request: 'GET /teamchat/v2/chats/*', status: 500 });
  await dispatch(editTeamchatMessage({ chatId, id, text: 'changed' }));
  platform.control.disturb({ seed: 1, lost: 1 });
  platform.control.colleagueDeletes({ chatId, messageId: id });
  // The edit never got a clear result, but it must not protect the row for good: a load that lacks
  // the message decides.
  await reload(chatId, 31);
  expect(getItem(chatId, id)).toBeUndefined();
});

test('the file of a message comes back with it if a deletion without an answer has not deleted it', async () => {
  const chatId = getChatId();
  await reload(chatId);
  const fileIds = [...platform.workspace.files.keys()].slice(0, 1);
  const message = await dispatch(sendTeamchatMessage({ chatId, text: '', fileIds })).unwrap();
  // Attachments have their own list, so the file is added there separately from the message.
  dispatch(addAttachments({ chatId, attachments: toFiles(message) }));
  const getFileIds = () => getChatAttachments(store.getState(), chatId).map(({ id }) => id);
  expect(getFileIds()).toEqual(fileIds);

  platform.control.fault({ request: 'DELETE /teamchat/v1/messages', status: 503 });
  // The failure does not tell whether the platform has deleted the message. The file is hidden at
  // first and returns when it turns out that the message still exists.
  await dispatch(deleteMessage({ id: chatId, ids: [message.id], fileIds }));
  expect(getFileIds()).toEqual([]);
  await waitFor(() => expect(getFileIds()).toEqual(expect.arrayContaining(fileIds)), { timeout: 5000 });
});

test('an old message from the list of threads shows only when all newer ones are loaded', async () => {
  const chatId = getChatId();
  const items = platform.workspace.chatItems.get(chatId) ?? [];
  // The newest message with replies that has at least 60 items after it: too old for a load of 15,
  // but within reach of one of 100.
  const old = items.findLast(({ id }, index) => index < items.length - 60 && items.some((one) => one.parentId === id));
  const getRows = () => getChatMessagesWithDateDividers(store.getState(), chatId).messages.map(({ id }) => id);
  await dispatch(getThreads({ size: 100 }));
  // The list of threads stores the message in the chat, but no page is loaded yet, so there is
  // nothing to show.
  expect([!!getItem(chatId, old?.id ?? ''), getRows()]).toEqual([true, []]);

  await reload(chatId, 15);
  // There is a gap between the 15 newest messages and the old one. Showing it would hide that
  // messages are missing in between.
  expect(getRows()).not.toContain(old?.id);
  await reload(chatId, 100);
  expect(getRows()).toContain(old?.id);
});
