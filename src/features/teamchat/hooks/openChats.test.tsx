/*
 * Tests how team chats and threads are opened, closed, edited and marked as read, with the real
 * store and a simulated platform. A test picks a thread from the demo data, changes the platform's
 * records or sets faults, and then opens a route whose component does little more than call the
 * hook in question. Several of these components take their parameters from module variables, so a
 * test has to assign those before it opens the route. The outcome is read from the store, the open
 * routes, the requests that the platform received, or the value that a hook returned last.
 */
import { act, waitFor } from '@testing-library/react';
import '@/app/slices';
import { ErrorMsg } from '@/core/api/ErrorMsg';
import { forgetAnswers } from '@/core/api/responseCache';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { sleep } from '@/core/helpers/sleep';
import { goBack } from '@/core/navigation/navigationService';
import { getUserProfile } from '@/core/store/account/actions';
import { reset } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import { getUnreadChats } from '@/core/unread/selectors';
import { hearItem } from '@/core/unread/unread';
import type { QuickActionItem } from '@/design/quickActions/types';
import { getEditPlace } from '@/features/composer/state/composer';
import { write } from '@/features/composer/state/composers';
import { getContent } from '@/features/composer/state/selectors';
import { EMPTY_PAGE } from '@/model/page';
import type { TeamchatTimelineItem } from '@/model/teamChat';
import { answerAlert } from '../../../../test/answerAlert';
import { renderRoutes } from '../../../../test/renderRoutes';
import { beginEdit, editMessage, leaveEdit } from '../actions/editMessage';
import { getV2TeamChatMessageActions } from '../actions/messageMenu';
import ThreadScreen from '../screens/ThreadScreen';
import { getChat } from '../state/chatActions';
import { addNewMessage } from '../state/chats';
import { removeGroups } from '../state/groups';
import { deleteMessage, getChatTimeline, getThreadTimeline } from '../state/messageActions';
import { getChatMessage, getChatMessages, getMessageToEdit } from '../state/selectChats';
import { getThreadMessage } from '../state/selectThread';
import type { Place } from '../state/types';
import { useController } from './useController';
import { useCurrentChat } from './useCurrentChat';
import { useReadStatusUpdate } from './useReadStatusUpdate';
import { useThread } from './useThread';
import { useThreadParent } from './useThreadParent';

beginAnew();

const { dispatch, getState } = store;
/** A message with replies, in a chat of the signed-in user. */
function findThread() {
  const { workspace } = platform;
  // The first member of the workspace is taken as the signed-in user, so the order of that map
  // matters.
  const [me] = workspace.members.keys();
  // The first item with a parent id, in whichever chat it is. The parent is then looked up in that
  // same chat, so the reply and the first message belong together.
  const reply = [...workspace.chatItems.values()].flat().find(({ parentId }) => parentId);
  const parent = workspace.chatItems.get(reply?.chatId ?? '')?.find(({ id }) => id === reply?.parentId);
  if (!me || !reply || !parent) throw new Error('The demo data has no thread');
  return { me, reply, parent, chatId: parent.chatId, threadId: parent.id };
}

/**
 * The component reads this when it renders, so a test sets it before it opens the route.
 */
let thread: Parameters<typeof useThreadParent>[0];
function Thread() {
  useThreadParent(thread);
  return null;
}

/** As if the thread were older than those in the list. */
const hideThreads = () =>
  platform.control.fault({ request: 'GET /teamchat/v1/threads', status: 200, body: { items: [], page: EMPTY_PAGE } });

test('the first message of a thread is loaded with the list of threads. If it is deleted, the thread stays open', async () => {
  const { me, parent, chatId, threadId } = findThread();
  // The list has only threads in which the user has written.
  parent.authorId = me;
  // Without `staysOpen` a missing first message closes the screen, so the routes at the end do
  // prove something.
  thread = { chatId, threadId, staysOpen: false };
  const screens = renderRoutes({ Thread });
  await screens.open('Thread');
  await waitFor(() => expect(getChatMessage(getState(), chatId, threadId)?.text).toBe(parent.text));
  // Nobody asked on which page of the chat the message is, so its text came with the list of
  // threads.
  expect(platform.control.received('GET /teamchat/*/find-page')).toEqual([]);

  // A deleted message that has replies stays in the list.
  await act(async () => void dispatch(deleteMessage.pending('', { id: chatId, ids: [threadId] })));
  expect(screens.routes()).toEqual(['Main', 'Thread']);
});

test('the first message of an old thread is loaded with its chat', async () => {
  const { parent, chatId, threadId } = findThread();
  thread = { chatId, threadId, staysOpen: false };
  // Otherwise the list of threads could bring the message, and the way through the pages of the
  // chat would not be tested.
  hideThreads();
  await renderRoutes({ Thread }).open('Thread');
  await waitFor(() => expect(getChatMessage(getState(), chatId, threadId)?.text).toBe(parent.text));
});

test('a thread that does not exist closes, and its typed reply moves to the chat', async () => {
  const { chatId } = findThread();
  thread = { chatId, threadId: 'gone', staysOpen: false };
  // A draft is kept under the id of its chat or thread. Once the thread has closed, the same text
  // is expected under the id of the chat.
  dispatch(write({ id: 'gone', text: 'An unsent reply' }));
  const screens = renderRoutes({ Thread });
  await screens.open('Thread');
  await waitFor(() => expect(screens.routes()).toEqual(['Main']));
  expect(getContent(getState(), chatId).text).toBe('An unsent reply');
});

test('a thread that was opened at a reply stays open without its first message', async () => {
  thread = { chatId: findThread().chatId, threadId: 'gone', staysOpen: true };
  const screens = renderRoutes({ Thread });
  await screens.open('Thread');
  // A status means that the search for the message has been answered. Before that the thread would
  // have no reason to close, and the wait below would prove nothing.
  await waitFor(() => expect(platform.control.received('GET /teamchat/*/find-page')[0]?.status).toBeDefined());
  // Long enough for the thread to close.
  await act(() => sleep(100));
  expect(screens.routes()).toEqual(['Main', 'Thread']);
});

test('the first message of a thread is looked for until the platform answers', async () => {
  const { parent, chatId, threadId } = findThread();
  thread = { chatId, threadId, staysOpen: false };
  // The fault outlasts the first attempts. It is lifted once a search has arrived, and from then
  // on a repeated attempt can find the message.
  platform.control.fault({ request: 'GET /teamchat/*', status: 503, times: 50 });
  await renderRoutes({ Thread }).open('Thread');
  await waitFor(() => expect(platform.control.received('GET /teamchat/*/find-page')).not.toEqual([]));
  platform.control.clearFaults();
  await waitFor(() => expect(getChatMessage(getState(), chatId, threadId)?.text).toBe(parent.text));
});

test('a thread stays open if new messages move its first message to another page while that one is loaded', async () => {
  const { parent, chatId, threadId } = findThread();
  thread = { chatId, threadId, staysOpen: false };
  hideThreads();
  // The platform names page 0 whatever the chat holds, as if that had been right when it was asked
  // and the new messages had come before the page itself was loaded.
  platform.control.fault({ request: 'GET /teamchat/*/find-page', status: 200, body: { page: 0 } });
  const createdAt = new Date().toISOString();
  // Copies of the first message with the ids new-0 to new-14 and the present time. Being newer,
  // they push it back by 15 places.
  const news = Array.from({ length: 15 }, (_, index) => ({ ...parent, id: `new-${index}`, createdAt }));
  platform.workspace.chatItems.get(chatId)?.push(...news);
  const screens = renderRoutes({ Thread });
  await screens.open('Thread');
  await waitFor(() => expect(getChatMessage(getState(), chatId, threadId)?.text).toBe(parent.text));
  expect(screens.routes()).toEqual(['Main', 'Thread']);
});

test('a typed reply stays in its thread when the workspace is changed', async () => {
  const { chatId, threadId } = findThread();
  thread = { chatId, threadId, staysOpen: false };
  await renderRoutes({ Thread }).open('Thread');
  await waitFor(() => expect(getChatMessage(getState(), chatId, threadId)).toBeDefined());
  dispatch(write({ id: threadId, text: 'An unsent reply' }));
  // The reset empties the timeline while the thread is still open, so the hook sees its first
  // message disappear. It must not take that for a deleted thread, or the draft would move to the
  // chat.
  await act(async () => void (await dispatch(reset())));
  expect(getChatMessage(getState(), chatId, threadId)).toBeUndefined();
  expect(getContent(getState(), threadId).text).toBe('An unsent reply');
});

test('in a thread its first message is edited in the chat, a reply in the thread, and any other message nowhere', async () => {
  const { me, reply, parent, chatId, threadId } = findThread();
  // Both become ordinary messages of the user, whatever the demo data says. This comes before the
  // timelines are loaded, so that the store receives the changed author and type.
  for (const item of [reply, parent]) Object.assign(item, { authorId: me, type: 'MESSAGE' });
  await dispatch(getChatTimeline({ id: chatId, size: 100 }));
  const other = getChatMessages(getState(), chatId).find(({ id }) => id !== threadId);
  await dispatch(getThreadTimeline({ id: threadId }));

  // Begins an edit, types the text at the place that belongs to this edit, and saves. The last
  // call is given just the chat and the thread, so it depends on the two steps before it.
  const edit = async (message: Partial<TeamchatTimelineItem> | undefined, text: string) => {
    beginEdit({ chatId, ...message } as TeamchatTimelineItem);
    dispatch(write({ id: getEditPlace(`${message?.id}`), text }));
    await editMessage({ chatId, threadId });
  };
  // The first two belong to the thread and are saved. `other` is in the chat but did not begin
  // this thread, and 'gone' is in neither timeline. Their edits end without a request, which makes
  // two requests for four edits.
  for (const message of [getChatMessage(getState(), chatId, threadId), reply, other, { id: 'gone' }]) {
    await edit(message as Partial<TeamchatTimelineItem>, `New text of ${message?.id}`);
    expect(getMessageToEdit(getState())).toBeNull();
  }
  // The platform's record and the store's copy must both have the new text.
  expect([parent.text, getChatMessage(getState(), chatId, threadId)?.text]).toEqual(
    Array(2).fill(`New text of ${threadId}`),
  );
  expect([reply.text, getThreadMessage(getState(), threadId, reply.id)?.text]).toEqual(
    Array(2).fill(`New text of ${reply.id}`),
  );
  expect(platform.control.received('PUT /teamchat/v1/messages/*')).toHaveLength(2);

  // After a refusal the edit goes on: the message is still the one being edited and the typed text
  // is kept, while the chat shows the text that was saved last.
  platform.control.fault({ request: 'PUT /teamchat/v1/messages/*', status: 409 });
  await edit({ id: threadId }, 'Refused');
  expect(getMessageToEdit(getState())?.id).toBe(threadId);
  expect(getContent(getState(), getEditPlace(threadId)).text).toBe('Refused');
  expect(getChatMessage(getState(), chatId, threadId)?.text).toBe(`New text of ${threadId}`);
});

let place: Place;
/**
 * The result of the latest render, through which the tests type, save and look at the state of the
 * composer.
 */
let composer: ReturnType<typeof useController>;
function Composer() {
  composer = useController(place);
  return null;
}

/** Opens a chat with a draft, and changes the text of a message in it without saving that. */
async function beginChange() {
  const { me, chatId } = findThread();
  await dispatch(getUserProfile());
  const items = platform.workspace.chatItems.get(chatId) ?? [];
  // The last item that neither is a reply nor has replies. A deleted message with replies would
  // stay in the list, and the tests that delete this one need it to disappear.
  const message = items.findLast(({ id, parentId }) => !parentId && !items.some((one) => one.parentId === id));
  if (!message) throw new Error('Everything was answered');
  Object.assign(message, { authorId: me, type: 'MESSAGE' });
  await dispatch(getChatTimeline({ id: chatId, size: 100 }));
  dispatch(write({ id: chatId, text: 'A draft' }));
  place = { chatId };
  const screens = renderRoutes({ Composer, Thread: ThreadScreen });
  await screens.open('Composer');
  // Tests call this once more after the edit has ended, to see whether the changed text was kept
  // with the message.
  const edit = () => act(() => beginEdit(getChatMessage(getState(), chatId, message.id) as TeamchatTimelineItem));
  edit();
  // This changes the text of the edit and not the draft, which stays at the chat's own place and
  // shows again when the edit ends.
  act(() => composer.setMessage('A better text'));
  expect(composer.isEditing).toBe(true);
  return { chatId, items, message, edit, open: screens.open };
}

test('closing a thread also ends an edit that was begun in the chat below it, but keeps the text', async () => {
  const { chatId, edit, open } = await beginChange();
  await open('Thread', { id: chatId, threadId: findThread().threadId });
  // Going back ends the edit although it was begun in the chat and not in the thread. The composer
  // then shows the draft, and the changed text comes back when the same message is edited again.
  await act(async () => goBack());
  expect(composer).toMatchObject({ isEditing: false, message: 'A draft' });
  edit();
  expect(composer.message).toBe('A better text');
});

test('an edited text becomes a new message when a load shows that its message was deleted', async () => {
  const { chatId, items, message } = await beginChange();
  items.splice(items.indexOf(message), 1);
  // The message was removed from the platform's records without a live event. Remembered answers
  // have to go as well, or the load could repeat one that still contains the message.
  forgetAnswers();
  await act(async () => void (await dispatch(getChatTimeline({ id: chatId, size: 100 }))));
  // The text has no message to return to, so it is put before the draft, with a line break between
  // the two.
  expect(composer).toMatchObject({ isEditing: false, message: 'A better text\nA draft' });
});

test('an edited text stays with its message until the platform has deleted that', async () => {
  const { chatId, message, edit } = await beginChange();
  // Without `times` the fault meets a single request, so the second deletion further down
  // succeeds.
  platform.control.fault({ request: 'DELETE /teamchat/v1/messages', status: 409 });
  // Deleting is expected to be the last entry of the menu, so this depends on the order of the
  // actions.
  const deletion = getV2TeamChatMessageActions(chatId, message.id).at(-1) as QuickActionItem;
  const pressDelete = () => act(async () => void deletion.onPress?.(async () => {}));
  await pressDelete();
  await waitFor(() => expect(getChatMessage(getState(), chatId, message.id)).toBeDefined());
  // The edit has ended, but its text was not added to the draft, because the message still exists
  // and can be edited again.
  expect(composer).toMatchObject({ isEditing: false, message: 'A draft' });
  edit();
  expect(composer.message).toBe('A better text');

  // No live event tells of the deletion here.
  await pressDelete();
  await waitFor(() => expect(composer).toMatchObject({ isEditing: false, message: 'A better text\nA draft' }));
});

test('an edit that is refused after its chat was left can be saved once more', async () => {
  const { message } = await beginChange();
  const answer = Promise.withResolvers<void>();
  // The refusal is held back until the promise is resolved, so that the chat can be left while the
  // request is on its way.
  platform.control.fault({ request: 'PUT /teamchat/v1/messages/*', status: 409, hold: answer.promise });
  // Not awaited, because the answer comes only after `resolve` below. Waiting here would never
  // end.
  act(() => void composer.editMessage());
  // As the screen of the chat does when it closes.
  act(leaveEdit);
  answer.resolve();
  // The last button of the alert saves again. The fault has been used up by then, so the platform
  // accepts the text.
  await answerAlert('last');
  await waitFor(() => expect(message.text).toBe('A better text'));
});

/**
 * Calls both hooks for the same thread. If it was deleted, the load of the replies ends in an
 * error with a retry, while the search for the first message closes the screen.
 */
function DeletedThread() {
  useThread(thread.threadId);
  useThreadParent(thread);
  return null;
}

test('the error of a deleted thread, which has closed by itself, does not close the chat below it', async () => {
  const { chatId } = findThread();
  // The replacement shows no alert but records its arguments, so that the test can cancel at a
  // moment of its choice.
  const showWithRetry = jest.spyOn(ErrorMsg, 'showWithRetry').mockImplementation();
  thread = { chatId, threadId: 'gone', staysOpen: false };
  const screens = renderRoutes({ Below: () => null, DeletedThread });
  await screens.open('Below');
  await screens.open('DeletedThread');
  await waitFor(() => expect(showWithRetry).toHaveBeenCalled());
  await waitFor(() => expect(screens.routes()).toEqual(['Main', 'Below']));
  // The fourth argument is what cancelling runs. The thread has closed already, so another step
  // back would close 'Below'.
  act(() => showWithRetry.mock.calls[0]?.[3]?.());
  expect(screens.routes()).toEqual(['Main', 'Below']);
  showWithRetry.mockRestore();
});

function TeamchatChat() {
  useCurrentChat();
  return null;
}

test('the screen of a group closes when the user is removed from it, even below a sheet', async () => {
  const { chatId: id } = findThread();
  await dispatch(getChat(id));
  const screens = renderRoutes({ TeamchatChat, About: () => null });
  await screens.open('TeamchatChat', { id });
  await screens.open('About');
  await act(async () => void dispatch(removeGroups([id])));
  // The removed group's screen stays where it is while something covers it, and closes once it is
  // in front again. That is why a single step back leads to 'Main'.
  expect(screens.routes()).toEqual(['Main', 'TeamchatChat', 'About']);
  await act(async () => goBack());
  expect(screens.routes()).toEqual(['Main']);
});

function Chat() {
  useReadStatusUpdate(place);
  return null;
}

test('a message is unread again when marking it as read is refused, and that is not tried forever', async () => {
  const { me, parent, chatId } = findThread();
  parent.unreadBy.add(me);
  place = { chatId };
  const request = 'PUT /teamchat/v1/messages/*';
  // Up to 50 attempts would be refused, so a hook that kept trying would show more than one
  // request at the end.
  platform.control.fault({ request, status: 409, times: 50 });
  await dispatch(getChatTimeline({ id: chatId, size: 100 }));
  await renderRoutes({ Chat }).open('Chat');
  await waitFor(() => expect(platform.control.received(request)[0]?.status).toBe(409));
  // The message turns unread again after the refusal. That change must not make the hook send the
  // same request again, or the two would alternate without end.
  await waitFor(() => expect(getChatMessage(getState(), chatId, parent.id)?.isUnread).toBe(true));
  // Long enough for further attempts.
  await act(() => sleep(400));
  expect(platform.control.received(request)).toHaveLength(1);
});

test('an unread message that a load brings while its chat is being marked as read is marked too', async () => {
  const { chatId } = findThread();
  place = { chatId };
  await dispatch(getChatTimeline({ id: chatId, size: 100 }));
  const older = getChatMessages(getState(), chatId)[1] as TeamchatTimelineItem;
  const [workspaceId] = platform.workspaceIds;
  // This unread item is not in the loaded timeline. It makes the chat unread, so that opening it
  // sends a first request.
  dispatch(hearItem({ workspaceId, itemId: 'unseen', place: { type: 'GROUP', chatId } }));
  const request = 'PUT /teamchat/v1/messages/*/read';
  const answer = Promise.withResolvers<void>();
  // The first request stays unanswered until the message below has arrived.
  platform.control.fault({ request, hold: answer.promise });
  await renderRoutes({ Chat }).open('Chat');
  await waitFor(() => expect(platform.control.received(request)).toHaveLength(1));
  // A message that the store already holds comes again, now as unread. The request on its way was
  // sent before that, so a second one has to follow it.
  const item = { ...older, isUnread: true };
  await act(async () => void dispatch(addNewMessage({ item, chat: { id: chatId, type: 'GROUP' } })));
  answer.resolve();
  await waitFor(() => expect(platform.control.received(request)).toHaveLength(2));
  await waitFor(() => expect(getChatMessage(getState(), chatId, older.id)?.isUnread).toBe(false));
});

// Each row has a title, whether the thread or its chat is read, and the types of unread places
// that must remain. Both places get one unread item, and reading one must clear its own mark and
// leave the other.
test.each([
  ['a chat leaves the unread marks of threads', false, ['THREAD']],
  ['a thread leaves those of its chat', true, ['GROUP']],
])('reading %s', async (_, isThread, left) => {
  const { chatId, threadId } = findThread();
  place = { chatId, threadId: isThread ? threadId : undefined };
  await dispatch(getChatTimeline({ id: chatId, size: 100 }));
  await dispatch(getThreadTimeline({ id: threadId }));
  const [workspaceId] = platform.workspaceIds;
  dispatch(hearItem({ workspaceId, itemId: 'a', place: { type: 'GROUP', chatId } }));
  dispatch(hearItem({ workspaceId, itemId: 'b', place: { type: 'THREAD', threadId } }));
  await renderRoutes({ Chat }).open('Chat');
  await waitFor(() => expect(platform.control.received('PUT /teamchat/v1/messages/*/read')).toHaveLength(1));
  expect(getUnreadChats(getState()).map(({ type }) => type)).toEqual(left);
});
