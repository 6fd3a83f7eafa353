/*
 * Runs `sendUnsentMessage` with the real store against a simulated platform. The tests fill the
 * composer state of a conversation (text, files, sometimes a subject or an answered message),
 * send, and then compare what the platform received with what is left in the composer, the
 * timeline and the route. Faults with a delay hold a request back, which leaves time to type,
 * navigate or reset before the result is known. The result is true once the message is stored and
 * false after a failure, which also raises an alert.
 */
import { renderHook, waitFor } from '@testing-library/react';
import { createElement } from 'react';
import { Provider } from 'react-redux';
import { startPlatform } from '@/core/api/testing/startPlatform';
import { navigate, navigationRef } from '@/core/navigation/navigationService';
import type { ChatRouteParams } from '@/core/navigation/types';
import { getUserProfile } from '@/core/store/account/actions';
import '@/core/store/account/account';
import { reset } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import { setDraft } from '@/features/composer/state/composers';
import { unsentFiles } from '@/features/composer/state/unsentFiles';
import { getConversationDetails } from '@/features/inbox/state/actions';
import { addNewConversation, optimisticDeleteConversation } from '@/features/inbox/state/inbox';
import { uploadProgress } from '@/features/media/state/uploadProgress';
import { getTranslator } from '@/i18n/getTranslator';
import type { LocalAttachment } from '@/model/files';
import type { SendMessageRequest } from '@/model/message';
import type { TimelineMail, TimelineMessage } from '@/model/timeline';
import { alertQueue } from '@/platform/alert';
import type { ConversationRecord } from '../../../../sandbox/data/world';
import { useSendMessage } from '../hooks/useSendMessage';
import { getTimeline } from '../state/actions';
import '../state/chat';
import { getChatMessages, getChatSize, selectDraftMessage } from '../state/selectors';
import { useMessageToReplyStore } from '../state/useMessageToReplyStore';
import { renderScreens } from '../testing/renderScreens';
import { getChatParams, setChatParams } from './chatRoute';
import { sendUnsentMessage } from './sendUnsentMessage';

let platform: Awaited<ReturnType<typeof startPlatform>>;
/**
 * Filled anew before each test from the platform's data, after these have been reset.
 */
let conversations: ConversationRecord[];

beforeAll(async () => {
  platform = await startPlatform();
});
afterAll(() => platform.stop());
// The platform and the store outlive a single test, so both are reset here. The profile has to be
// loaded after the store's reset, and the screens are rendered before a test navigates.
beforeEach(async () => {
  platform.control.reset();
  await store.dispatch(reset());
  await store.dispatch(getUserProfile());
  const workspace = platform.control.world.workspaces.get(platform.workspaceIds[0]);
  conversations = [...(workspace?.conversations.values() ?? [])];
  renderScreens();
});

/**
 * The id doubles as name and content, so `file('a')` is a.txt containing "a". Two calls with one
 * id give equal but separate objects, which is why the tests compare files with `toEqual`.
 */
const file = (id: string, text = id): LocalAttachment => ({
  id,
  name: `${id}.txt`,
  type: 'text/plain',
  uri: `data:text/plain,${text}`,
});
/** What the screen of a new conversation has no use for once the platform knows it. */
const SETTLED = { isFromDraftsOverview: false, isFromSearch: false, page: 0 };

const type = (id: string, value: string) => store.dispatch(setDraft({ id, value }));
const getText = (id: string) => selectDraftMessage(store.getState(), id);
/**
 * Refused requests are recorded as well, so a test that sends again after a failure looks at the
 * last entry.
 */
const getPosted = () =>
  platform.control.received({ request: 'POST /v4/messages' }).map(({ body }) => body as SendMessageRequest);

/** A conversation that can be answered now, on its screen. */
async function open(channel: string, place = 0) {
  // ISO times in UTC sort as text in the order of time, so `openUntil` can be compared with this
  // string directly. A conversation without `openUntil` has no limit.
  const now = new Date().toISOString();
  const usable = conversations.filter(
    ({ type, status, openUntil, closedForAnswers }) =>
      type === channel && status === 'OPEN' && !closedForAnswers && (!openUntil || openUntil > now),
  );
  const id = usable[place]?.id ?? '';
  // `unwrap` makes a test stop here if the conversation cannot be loaded, instead of failing later
  // for a reason that is harder to see.
  await store.dispatch(getConversationDetails(id)).unwrap();
  navigate('Chat', { conversationId: id });
  return id;
}

/** The title of the alert on screen, which is answered with its last button. */
function answerAlert() {
  // Without an alert the result is undefined, so a comparison with `NOT_SENT` also proves that an
  // alert was there.
  const alert = alertQueue.getCurrent();
  if (alert) alertQueue.answer(alert.id, alert.buttons.at(-1));
  return alert?.title;
}
let NOT_SENT: string;
// Hooks run in the order in which they are registered, so the translator is asked only after the
// platform has started.
beforeAll(() => {
  NOT_SENT = getTranslator().errors.messageNotSent();
});

test('text and files show at once, go out together and are replaced by what the platform has stored', async () => {
  const id = await open('WHATS_APP');
  await store.dispatch(getTimeline({ id, keepPage: true }));
  const before = getChatMessages(store.getState(), id);
  const answered = before.find((entry) => entry.timelineType === 'MESSAGE' && !entry.sentBySource) as TimelineMessage;
  // New entries are told apart by object identity, not by id. That covers the provisional entries
  // as well as the stored ones that take their place.
  const getNew = () =>
    getChatMessages(store.getState(), id).flatMap((entry) =>
      entry.timelineType === 'MESSAGE' && !before.includes(entry) ? entry : [],
    );
  const progress = jest.spyOn(uploadProgress, 'set');
  // Holds the answer back long enough to see the provisional entries before the stored ones
  // replace them.
  platform.control.fault({ request: 'POST /v4/messages', delay: 100 });

  type(id, 'Here they are');
  unsentFiles.set(id, [file('a'), file('b')]);
  useMessageToReplyStore.update(id, answered.id);
  // Not awaited on purpose: the next line checks that the composer is empty as soon as the call
  // returns, before any answer.
  const sending = sendUnsentMessage(id);
  expect([getText(id), unsentFiles.get(id), useMessageToReplyStore.getMessageId(id)]).toEqual(['', [], '']);

  const getContents = () => getNew().map(({ payload, attachments }) => payload || attachments[0]?.fileName);
  // The newest entry comes first. `toEntries` gives a, b and the text the times now, now + 1 and
  // now + 2, so the list reads text, b, a.
  await waitFor(() => expect(getContents()).toEqual(['Here they are', 'b.txt', 'a.txt']));
  const shown = getNew();
  expect(shown[0]?.repliedToMessage).toEqual(answered);

  expect(await sending).toBe(true);
  expect(getContents()).toEqual(['Here they are', 'b.txt', 'a.txt']);
  // The contents are the same as before, so only the identity shows that the provisional entry has
  // been replaced.
  expect(getNew()).not.toContain(shown[0]);
  expect(progress.mock.calls.at(0)).toEqual(['a', 0]);
  expect(progress.mock.calls.at(-1)).toEqual(['b', undefined]);
  // Three entries in the timeline, but a single request: it carries the text together with the ids
  // of both uploaded files.
  expect(getPosted()).toEqual([
    {
      payload: {
        type: 'TEXT_MESSAGE',
        payload: 'Here they are',
        subject: null,
        fileIds: [expect.any(String), expect.any(String)],
        replyTo: answered.id,
      },
      receiver: { type: 'CONVERSATION', conversationId: id },
    },
  ]);
});

test.each([
  ['the message is refused', 'POST /v4/messages'],
  ['a file cannot be uploaded', 'POST /v1/files'],
])('everything is back in the composer, before what was typed since, when %s', async (_, request) => {
  const id = await open('MAIL');
  // Compared again after the failure, to prove that the provisional mail has left the timeline.
  const size = getChatSize(store.getState(), id);
  setChatParams(id, { subject: 'Offer' });
  useMessageToReplyStore.update(id, 'asked');
  type(id, 'Dear Ada');
  unsentFiles.set(id, [file('a')]);
  platform.control.fault({ request, status: 503, delay: 50 });

  const sending = sendUnsentMessage(id);
  expect(getChatParams(id)?.subject).toBeUndefined();
  // Typed while the first message is still on its way. The failure must put the old content in
  // front of this and not overwrite it: 'Dear Ada' and 'and more' become two lines, file a stands
  // before file b.
  type(id, 'and more');
  unsentFiles.set(id, [file('b')]);
  expect(await sending).toBe(false);

  expect(answerAlert()).toBe(NOT_SENT);
  expect(getText(id)).toBe('Dear Ada\nand more');
  expect(unsentFiles.get(id).map((one) => one.id)).toEqual(['a', 'b']);
  expect(useMessageToReplyStore.getMessageId(id)).toBe('asked');
  expect(getChatParams(id)?.subject).toBe('Offer');
  expect(getChatSize(store.getState(), id)).toBe(size);

  useMessageToReplyStore.update(id, '');
  // The fault applied to one request only, so this attempt succeeds without a reset and sends the
  // merged text in one message.
  expect(await sendUnsentMessage(id)).toBe(true);
  expect(getPosted().at(-1)?.payload).toMatchObject({ payload: 'Dear Ada\nand more', subject: 'Offer' });
});

test('a sent picture is shown from this device until the platform has delivered it', async () => {
  const id = await open('MAIL');
  // Both pictures share name and type and differ in `id` and `uri`, so matching them by file name
  // would show the wrong one.
  const pictures = ['one', 'two'].map((uri) => ({ ...file(uri), name: 'photo.png', type: 'image/png' }));
  unsentFiles.set(id, pictures);
  expect(await sendUnsentMessage(id)).toBe(true);
  const [mail] = getChatMessages(store.getState(), id) as TimelineMail[];
  expect(mail?.attachments.map(({ thumbnailUrl }) => thumbnailUrl)).toEqual(pictures.map(({ uri }) => uri));
});

test('a token that expires while files and text are on their way goes unnoticed', async () => {
  const id = await open('MAIL');
  unsentFiles.set(id, [file('a')]);
  platform.control.expireTokens();
  expect(await sendUnsentMessage(id)).toBe(true);
  expect(getPosted()).toHaveLength(1);
  // The first upload is refused with 401 and repeated successfully, while the message itself is
  // posted just once.
  expect(platform.control.received({ request: 'POST /v1/files' }).map(({ status }) => status)).toEqual([401, 200]);
});

test('messages that come back in any order stand in the order in which they were written', async () => {
  const id = await open('MAIL');
  const send = (text: string, delay: number) => {
    platform.control.fault({ request: 'POST /v4/messages', status: 503, delay });
    type(id, text);
    return sendUnsentMessage(id);
  };
  // The calls start one after the other, and each takes its text out of the composer before the
  // next one types. With delays of 60, 120 and 10 ms the failures arrive as three, one, two, so
  // restoring them in order of arrival would mix up the lines.
  await Promise.all([send('one', 60), send('two', 120), send('three', 10)]);
  answerAlert();
  expect(getText(id)).toBe('one\ntwo\nthree');
});

test('whatever is opened or left meanwhile, a message reaches the conversation in which it was written', async () => {
  const first = await open('MAIL', 0);
  type(first, 'For the first');
  platform.control.fault({ request: 'POST /v4/messages', delay: 80 });
  const sending = sendUnsentMessage(first);
  // Opening another conversation changes the current screen while the first message is still
  // waiting, so the receiver must not be taken from the screen.
  const second = await open('MAIL', 1);
  setChatParams(second, { subject: 'Of the second' });
  type(second, 'For the second');

  expect(await sending).toBe(true);
  expect(getPosted().map(({ receiver }) => receiver)).toEqual([{ type: 'CONVERSATION', conversationId: first }]);
  expect(getText(second)).toBe('For the second');
  // An exact comparison: finishing the first message must not write anything into the params of
  // the screen that is open now.
  expect(getChatParams(second)).toEqual({ conversationId: second, subject: 'Of the second' });
});

test('a text outlives a failure that comes after its screen and its workspace are gone', async () => {
  const id = await open('MAIL');
  setChatParams(id, { subject: 'Offer' });
  type(id, 'Dear Ada');
  unsentFiles.set(id, [file('a')]);
  platform.control.fault({ request: 'POST /v4/messages', status: 503, delay: 80 });
  const sending = sendUnsentMessage(id);
  navigate('Main');
  // The reset empties the store while the request is pending, so the draft has to be written back
  // into a store that no longer knows the conversation.
  await store.dispatch(reset());
  expect(await sending).toBe(false);
  expect(answerAlert()).toBe(NOT_SENT);
  expect([getText(id), unsentFiles.get(id)]).toEqual(['Dear Ada', [file('a')]]);

  // A link opens it again: no list has loaded it.
  await store.dispatch(getUserProfile());
  // Unlike `open`, this loads no details first, so sending has to fetch them itself, as
  // `sendToCustomer` does for a conversation without a type.
  navigate('Chat', { conversationId: id });
  // The hook needs the `Provider` to reach the store. It stands for the composer here and must
  // find the restored files and text by itself.
  const { result } = renderHook(() => useSendMessage(id), {
    wrapper: ({ children }) => createElement(Provider, { store, children }),
  });
  expect(result.current.attachments).toEqual([file('a')]);
  expect(await result.current.sendMessage()).toBe(true);
  // The subject was kept in the params of a screen that is gone, and still belongs to the message.
  expect(getPosted().at(-1)?.payload).toMatchObject({ payload: 'Dear Ada', subject: 'Offer' });
});

describe('a new conversation', () => {
  /** A contact with two addresses, and a conversation with them that exists only here. */
  function begin(chosen?: 'second') {
    const temporaryId = crypto.randomUUID();
    const workspace = platform.control.world.workspaces.get(platform.workspaceIds[0]);
    const channel = [...(workspace?.channels.values() ?? [])].find((one) => one.type === 'MAIL');
    const contact = [...(workspace?.contacts.values() ?? [])].find((one) => one.handles.some((h) => h.type === 'MAIL'));
    const [mail] = contact?.handles.filter((one) => one.type === 'MAIL') ?? [];
    if (!channel || !contact || !mail) throw new Error('The demo data lack a contact with an address');
    // Changes the platform's own data, so a request for the contact's details returns this address
    // too. It is a copy that comes after the first and is not primary, so it gets used only if it
    // is chosen.
    contact.handles.push({ ...mail, id: 'second', primary: false });
    // Stays undefined when nothing was chosen; the address then has to be looked up through the
    // contact.
    const handle = chosen && { contactHandleId: chosen, channelId: channel.id };
    store.dispatch(
      addNewConversation({
        id: temporaryId,
        temporary: true,
        type: 'MAIL',
        contact: { id: contact.id },
        messageChannelConfiguration: { id: channel.id },
      }),
    );
    navigate('Chat', { conversationId: temporaryId, isFromCreateConversation: true, handle });
    return { temporaryId, mail, channel, contact };
  }

  test('begins once, with the chosen address, and its screen goes on with what was typed since', async () => {
    const { temporaryId, channel } = begin('second');
    type(temporaryId, 'Hello');
    const hello = sendUnsentMessage(temporaryId);
    type(temporaryId, 'How are you?');
    // Sent while the first message is still under way. It has to wait for the real id: the first
    // request names channel and address, the second the conversation that came of it. Otherwise
    // two conversations would begin.
    const question = sendUnsentMessage(temporaryId);
    type(temporaryId, 'I wond');
    expect(await Promise.all([hello, question])).toEqual([true, true]);

    // The id is read from the route, because the screen has been switched from the temporary id to
    // the real one by now.
    const { conversationId: id = '' } = (navigationRef.getCurrentRoute()?.params ?? {}) as ChatRouteParams;
    expect(getPosted().map(({ receiver }) => receiver)).toEqual([
      { type: 'CHANNEL_AND_CONTACT_HANDLE', channelId: channel.id, contactHandleId: 'second' },
      { type: 'CONVERSATION', conversationId: id },
    ]);
    // `toEqual` ignores keys that are undefined, so this also demands that the chosen `handle` is
    // no longer set.
    expect(getChatParams(id)).toEqual({ conversationId: id, isFromCreateConversation: false, ...SETTLED });
    expect(getText(id)).toBe('I wond');
    expect(getChatMessages(store.getState(), id)).toHaveLength(2);
  });

  test('takes the first fitting address when none was chosen, and keeps the text when there is none', async () => {
    const { temporaryId, mail, contact } = begin();
    type(temporaryId, 'Hello');
    expect(await sendUnsentMessage(temporaryId)).toBe(true);
    expect(getPosted()[0]?.receiver).toMatchObject({ contactHandleId: mail.id });

    const { temporaryId: nextId } = begin();
    // Emptied only after `begin`, which itself needs a contact with a mail address. `findAddress`
    // then finds no handle and throws before anything is posted, so the count below stays at 1.
    contact.handles = [];
    type(nextId, 'Hello again');
    expect(await sendUnsentMessage(nextId)).toBe(false);
    expect(answerAlert()).toBe(NOT_SENT);
    expect(getText(nextId)).toBe('Hello again');
    expect(getPosted()).toHaveLength(1);
  });

  test('can be opened again when it failed after its screen was left', async () => {
    const { temporaryId } = begin('second');
    type(temporaryId, 'Hello');
    platform.control.fault({ request: 'POST /v4/messages', status: 503, delay: 50 });
    const sending = sendUnsentMessage(temporaryId);
    navigate('Main');
    // Takes the conversation out of the store as well, so after the failure neither its screen nor
    // its entry is left to return to.
    store.dispatch(optimisticDeleteConversation(temporaryId));
    expect(await sending).toBe(false);
    expect(answerAlert()).toBe(NOT_SENT);
    // The screen comes back some time after the alert is answered, hence the wait. The chosen
    // address must come back with it, or the next attempt could go to the contact's first one.
    await waitFor(() => expect(getChatParams(temporaryId)?.handle?.contactHandleId).toBe('second'));
    expect(getText(temporaryId)).toBe('Hello');
    expect(await sendUnsentMessage(temporaryId)).toBe(true);
  });
});
