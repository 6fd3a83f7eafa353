/*
 * Renders messages of the team chat in real routes and checks their text, their buttons and where
 * a press leads. Most tests start from one plain message of the demo data with fixed ids and
 * change single fields of it. `draw` puts the messages into a module variable, which the screen
 * component reads when it renders. The store is shared by all the tests here, so what one of them
 * dispatches is not undone by `draw`.
 */
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import '@/app/slices';
import { navigationRef } from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import { fetchUnreadChats } from '@/core/unread/fetchUnread';
import { sendingBegun } from '@/features/composer/state/composers';
import type { TeamchatTimelineItem, V2Chat } from '@/model/teamChat';
import { toTimelineItem } from '../../../../../sandbox/data/teamChat';
import { createWorld } from '../../../../../sandbox/data/world';
import { renderRoutes } from '../../../../../test/renderRoutes';
import { createDirect } from '../../state/chatActions';
import { renderTeamchatMessage } from '../chat/renderTeamchatMessage';
import { ThreadDeletedParent } from './ThreadDeletedParent';
import type { V2TeamchatProps } from './types';
import { V2Teamchat } from './V2Teamchat';

/**
 * Has to be set before the routes are rendered, as `Rows` takes no props and reads it from here.
 */
let shown: V2TeamchatProps[] = [];
const Rows = () => shown.map((message) => <V2Teamchat key={message.id} {...message} />);
const Nothing = () => null;
/**
 * `Thread` shows the messages only if the test starts there. Otherwise it is empty, so that a
 * press which opens it does not draw them a second time. The params given here are also what the
 * press tests find when nothing was opened.
 */
async function draw(messages: V2TeamchatProps[], route = 'TeamchatChat') {
  shown = messages;
  const screens = renderRoutes({ TeamchatChat: Rows, Thread: route === 'Thread' ? Rows : Nothing });
  await screens.open(route, { id: 'chat', type: 'group' });
}

const [workspace] = createWorld().workspaces.values();
const [reader] = workspace?.members.keys() ?? [];
// Stops the whole file at once if the demo data is empty, and narrows both types for the lines
// below.
if (!workspace || !reader) throw new Error('No workspace');
/**
 * The items of all chats in one list, converted as the first member of the workspace would see
 * them.
 */
const items = [...workspace.chatItems.values()].flat().map((item) => toTimelineItem(workspace, item, reader));
// jsdom cannot draw blurred previews.
for (const { attachments } of items) for (const file of attachments ?? []) file.blurhash = null;
/**
 * In a timeline item `message` and `conversation` are the shared ones. They are renamed because
 * the component expects them as `sharedMessage` and `sharedConversation`.
 */
const toProps = ({ message, conversation, ...item }: TeamchatTimelineItem): V2TeamchatProps => ({
  ...item,
  sharedMessage: message,
  sharedConversation: conversation,
});
const [plain] = items.filter(({ type, text }) => type === 'MESSAGE' && text).map(toProps);
/**
 * The fixed ids are what the expected params of the routes refer to, and "Hello" is the text that
 * the tests look for and press.
 */
const message = { ...plain, id: 'm', chatId: 'chat', text: 'Hello' } as V2TeamchatProps;

test('each kind of message in the demo data shows its contents', async () => {
  // Groups by type, number of files and presence of replies: a message with two files and no
  // replies falls under "MESSAGE 2 false".
  const kinds = Map.groupBy(items, ({ type, attachments, replies }) => `${type} ${attachments?.length} ${!!replies}`);
  // Three of each kind are enough to cover the variants without drawing the whole demo data.
  const chosen = [...kinds.values()]
    .flatMap((kind) => kind.slice(0, 3))
    .filter(({ type }) => /MESSAGE|SHARED/.test(type));
  // Guards against a test that passes because the loop below has nothing to check.
  expect(chosen.length).toBeGreaterThan(5);
  await draw(chosen.map(toProps));
  const text = document.body.textContent;
  for (const item of chosen) {
    expect(text).toContain(item.text.trim());
    expect(text).toContain(item.createdByUser?.lastName);
    if (item.replies) expect(text).toContain(`${item.replies.total} Answer`);
    if (item.conversation) expect(text).toContain('To the conversation');
    if (item.message) expect(text).toContain(item.message.payload);
  }
});

test('the button of a document stands in no other button, also on the card of a shared message', async () => {
  const document = { id: 'f', fileName: 'offer.pdf', contentType: 'application/pdf' };
  const sharedMessage = { id: 's', payload: 'See the offer', attachments: [document] };
  await draw([{ ...message, sharedMessage } as V2TeamchatProps]);
  // A button around the document would have the file name in its own accessible name as well, and
  // two buttons would be found.
  expect(screen.getAllByRole('button', { name: /offer.pdf/ })).toHaveLength(1);
  expect(screen.getByRole('link', { name: /See the offer/ })).toBeDefined();
});

/**
 * Read by `Quiet` while it renders, so it has to be set before the routes are opened.
 */
let replies: object | null;
const Quiet = () => {
  // An item without reactions, so that no chips are among the buttons counted.
  const [item] = items.filter(({ type, reactions }) => type === 'MESSAGE' && reactions.length === 0);
  return renderTeamchatMessage({ item: { ...item, replies } as TeamchatTimelineItem, extraData: { visible: [] } });
};
test('a message with an empty record of replies offers no thread', async () => {
  const countButtons = async (none: object | null) => {
    replies = none;
    await renderRoutes({ TeamchatChat: Quiet }).open('TeamchatChat');
    const { length } = screen.getAllByRole('button');
    // Unmounts the screen, or the second count would include the buttons of the first.
    cleanup();
    return length;
  };
  // The message with null serves as the measure: an empty record must not add a button to it.
  expect(await countButtons({})).toBe(await countButtons(null));
});

test.each<[string, Partial<V2TeamchatProps>, string, RegExp, number?]>([
  ['an edited text says so', { text: ' Hello \n', editedAt: message.createdAt }, 'Thread', /Hello \(Edited\)/],
  // "Main" is the text of the screen below.
  [
    'the next message of the same author shows neither name nor time',
    { variant: 'headless', text: 'And?' },
    'TeamchatChat',
    /^MainAnd\?$/,
  ],
  [
    'more than a hundred replies are shown as "99+"',
    { replies: getReplies(101) },
    'TeamchatChat',
    /99\+ Answers.*99\+ new Answers/,
    150,
  ],
  [
    'a hundred replies are shown as their number',
    { replies: getReplies(100) },
    'TeamchatChat',
    /100 Answers.*1 new Answer$/,
    1,
  ],
  ['a thread is not offered in itself', { replies: getReplies(2), isThreadParent: true }, 'Thread', /Hello$/],
])('%s', async (_, changes, route, expected, unreadMessageCount = 0) => {
  // The entry belongs to thread `m`, the id of the message drawn. Each case dispatches its own
  // count, 0 included, because the store outlives the case before it.
  const chats = [{ type: 'THREAD', threadId: 'm', unreadMessageCount } as const];
  store.dispatch(fetchUnreadChats.fulfilled({ chats, isOvertaken: false }, '', ''));
  await draw([{ ...message, reactions: [], ...changes }], route);
  expect(document.body.textContent).toMatch(expected);
});

/**
 * A function declaration, since the table above calls it while the file is still loading. Without
 * participants and time, only the counts add text.
 */
function getReplies(total: number) {
  return { total, latestReply: null, participants: [] };
}

// The last column holds the params of the thread that should open, or undefined if the press must
// do nothing.
test.each<[string, Partial<V2TeamchatProps>, string, object | undefined]>([
  ['a message opens its thread', {}, 'TeamchatChat', { id: 'chat', threadId: 'm' }],
  [
    'a reply opens the thread to which it belongs',
    { isThreadMessage: true, threadId: 'parent' },
    'TeamchatChat',
    { id: 'chat', threadId: 'parent' },
  ],
  ['a reply in its thread opens nothing', { isThreadMessage: true, threadId: 'parent' }, 'Thread', undefined],
  ['the first message of a thread opens nothing', { isThreadParent: true }, 'Thread', undefined],
])('a press on %s', async (_, changes, route, opened) => {
  await draw([{ ...message, ...changes }], route);
  fireEvent.click(screen.getByText('Hello'));
  const { name, params } = navigationRef.getCurrentRoute() ?? {};
  // The name is "Thread" in every case, as the tests that open nothing start there. The params
  // tell the outcomes apart: those from `draw` are still in place if nothing was opened.
  expect({ name, params }).toEqual({ name: 'Thread', params: opened ?? { id: 'chat', type: 'group' } });
});

const DeletedParent = () => <ThreadDeletedParent chatId="chat" id="m" isThreadParent />;
test('in the list of threads a deleted first message opens its thread', async () => {
  // The route is not `Thread`, so the row stays pressable even though it is the first message of
  // one.
  await renderRoutes({ TeamchatChat: DeletedParent, Thread: Nothing }).open('TeamchatChat');
  fireEvent.click(screen.getByText('This message was deleted'));
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'Thread', params: { id: 'chat', threadId: 'm' } });
});

test('in the list of threads the keyboard opens a thread too, at its first message', async () => {
  await draw([{ ...message, isThreadParent: true }]);
  // The first message has no long press, so its hidden button gets the label for the thread,
  // followed by the text of the message, and performs the normal press.
  fireEvent.click(screen.getByRole('button', { name: 'Reply in the thread: Hello' }));
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'Thread', params: { id: 'chat', threadId: 'm' } });
});

test('the name of a colleague who has left can only be pressed if there is a chat with them', async () => {
  const participant = { id: 'eve', globalId: '', firstName: 'Eve', lastName: 'Ode', isDeleted: true };
  await draw([{ ...message, createdByUser: participant }]);
  const getName = () => screen.queryByRole('button', { name: 'Eve Ode' });
  // With `isDeleted` set and no direct chat in the store, `PersonPress` draws a plain view without
  // a button.
  expect(getName()).toBeNull();
  const direct = { id: 'direct', type: 'DIRECT', participant } as V2Chat;
  // Adding the direct chat changes the result of the selector in `PersonPress`; `act` lets the
  // component render again before the next check.
  act(() => void store.dispatch(createDirect.fulfilled(direct, '', { userId: 'eve' })));
  expect(getName()).not.toBeNull();
});

test('a press on a message being sent opens nothing, since it has no thread yet', async () => {
  const sending = {
    id: 'local',
    target: { type: 'CHAT' as const, chatId: 'chat' },
    workspaceId: 'w',
    at: 0,
    after: '',
  };
  store.dispatch(sendingBegun({ ...sending, place: 'chat', text: 'Hello', files: [], subject: '', replyTo: '' }));
  // Has the id of the message that is being sent. The row still gets a press handler on this
  // route, so the check covers what the handler does.
  await draw([{ ...message, id: 'local' }]);
  fireEvent.click(screen.getByText('Hello'));
  expect(navigationRef.getCurrentRoute()?.name).toBe('TeamchatChat');
});

test('the message that the list was opened to show is highlighted until it was visible', async () => {
  await draw([{ ...message, isSearchedMessage: true, isVisible: true }]);
  // Names the message in the params only after drawing, as the highlight is tied to them.
  await act(async () => navigationRef.setParams({ messageId: 'm' }));
  expect(screen.getByTestId('HIGHLIGHT').style.opacity).toBe('0.3');
  // The limit is raised above the default of one second, to leave time for the fade.
  await waitFor(() => expect(screen.getByTestId('HIGHLIGHT').style.opacity).toBe('0'), { timeout: 1500 });
  // The param is still there when the highlight has faded and is removed only afterwards, so the
  // order of these two checks matters.
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ messageId: 'm' });
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.params).not.toMatchObject({ messageId: 'm' }), {
    timeout: 1500,
  });
});
