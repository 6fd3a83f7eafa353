/*
 * Sends messages, notes and team chat texts against a simulated platform and checks that they
 * either arrive exactly once or return to their composer with an alert. A typical test writes into
 * a composer in the store, sets a fault for one request, sends, and compares what the platform has
 * stored with what the composer holds. If the fault holds the request, no answer comes, and the
 * test restarts the app so that `checkInterrupted` finds out what happened. Store and alert queue
 * are shared, so a test closes its alert before it expects another.
 */
import { waitFor } from '@testing-library/react';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { navigate, navigationRef } from '@/core/navigation/navigationService';
import { getUserProfile } from '@/core/store/account/actions';
import '@/core/store/account/account';
import { logout, reset } from '@/core/store/lifecycle';
import { restored } from '@/core/store/restored';
import { store } from '@/core/store/store';
import { getConversationDetails } from '@/features/inbox/state/actions';
import { getTimeline } from '@/features/timeline/state/actions';
import '@/features/timeline/state/chat';
import { sendUnsentChatMessage } from '@/features/teamchat/actions/sendUnsentChatMessage';
import { getThreads } from '@/features/teamchat/state/chatActions';
import { getChatTimeline } from '@/features/teamchat/state/messageActions';
import { getChatMessages } from '@/features/timeline/state/selectors';
import type { TimelineMessage } from '@/model/timeline';
import { alertQueue } from '@/platform/alert';
import type { Fault } from '../../../../sandbox/control/Faults';
import { getEntries } from '../../../../sandbox/data/messages';
import type { ConversationRecord } from '../../../../sandbox/data/world';
import { answerAlert } from '../../../../test/answerAlert';
import { renderScreens } from '../../../../test/renderScreens';
import { textFile } from '../../../../test/textFile';
import { getNewPlace, getNotePlace, getRealId } from '../state/composer';
import { conversationBegun, ownerChanged, write } from '../state/composers';
import { getContent, getSending } from '../state/selectors';
import { followArrivals } from './followArrivals';
import { openComposer } from './newConversation';
import { checkInterrupted } from './outbox';
import { saveNewNote } from './saveNote';
import { sendToCustomer } from './sendToCustomer';
import { sendUnsentMessage } from './sendUnsentMessage';

// The app waits for seconds before it asks again whether a message has arrived.
jest.mock('@/core/helpers/sleep', () => ({ sleep: () => new Promise((resolve) => setTimeout(resolve, 20)) }));

beginAnew();
beforeAll(() => {
  // The outbox notes this owner when it sends, and `waitForArrival` gives up as soon as the store
  // names another one.
  store.dispatch(ownerChanged('jana'));
  followArrivals();
  renderScreens();
});
beforeEach(async () => {
  findCustomer();
  await store.dispatch(getUserProfile());
});

const SEND = 'POST /v4/messages';
const UPLOAD = 'POST /v1/files';
const TEXT = 'Your sofa is ready';
/** The signed-in user, on another device. */
const JANA = 'jana.petersen@tannhof.example';

/**
 * Chosen from the platform's data before each test. It has to be an open mail conversation that
 * accepts answers, because `getReceived` counts only mails.
 */
let conversation: ConversationRecord;
function findCustomer() {
  conversation = [...platform.workspace.conversations.values()].find(
    ({ type, status, closedForAnswers }) => type === 'MAIL' && status === 'OPEN' && !closedForAnswers,
  ) as ConversationRecord;
}

/** Opens a conversation that can be answered, or begins one with the same customer. Returns the id of its composer. */
async function open(place: 'an open conversation' | 'a new one') {
  const { id, contactId, contactHandleId, inboxId, channelId } = conversation;
  if (place === 'a new one') {
    const channel = { messageChannelConfiguration: { id: channelId }, contactHandleId };
    const beginning = { type: 'MAIL' as const, inboxId, contact: { id: contactId }, ...channel };
    // The beginning has to be in the store first: `openComposer` reads it there to add the
    // conversation to the inbox's table, and would otherwise treat the place as the id of an
    // existing conversation.
    store.dispatch(conversationBegun({ id: getNewPlace(beginning), beginning }));
    openComposer(getNewPlace(beginning));
    return getNewPlace(beginning);
  }
  await store.dispatch(getConversationDetails(id)).unwrap();
  navigate('Chat', { conversationId: id });
  return id;
}

/** For each time that the customer has received the text: in which conversation, and with how many files. */
function getReceived() {
  return [...platform.workspace.timelines].flatMap(([id, entries]) =>
    entries.flatMap((entry) => {
      if (entry.timelineType !== 'MAIL' || entry.text !== TEXT) return [];
      // The first element becomes `false` if another customer got the text, so a message that went
      // astray fails the comparison instead of being overlooked.
      const isSame = platform.workspace.conversations.get(id)?.contactId === conversation.contactId;
      return [[isSame && (id === conversation.id ? 'an open conversation' : 'a new one'), entry.attachments?.length]];
    }),
  );
}

/** Ends the app without a warning, and starts it with the state saved on the device. */
async function restart() {
  // Only the drafts and the messages being sent survive, as plain JSON. The copy has to be made
  // before `reset`. Everything else, such as the inbox's table, has to be loaded or added again.
  const kept = JSON.parse(JSON.stringify({ chatsDraft: store.getState().chatsDraft }));
  await store.dispatch(reset());
  store.dispatch(restored(kept));
  // The profile has to be there before the check: an entry counts as an arrival only if its writer
  // has the ids of the signed-in user.
  await store.dispatch(getUserProfile());
  await checkInterrupted();
}

/** Closes the alert if there is one. Returns whether there was. */
function closeAlert() {
  const alert = alertQueue.getCurrent();
  // The first button only closes the alert. Tests of the way back answer with the last one
  // instead.
  if (alert) alertQueue.answer(alert.id, alert.buttons[0]);
  return !!alert;
}

/**
 * With `there` the platform has the message and the composer is empty. With `back` the platform
 * has nothing, an alert appears and the contents are in the composer again.
 */
type Case = [what: string, fault: Fault, outcome: 'there' | 'back'];
/**
 * With `after` the platform stores the message before the fault strikes, so the same lost answer
 * can end either way. A refusal or a failed upload is final at once. After a lost connection or a
 * 504 the outbox asks up to three times, with pauses of one and two seconds between, which the
 * mocked `sleep` shortens to 20 ms each.
 */
const cases: Case[] = [
  ['the platform answers late', { request: SEND, delay: 200 }, 'there'],
  ['the platform refuses it', { request: SEND, status: 409 }, 'back'],
  ['a file cannot be uploaded', { request: UPLOAD, status: 503 }, 'back'],
  ['the connection is lost before the platform has the message', { request: SEND, drop: true }, 'back'],
  ['the connection is lost after the platform has the message', { request: SEND, drop: true, after: true }, 'there'],
  ['a gateway times out before the platform has the message', { request: SEND, status: 504 }, 'back'],
  ['a gateway times out after the platform has the message', { request: SEND, status: 504, after: true }, 'there'],
  ['the app is closed during the upload', { request: UPLOAD, hold: true }, 'back'],
  ['the app is closed before the platform has the message', { request: SEND, hold: true }, 'back'],
  ['the app is closed after the platform has the message', { request: SEND, hold: true, after: true }, 'there'],
];

describe.each(['an open conversation', 'a new one'] as const)('a message in %s', (where) => {
  test.each(cases)(
    '%s: either the customer gets it once, or it returns to the composer completely',
    async (_, fault, outcome) => {
      const place = await open(where);
      const plan = textFile('plan');
      store.dispatch(write({ id: place, text: TEXT, files: [plan], subject: 'Sofa' }));
      platform.control.fault(fault);
      const sending = sendUnsentMessage(place);
      // A held request never gets its answer, so `sending` cannot be awaited here. Wait until the
      // request is out, and with `after` also until the message is stored, or the restart would
      // come too early for the case.
      if (fault.hold) {
        await waitFor(() => expect(platform.control.received(fault.request)).toHaveLength(1));
        if (fault.after) await waitFor(() => expect(getReceived()).toHaveLength(1));
        await restart();
      } else expect(await sending).toBe(outcome === 'there');

      // Besides checking for the alert this removes it, so that it cannot be taken for one from
      // the second attempt.
      expect(closeAlert()).toBe(outcome === 'back');
      if (outcome === 'back') {
        expect(getReceived()).toEqual([]);
        expect(getContent(store.getState(), place)).toMatchObject({ text: TEXT, files: [plan], subject: 'Sofa' });
        // After a restart a conversation that exists only on the phone is missing from the inbox's
        // table. Opening its composer adds it again. The fault is used up by now, so the second
        // attempt gets through.
        openComposer(place);
        expect(await sendUnsentMessage(place)).toBe(true);
      }
      // One element means that the customer got it once, `where` that it is in the right
      // conversation, and 1 that the file came along.
      expect(getReceived()).toEqual([[where, 1]]);
      expect(getContent(store.getState(), place)).toMatchObject({ text: '', files: [] });
      expect(getSending(store.getState(), place)).toEqual([]);
    },
  );
});

const request = 'POST /teamchat/v1/messages';
/** The composers in which colleagues write to each other. */
const places = {
  'a note': () => {
    const { id: conversationId, contactId } = conversation;
    return {
      id: getNotePlace(conversationId),
      request: 'POST /v2/notes',
      send: () => saveNewNote({ conversationId, contactId }),
      getTexts: () =>
        getEntries(platform.workspace, conversationId).map((entry) => entry.timelineType === 'NOTE' && entry.content),
    };
  },
  'a team chat': () => {
    const [chatId = '', items = []] = [...platform.workspace.chatItems][0] ?? [];
    // A reply in a thread yields `false` instead of its text, so a message that landed in a thread
    // does not count as arrived in the chat.
    const getTexts = () => items.map(({ text, parentId }) => !parentId && text);
    return { id: chatId, request, send: () => sendUnsentChatMessage({ chatId }), getTexts };
  },
  'a thread': () => {
    const [chatId = '', items = []] = [...platform.workspace.chatItems][0] ?? [];
    // A thread has the id of the message that it hangs on, and its composer has the same id. Any
    // message of the chat will do.
    const threadId = items.find(({ type }) => type === 'MESSAGE')?.id ?? '';
    const getTexts = () => items.map(({ text, parentId }) => parentId === threadId && text);
    return { id: threadId, request, send: () => sendUnsentChatMessage({ chatId, threadId }), getTexts };
  },
};

describe.each(Object.entries(places))('%s', (_, getPlace) => {
  // Nothing is uploaded here, so the two upload cases drop out and eight of the ten remain. Their
  // faults are moved to the request of the place below.
  test.each(cases.filter(([, fault]) => fault.request === SEND))(
    '%s: either it arrives once, or it returns to the composer',
    async (_, fault, outcome) => {
      // Has to be called inside the test: when the cases are listed, no conversation has been
      // chosen yet.
      const { id, request, send, getTexts } = getPlace();
      const countTexts = () => getTexts().filter((text) => text === TEXT).length;
      store.dispatch(write({ id, text: TEXT }));
      platform.control.fault({ ...fault, request });
      const sending = send();
      if (fault.hold) {
        await waitFor(() => expect(platform.control.received(request)).toHaveLength(1));
        if (fault.after) await waitFor(() => expect(countTexts()).toBe(1));
        await restart();
      } else expect(await sending).toBe(outcome === 'there');

      // The pair is compared as a whole: an alert goes with no arrival, and silence with exactly
      // one.
      expect([closeAlert(), countTexts()]).toEqual(outcome === 'back' ? [true, 0] : [false, 1]);
      expect(getContent(store.getState(), id).text).toBe(outcome === 'back' ? TEXT : '');
      if (outcome === 'back') expect(await send()).toBe(true);
      expect([countTexts(), getContent(store.getState(), id).text]).toEqual([1, '']);
    },
  );
});

test('a message arrives once although the device was changing its network, and the answer was lost', async () => {
  const place = await open('an open conversation');
  store.dispatch(write({ id: place, text: TEXT }));
  // The device claims to be offline while the request goes out. The 504 is nevertheless an answer
  // and proves that the request left, so the outbox has to ask for the message instead of treating
  // it as refused.
  const network = jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  platform.control.fault({ request: SEND, status: 504, after: true });
  const hasArrived = await sendUnsentMessage(place);
  // Restored before the expectations, so that a failing one does not leave later tests offline.
  network.mockRestore();
  expect(hasArrived).toBe(true);
  expect([closeAlert(), getReceived().length]).toEqual([false, 1]);
});

// Five failures are more than the three checks after which a message counts as lost. So the test
// fails if an attempt that got no list of entries is counted as a check.
test.each<[string, Fault[]]>([
  ['has too many requests', [{ request: 'GET *', status: 429, times: 5 }]],
  [
    'does not renew the token',
    [
      { request: 'GET *', status: 401, times: 5 },
      { request: 'POST /oauth/token', status: 503, times: 5 },
    ],
  ],
])('a message whose answer was lost does not count as lost while the platform %s', async (_, faults) => {
  const place = await open('an open conversation');
  store.dispatch(write({ id: place, text: TEXT }));
  platform.control.fault({ request: SEND, drop: true, after: true });
  for (const fault of faults) platform.control.fault(fault);
  expect(await sendUnsentMessage(place)).toBe(true);
  expect([closeAlert(), getReceived().length, getContent(store.getState(), place).text]).toEqual([false, 1, '']);
});

// Both messages are held and then lost with the app. The check of the customer's message can
// finish, while that of the team chat goes on failing, so neither may wait for the other.
test('a lost message is reported although nobody knows yet whether one to colleagues has arrived', async () => {
  const customer = await open('an open conversation');
  const chat = places['a team chat']();
  for (const [id, fault, send] of [
    [chat.id, chat.request, chat.send],
    [customer, SEND, () => sendUnsentMessage(customer)],
  ] as const) {
    store.dispatch(write({ id, text: TEXT }));
    platform.control.fault({ request: fault, hold: true });
    void send();
    await waitFor(() => expect(platform.control.received(fault)).toHaveLength(1));
  }
  platform.control.fault({ request: 'GET /teamchat/*', status: 503, times: 1000 });
  // Not awaited yet: `checkInterrupted` resolves only when every message is decided, and the one
  // in the team chat stays open until the faults are cleared.
  const restarted = restart();
  await waitFor(() => expect(closeAlert()).toBe(true));
  // The customer's text is back. That of the team chat still counts as being sent, so its composer
  // stays empty.
  expect([customer, chat.id].map((id) => getContent(store.getState(), id).text)).toEqual([TEXT, '']);

  // Now the platform can say that the team chat does not have the message either, which brings the
  // second alert and the text.
  platform.control.clearFaults();
  await restarted;
  expect(closeAlert()).toBe(true);
  expect(getContent(store.getState(), chat.id).text).toBe(TEXT);
});

test('a photo sent without a text does not count as lost after a sign-out, which removes the files', async () => {
  store.dispatch(ownerChanged('jana'));
  const place = await open('an open conversation');
  store.dispatch(write({ id: place, files: [textFile('photo')] }));
  platform.control.fault({ request: SEND, hold: true, after: true });
  void sendUnsentMessage(place);
  // `getReceived` looks for the text, which this message does not have, so the name of the file
  // has to show that it is stored.
  await waitFor(() => expect(JSON.stringify(getEntries(platform.workspace, place))).toContain('photo.txt'));

  // Without text and files nothing would be left to recognise the message by. `markArrived`
  // therefore prefers the `sentFiles` noted with the message to the files themselves.
  await store.dispatch(logout());
  store.dispatch(ownerChanged('jana'));
  await store.dispatch(getUserProfile());
  await checkInterrupted();
  expect([closeAlert(), getSending(store.getState(), place)]).toEqual([false, []]);
});

test('the alert about a template that was lost with the app leads back to its new conversation', async () => {
  renderScreens();
  const place = await open('a new one');
  platform.control.fault({ request: SEND, hold: true });
  // A template does not come from the composer and does not return to it. The alert can therefore
  // find the place only by the id that `checkInterrupted` noted before it asked the platform.
  void sendToCustomer(place, {
    template: { payload: TEXT } as TimelineMessage,
    preparePayload: async () => ({ type: 'WHATS_APP_TEMPLATE', templateId: 't', variableValues: [] }),
  });
  await waitFor(() => expect(platform.control.received(SEND)).toHaveLength(1));
  // Leave the chat first: `openComposer` does not navigate to a chat that is in front, and the
  // last expectation would prove nothing.
  navigate('Main');
  await restart();
  await answerAlert('last');
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'Chat', params: { conversationId: place } });
});

test.each([
  [
    'the customer got a moment before',
    async (id: string) => {
      store.dispatch(write({ id, text: TEXT }));
      expect(await sendUnsentMessage(id)).toBe(true);
    },
  ],
  [
    'was sent on another device some minutes before',
    async (id: string) => {
      // Loaded before the other device writes, so the app does not know that entry. Only its time,
      // set back by 600,000 ms or ten minutes, tells it from the message that is sent next.
      await store.dispatch(getTimeline({ id })).unwrap();
      const [entry] = platform.control.colleagueAnswers({ conversationId: id, by: JANA, text: TEXT });
      Object.assign(entry ?? {}, { timestamp: new Date(Date.now() - 600_000).toISOString() });
    },
  ],
])('a lost first message is not mistaken for one with the same text that %s', async (_, sendEarlier) => {
  // The earlier text goes to another conversation of the same customer. A first message is looked
  // for in all of them, so it could be found there by mistake.
  await sendEarlier(await open('an open conversation'));
  const place = await open('a new one');
  store.dispatch(write({ id: place, text: TEXT }));
  platform.control.fault({ request: SEND, drop: true });
  expect(await sendUnsentMessage(place)).toBe(false);
  expect([closeAlert(), getContent(store.getState(), place).text]).toEqual([true, TEXT]);
});

test('a new conversation whose first answer was lost shows nothing from another one with the same customer', async () => {
  const place = await open('a new one');
  // This entry is as new as the message itself, and the search for a first message finds it too.
  // `markArrived` may add only entries of the conversation in which the message arrived.
  platform.control.colleagueAnswers({ conversationId: conversation.id, by: JANA, text: 'From another device' });
  store.dispatch(write({ id: place, text: TEXT }));
  platform.control.fault({ request: SEND, drop: true, after: true });
  expect(await sendUnsentMessage(place)).toBe(true);
  // By now the temporary id stands for a real one, under which the timeline is kept. The list has
  // to match in length too, so a second entry would fail.
  expect(getChatMessages(store.getState(), getRealId(place))).toMatchObject([{ text: TEXT }]);
});

test('messages sent quickly one after another in a team chat arrive in that order', async () => {
  const { id, request, send, getTexts } = places['a team chat']();
  // Only the first request is delayed. Without waiting for their turn, the second and third
  // message would overtake it.
  platform.control.fault({ request, delay: 200 });
  const texts = ['One', 'Two', 'Three'];
  const sendings = texts.map((text) => {
    store.dispatch(write({ id, text }));
    return send();
  });
  await Promise.all(sendings);
  // The chat already has older entries, so only the last three are compared.
  expect(getTexts().slice(-3)).toEqual(texts);
});

test('a lost message in a team chat that has not loaded is not mistaken for an older one with the same text', async () => {
  // Of this chat the list of threads loads only an old message.
  const { items: threads } = await store.dispatch(getThreads()).unwrap();
  const chatId = threads[0]?.parentMessage.chatId ?? '';
  const { id } = platform.control.colleagueWrites({ chatId, by: JANA, text: TEXT });
  const older = platform.workspace.chatItems.get(chatId)?.find((item) => item.id === id);
  // Ten minutes old and never loaded by the app: the text is the same, so the time has to show
  // that this is not the message being sent.
  Object.assign(older ?? {}, { createdAt: new Date(Date.now() - 600_000).toISOString() });

  store.dispatch(write({ id: chatId, text: TEXT }));
  platform.control.fault({ request, drop: true });
  expect(await sendUnsentChatMessage({ chatId })).toBe(false);
  expect(closeAlert()).toBe(true);
  expect(getContent(store.getState(), chatId).text).toBe(TEXT);
});

test('a text that returned to the composer leaves it again if its message turns up in the team chat after all', async () => {
  const { id: chatId, request, send } = places['a team chat']();
  store.dispatch(write({ id: chatId, text: TEXT }));
  platform.control.fault({ request, drop: true });
  expect(await send()).toBe(false);
  expect(closeAlert()).toBe(true);
  expect(getContent(store.getState(), chatId).text).toBe(TEXT);

  // Plays the lost message that arrives late: same writer, same text. The app learns of it only
  // when the timeline is loaded in the next step.
  platform.control.colleagueWrites({ chatId, by: JANA, text: TEXT });
  await store.dispatch(getChatTimeline({ id: chatId })).unwrap();
  expect(getContent(store.getState(), chatId).text).toBe('');
});

test('the alert about an unsent message leads back to the team chat that was left, but closes no sheet above it', async () => {
  renderScreens();
  const { id, request, send } = places['a team chat']();
  store.dispatch(write({ id, text: TEXT }));
  platform.control.fault({ request, status: 409 });
  expect(await send()).toBe(false);
  await answerAlert('last');
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'TeamchatChat', params: { id } });

  // This time the chat is still open beneath the sheet, so the same answer to the alert has to
  // leave the sheet in front.
  navigate('SingleSelect', { data: [], onSelect: () => {} });
  platform.control.fault({ request, status: 409 });
  expect(await send()).toBe(false);
  await answerAlert('last');
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'SingleSelect' });
});
