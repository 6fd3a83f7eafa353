/*
 * Sends messages from the composer through the real store and screens to the test platform, and
 * checks three places: the composer, the chat and the requests that the platform received. Most
 * tests type into a conversation, start `sendUnsentMessage` without awaiting it, and change
 * something while the request is delayed: newer text, another screen, a reset or a sign-out. The
 * promise then tells whether the message arrived. After a refusal the contents have to be back in
 * the composer, and an alert leads to them, unless the user has signed out. The second half does
 * the same for conversations that do not exist on the platform yet.
 */
import { randomUUID } from 'node:crypto';
import { waitFor } from '@testing-library/react';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { navigate, navigationRef } from '@/core/navigation/navigationService';
import type { ChatRouteParams } from '@/core/navigation/types';
import { getUserProfile } from '@/core/store/account/actions';
import '@/core/store/account/account';
import { reset } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import { getConversationDetails } from '@/features/inbox/state/actions';
import { removeConversation } from '@/features/inbox/state/inbox';
import { sentFiles } from '@/features/media/state/sentFiles';
import { uploadProgress } from '@/features/media/state/uploadProgress';
import { getChatParams } from '@/features/timeline/actions/chatRoute';
import { getTimeline } from '@/features/timeline/state/actions';
import '@/features/timeline/state/chat';
import { getChatMessages, getChatMessagesWithDateDividers } from '@/features/timeline/state/selectors';
import type { LocalAttachment } from '@/model/files';
import type { SendMessageRequest } from '@/model/message';
import type { TimelineMail, TimelineMessage } from '@/model/timeline';
import { alertQueue } from '@/platform/alert';
import { identity } from '@/platform/identity';
import { otherTabs } from '@/platform/otherTabs';
import { getEntries } from '../../../../sandbox/data/messages';
import type { ConversationRecord } from '../../../../sandbox/data/world';
import { answerAlert } from '../../../../test/answerAlert';
import { renderScreens } from '../../../../test/renderScreens';
import { textFile } from '../../../../test/textFile';
import { type Beginning, getNewPlace } from '../state/composer';
import { conversationBegun, ownerChanged, write } from '../state/composers';
import { getContent, getFiles, getSending } from '../state/selectors';
import { openComposer, provideNewConversation } from './newConversation';
import { sendUnsentMessage } from './sendUnsentMessage';

let conversations: ConversationRecord[];

beginAnew();
beforeEach(async () => {
  // Each test as another person: nobody finds the texts and messages of an earlier one.
  store.dispatch(ownerChanged(randomUUID()));
  await store.dispatch(getUserProfile());
  const { workspace } = platform;
  conversations = [...workspace.conversations.values()];
  renderScreens();
});

/** The route's parameters after the first message: those that only a new conversation needs are reset. */
const SETTLED = { isFromSearch: false, page: 0 };

/**
 * Without files the key is left out, because `write` keeps what it is not given: an empty list
 * would remove files chosen before.
 */
const type = (id: string, text: string, ...files: LocalAttachment[]) =>
  store.dispatch(write({ id, text, ...(files.length && { files }) }));
const get = (id: string) => getContent(store.getState(), id);
const EMPTY = { text: '', files: [], subject: '', replyTo: '' };
/**
 * Refused requests can be in this record too, so tests with a second attempt look at the last one.
 */
const getPosted = () => platform.control.received('POST /v4/messages').map(({ body }) => body as SendMessageRequest);

/** Opens the screen of a conversation that can be answered now. */
async function open(channel: string, place = 0) {
  const now = new Date().toISOString();
  // A conversation without `openUntil` has no time limit. The times are compared as text, which
  // works for ISO times of the same form.
  const usable = conversations.filter(
    ({ type, status, openUntil, closedForAnswers }) =>
      type === channel && status === 'OPEN' && !closedForAnswers && (!openUntil || openUntil > now),
  );
  const id = usable[place]?.id ?? '';
  // Loaded before the screen opens, and `unwrap` makes a failed load end the test here instead of
  // at a later, less clear check.
  await store.dispatch(getConversationDetails(id)).unwrap();
  navigate('Chat', { conversationId: id });
  return id;
}

const NOT_SENT = 'Message was not sent.';

test('text and files show at once, are sent together, and are replaced by the entries of the platform', async () => {
  const id = await open('WHATS_APP');
  await store.dispatch(getTimeline({ id, keepPage: true }));
  const before = getChatMessages(store.getState(), id);
  const answered = before.find((entry) => entry.timelineType === 'MESSAGE' && !entry.sentBySource) as TimelineMessage;
  // Old entries are recognised by object identity, so this relies on the store keeping the objects
  // of unchanged entries. Date dividers drop out through the check of the type.
  const getNew = () =>
    getChatMessagesWithDateDividers(store.getState(), id).messages.flatMap((entry) =>
      entry.timelineType === 'MESSAGE' && !before.includes(entry) ? entry : [],
    );
  const progress = jest.spyOn(uploadProgress, 'set');
  platform.control.fault({ request: 'POST /v4/messages', delay: 100 });

  type(id, 'Here they are', textFile('a'), textFile('b'));
  store.dispatch(write({ id, replyTo: answered.id }));
  const sending = sendUnsentMessage(id);
  // Nothing is awaited since the call, so these checks prove that the composer is emptied and the
  // entries are shown in the same step, before any answer.
  expect(get(id)).toEqual(EMPTY);
  const getContents = () => getNew().map(({ payload, attachments }) => payload || attachments?.[0]?.fileName);
  // The newest entry comes first: in the chat the text stands below both files, and b.txt below
  // a.txt.
  expect(getContents()).toEqual(['Here they are', 'b.txt', 'a.txt']);
  const shown = getNew();
  expect(shown[0]?.repliedToMessage).toEqual(answered);

  expect(await sending).toBe(true);
  expect(getContents()).toEqual(['Here they are', 'b.txt', 'a.txt']);
  // The contents look the same as before the answer, so only the identity of the object shows that
  // the platform's entry has taken the place of the provisional one.
  expect(getNew()).not.toContain(shown[0]);
  expect(getSending(store.getState(), id)).toEqual([]);
  expect(progress.mock.calls.at(0)).toEqual(['a', 0]);
  // The last call clears the progress of the second file; a leftover value would keep showing an
  // upload.
  expect(progress.mock.calls.at(-1)).toEqual(['b', undefined]);
  // One request carries the text and both files, although the chat shows three entries.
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

// The first case fails after the upload, the second while the payload is still being prepared.
// Both have to give back the same contents.
test.each([
  ['the message is refused', 'POST /v4/messages', 409],
  ['a file cannot be uploaded', 'POST /v1/files', 503],
])('everything returns to the composer, before newer text, when %s', async (_, request, status) => {
  const id = await open('MAIL');
  store.dispatch(write({ id, text: 'Dear Ada', files: [textFile('a')], subject: 'Offer', replyTo: 'asked' }));
  platform.control.fault({ request, status, delay: 50, body: { userErrorMessage: 'Too large' } });
  const sending = sendUnsentMessage(id);
  // The composer is empty by now, so this is newer content. The refusal puts "Dear Ada" on a line
  // before "and more", and file a before file b.
  type(id, 'and more', textFile('b'));
  expect(await sending).toBe(false);

  // Has to be read before the alert is answered below. The text is the platform's own
  // `userErrorMessage`.
  expect(alertQueue.getCurrent()?.message).toBe('Too large');
  expect((await answerAlert('last')).title).toBe(NOT_SENT);
  expect(get(id)).toMatchObject({ text: 'Dear Ada\nand more', subject: 'Offer', replyTo: 'asked' });
  expect(getFiles(store.getState(), id).map((one) => one.id)).toEqual(['a', 'b']);
  expect(getChatMessagesWithDateDividers(store.getState(), id).messages).toEqual([]);

  // Changes the reply alone; the next request still has the joined text and the subject.
  store.dispatch(write({ id, replyTo: '' }));
  expect(await sendUnsentMessage(id)).toBe(true);
  expect(getPosted().at(-1)?.payload).toMatchObject({ payload: 'Dear Ada\nand more', subject: 'Offer' });
});

test('when messages to two customers fail after their screens were left, an alert leads back to each', async () => {
  const ids = [await open('MAIL'), await open('MAIL', 1)];
  // `times` makes the fault hit both messages; without it, it is used up by one request.
  platform.control.fault({ request: 'POST /v4/messages', status: 409, delay: 50, times: 2 });
  const sendings = ids.map((id) => {
    type(id, 'Dear Ada');
    return sendUnsentMessage(id);
  });
  // Removes both chat screens, so each alert has to open its conversation anew.
  navigationRef.resetRoot({ routes: [{ name: 'Main' }] });
  expect(await Promise.all(sendings)).toEqual([false, false]);
  const reopened: (string | undefined)[] = [];
  for (const _ of ids) {
    expect((await answerAlert('last')).title).toBe(NOT_SENT);
    reopened.push((navigationRef.getCurrentRoute()?.params as ChatRouteParams | undefined)?.conversationId);
  }
  // The order in which the two alerts come is not fixed, so both lists are sorted before they are
  // compared.
  expect(reopened.sort()).toEqual(ids.sort());
});

test('the picture of a sent entry is found on this device', async () => {
  const id = await open('MAIL');
  // Both pictures have the same name and type, so a mix-up of the file ids would show only in
  // their `uri`.
  const pictures = ['one', 'two'].map((uri) => ({ ...textFile(uri), name: 'photo.png', type: 'image/png' }));
  type(id, '', ...pictures);
  expect(await sendUnsentMessage(id)).toBe(true);
  // A mail keeps its files in one entry, so the newest entry has both attachments, in the order in
  // which they were chosen.
  const [mail] = getChatMessages(store.getState(), id) as TimelineMail[];
  expect(mail?.attachments?.map(({ fileId }) => sentFiles.get(fileId))).toEqual(pictures.map(({ uri }) => uri));
});

test('a file beside which only a space was typed is sent without a text', async () => {
  const id = await open('WHATS_APP');
  type(id, ' ', textFile('a'));
  expect(await sendUnsentMessage(id)).toBe(true);
  // The space must become `null`, not a text of its own beside the file.
  expect(getPosted()[0]?.payload).toMatchObject({ payload: null, fileIds: [expect.any(String)] });
});

test('the message is sent once, even if the token expires during the upload', async () => {
  const id = await open('MAIL');
  type(id, '', textFile('a'));
  platform.control.expireTokens();
  expect(await sendUnsentMessage(id)).toBe(true);
  expect(getPosted()).toHaveLength(1);
  // The refused upload is repeated with a new token. The repetition stays within the upload and
  // does not start the message again.
  expect(platform.control.received('POST /v1/files').map(({ status }) => status)).toEqual([401, 200]);
});

test('the customer gets messages in the order in which they were written, even if the first one is slow', async () => {
  const id = await open('WHATS_APP');
  // The fault delays the first request alone. If both ran side by side, "Your sofa is late." would
  // arrive first.
  platform.control.fault({ request: 'POST /v4/messages', delay: 100 });
  const texts = ['We are sorry.', 'Your sofa is late.'];
  await Promise.all(
    texts.map((text) => {
      // Typing and sending happen without a pause in between, so each call takes its own text out
      // of the shared composer.
      type(id, text);
      return sendUnsentMessage(id);
    }),
  );
  const entries = getEntries(platform.workspace, id);
  // Read from the platform's own records, which end with the newest entry, unlike the list in the
  // store.
  expect(entries.slice(-2)).toMatchObject(texts.map((payload) => ({ payload })));
});

test('refused messages return to the composer in the order in which they were written', async () => {
  const id = await open('MAIL');
  const send = (text: string, delay: number) => {
    platform.control.fault({ request: 'POST /v4/messages', status: 409, delay });
    type(id, text);
    return sendUnsentMessage(id);
  };
  // With these delays, requests running side by side would fail in the order three, one, two.
  // Putting each refused text in front would then give two, one, three, so the order of writing
  // has to be kept separately.
  await Promise.all([send('one', 60), send('two', 120), send('three', 10)]);
  await answerAlert('last');
  expect(get(id).text).toBe('one\ntwo\nthree');
});

test('a message is sent to its own conversation, even if another one is opened meanwhile', async () => {
  const first = await open('MAIL', 0);
  type(first, 'For the first');
  platform.control.fault({ request: 'POST /v4/messages', delay: 80 });
  const sending = sendUnsentMessage(first);
  const second = await open('MAIL', 1);
  type(second, 'For the second');

  expect(await sending).toBe(true);
  // The receiver follows from the id given to the call, although the second conversation is on the
  // screen when the answer comes.
  expect(getPosted().map(({ receiver }) => receiver)).toEqual([{ type: 'CONVERSATION', conversationId: first }]);
  expect(get(second).text).toBe('For the second');
});

test('the text of a refused message is kept, even if the user has left the screen and the workspace', async () => {
  const id = await open('MAIL');
  store.dispatch(write({ id, text: 'Dear Ada', files: [textFile('a')], subject: 'Offer' }));
  platform.control.fault({ request: 'POST /v4/messages', status: 409, delay: 80 });
  const sending = sendUnsentMessage(id);
  navigate('Main');
  // The reset happens while the request is under way, so the refusal has to return its contents to
  // a store that has been emptied meanwhile.
  await store.dispatch(reset());
  expect(await sending).toBe(false);
  expect((await answerAlert('last')).title).toBe(NOT_SENT);
  expect(get(id)).toMatchObject({ text: 'Dear Ada', files: [textFile('a')], subject: 'Offer' });

  // The conversation is opened again by a link, so no list has loaded it.
  await store.dispatch(getUserProfile());
  // The inbox state does not know the conversation now, so its details have to be loaded before a
  // receiver can be found, as `findConversation` in `sendToCustomer` does.
  expect(await sendUnsentMessage(id)).toBe(true);
  expect(getPosted().at(-1)?.payload).toMatchObject({ payload: 'Dear Ada', subject: 'Offer' });
});

describe('a new conversation', () => {
  /** With a contact who has two addresses. */
  function begin(contactHandleId?: 'second') {
    const { workspace } = platform;
    const channel = [...workspace.channels.values()].find((one) => one.type === 'MAIL');
    const contact = [...workspace.contacts.values()].find((one) => one.handles.some((h) => h.type === 'MAIL'));
    const [mail] = contact?.handles.filter((one) => one.type === 'MAIL') ?? [];
    if (!channel || !contact || !mail) throw new Error('The demo data lack a contact with an address');
    // Changes the platform's contact itself: the copy differs in its id and is not primary, so the
    // receiver of a request shows which address was chosen.
    contact.handles.push({ ...mail, id: 'second', primary: false });
    const beginning: Beginning = {
      type: 'MAIL',
      inboxId: channel.inboxId,
      contact: { id: contact.id },
      messageChannelConfiguration: { id: channel.id },
      contactHandleId,
    };
    const id = getNewPlace(beginning);
    // `openComposer` gets nothing but the id, so the beginning has to be in the store before.
    store.dispatch(conversationBegun({ id, beginning }));
    openComposer(id);
    return { id, mail, channel, contact };
  }

  test('is created once, with the chosen address, and its screen keeps newer text', async () => {
    const { id: place, channel } = begin('second');
    const tellOtherTabs = jest.spyOn(otherTabs, 'tell');
    type(place, 'Hello');
    const hello = sendUnsentMessage(place);
    type(place, 'How are you?');
    // Sent while the conversation is still being created. This message has to wait for the first
    // one and then find the new id, or it would create a second conversation.
    const question = sendUnsentMessage(place);
    type(place, 'I wond');
    expect(await Promise.all([hello, question])).toEqual([true, true]);

    const { conversationId: id = '' } = (navigationRef.getCurrentRoute()?.params ?? {}) as ChatRouteParams;
    // The first request names channel and address and so creates the conversation; the second is
    // addressed to the id that came back.
    expect(getPosted().map(({ receiver }) => receiver)).toEqual([
      { type: 'CHANNEL_AND_CONTACT_HANDLE', channelId: channel.id, contactHandleId: 'second' },
      { type: 'CONVERSATION', conversationId: id },
    ]);
    expect(getChatParams(id)).toEqual({ conversationId: id, ...SETTLED });
    // The unfinished text has moved from the provisional id to the new one along with the screen.
    expect(get(id).text).toBe('I wond');
    // They still know the conversation only by its first id.
    expect(tellOtherTabs).toHaveBeenCalledWith(expect.objectContaining({ place, text: 'Hello' }));
    expect(getChatMessages(store.getState(), id)).toHaveLength(2);
  });

  test('uses the first suitable address by default, and keeps the text if there is none', async () => {
    const { id, mail, contact } = begin();
    type(id, 'Hello');
    expect(await sendUnsentMessage(id)).toBe(true);
    // The contact has the address "second" as well, but without a choice the first one of the
    // right type is taken.
    expect(getPosted()[0]?.receiver).toMatchObject({ contactHandleId: mail.id });

    // Equal beginnings have the same place, so `id` from the first call is valid here too. The
    // addresses are removed afterwards because `begin` throws without one.
    begin();
    contact.handles = [];
    type(id, 'Hello again');
    expect(await sendUnsentMessage(id)).toBe(false);
    expect((await answerAlert('last')).title).toBe(NOT_SENT);
    expect(get(id).text).toBe('Hello again');
    // The count is still that of the first message: without an address nothing is posted.
    expect(getPosted()).toHaveLength(1);
  });

  test('can be opened again after a failure, even if the user has left its screen, and after a reload', async () => {
    const { id } = begin('second');
    type(id, 'Hello');
    platform.control.fault({ request: 'POST /v4/messages', status: 409, delay: 50 });
    const sending = sendUnsentMessage(id);
    navigate('Main');
    // With the screen left and the entry gone from the inbox, the alert has to bring back both
    // from the kept beginning.
    store.dispatch(removeConversation(id));
    expect(await sending).toBe(false);
    expect((await answerAlert('last')).title).toBe(NOT_SENT);
    // The screen opens some time after the alert has been answered, so its parameters are awaited.
    await waitFor(() => expect(getChatParams(id)).toBeTruthy());
    expect(get(id).text).toBe('Hello');

    await store.dispatch(reset());
    // After the reset the conversation is rebuilt from its id alone. Once the message has arrived,
    // the same call below returns false, because there is nothing left to begin.
    expect(provideNewConversation(id)).toBe(true);
    expect(await sendUnsentMessage(id)).toBe(true);
    expect(provideNewConversation(id)).toBe(false);
  });
});

test('a message that fails after the sign-out does not return to the composer, and nobody is told', async () => {
  const id = await open('MAIL');
  type(id, 'Dear Ada');
  // `after` lets the platform process the message first and answer with the error afterwards.
  platform.control.fault({ request: 'POST /v4/messages', status: 504, after: true, delay: 100 });
  const sending = sendUnsentMessage(id);
  // The sign-out has to fall between the arrival of the request and its answer; earlier, the
  // message might not be posted at all.
  await waitFor(() => expect(getPosted()).toHaveLength(1));
  await identity.clear();
  expect(await sending).toBe(false);
  // The platform has the message in spite of the error, and whoever signs in next would see an alert.
  expect([get(id).text, alertQueue.getCurrent()]).toEqual(['', undefined]);
});
