import '@/core/store/account/account';
import { getUserProfile } from '@/core/store/account/actions';
import { reset } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import { getConversationTypingMembers, setUsers } from '@/core/store/typing/typing';
import { getWorkspaceUnreadCount } from '@/core/unread/selectors';
import { updateConversationStatus } from '@/features/inbox/state/batchActions';
import { EMPTY_FILTERS_PAYLOAD } from '@/features/inbox/state/filters';
import { addNewConversation } from '@/features/inbox/state/inbox';
import '@/features/inbox/state/inboxes';
import { fetchConversations, fetchInboxes, getConversationDetails } from '@/features/inbox/state/actions';
import { selectFilteredConversations } from '@/features/inbox/state/selectFilteredConversations';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { getIdFromTimelineObject } from '@/features/timeline/logic/getIdFromTimelineObject';
import '@/features/timeline/state/attachments';
import { getTimeline, readMessage } from '@/features/timeline/state/actions';
import { getNotes } from '@/features/timeline/state/noteActions';
import { getChatNotes } from '@/features/timeline/state/notes';
import { getChatMessages } from '@/features/timeline/state/selectors';
import type { Conversation } from '@/model/conversation';
import { EMPTY_PAGE } from '@/model/page';
import type { CurrentUser } from '@/model/people';
import { getLightStringFromDocument } from '@/model/richText';
import type { TimelineEvent } from '@/model/teamChat';
import type { TimelineMessage, TimelineNote } from '@/model/timeline';
import { applyLive, type LiveChange } from '../liveQueue';
import { applyAssignees, applyInboxChange, applySnooze, applyStatus } from './applyConversations';
import { applyMessageUpdate, applyNewMessage } from './applyMessages';
import { applyNote, applyNoteDeletion } from './applyNotes';
import { countItem, countMessage, countStatus } from './applyUnread';
import type { ListConversation, NewMessageEvent } from './types';

const at = (minute: number) => new Date(Date.UTC(2030, 0, 1, 12, minute)).toISOString();
const sales = { id: 'sales', name: 'Sales' };

type Message = Partial<TimelineMessage> & { id: string };
const toMessage = (minute: number, message: Message) =>
  ({
    timelineType: 'MESSAGE',
    timestamp: at(minute),
    payload: message.id,
    readStatus: 'UNREAD',
    deliveryStatus: 'READ',
    attachments: [],
    ...message,
  }) as unknown as TimelineMessage;
const sent = { readStatus: 'READ', deliveryStatus: 'SENT', sentBySource: { id: 'ada' } } as Partial<TimelineMessage>;

/** The event of a new message, with the conversation after it. */
function written(minute: number, unreadCount: number, message: Message): NewMessageEvent {
  const lastActivity = { type: 'MESSAGE', sentAt: at(minute), payload: message.id } as const;
  const conversation = { id: 'a', status: 'OPEN', inbox: sales, lastActivity, unreadCount };
  return {
    conversation: conversation as Conversation,
    listConversation: { ...conversation, assignedUsers: [], openUntil: at(59) } as unknown as ListConversation,
    timelineObject: toMessage(minute, message),
  };
}
const changed = (minute: number, message: Message) =>
  applyMessageUpdate({ conversationId: 'a', timelineObject: toMessage(minute, message) });
const noted = (minute: number, noteId: string, content: string, isNew = false) =>
  applyNote(
    {
      timelineObject: {
        timelineType: 'NOTE',
        conversationId: 'a',
        noteId,
        content,
        timestamp: at(minute),
        writtenBy: { id: 'ada' },
      } as TimelineNote,
    },
    isNew,
  );
const assigned = applyNewMessage({
  ...written(2, 1, { id: 'second' }),
  timelineObject: {
    timelineType: 'USER_ASSIGNMENT',
    timestamp: at(3),
    operation: 'ADDED',
    assignedToUsers: [],
  } as never,
});

const getRow = () => getInboxConversationById(store.getState(), 'a');
const getEntries = () => getChatMessages(store.getState(), 'a');
const getPreview = () => getRow()?.lastActivity?.payload ?? getRow()?.lastActivity?.text;

beforeEach(async () => {
  await store.dispatch(reset());
  store.dispatch(
    addNewConversation({
      id: 'a',
      status: 'OPEN',
      inbox: sales,
      unreadCount: 0,
      lastActivity: { type: 'MESSAGE', sentAt: at(0), payload: 'before' },
    }),
  );
});

const first = applyNewMessage(written(1, 1, { id: 'first' }));
const second = applyNewMessage(written(2, 2, { id: 'second' }));
const answer = applyNewMessage(written(3, 2, { id: 'answer', ...sent }));
const answerToRead = applyNewMessage(written(3, 0, { id: 'answer', ...sent }));
const delivered = changed(3, { id: 'answer', ...sent, deliveryStatus: 'DELIVERED' });
const read = changed(3, { id: 'answer', ...sent, deliveryStatus: 'READ' });

test.each<[string, LiveChange[], { preview: string; unread: number; timeline?: string[] }]>([
  ['in order', [first, second], { preview: 'second', unread: 2, timeline: ['second', 'first'] }],
  ['doubled', [first, second, second, first], { preview: 'second', unread: 2, timeline: ['second', 'first'] }],
  ['swapped', [second, first], { preview: 'second', unread: 2, timeline: ['second', 'first'] }],
  [
    'an assignment, which has no preview and is not unread',
    [first, second, assigned],
    { preview: 'second', unread: 2 },
  ],
  ['delivery', [answer, delivered, read], { preview: 'answer', unread: 0, timeline: ['answer'] }],
  ['delivery, swapped', [read, answer, delivered], { preview: 'answer', unread: 0, timeline: ['answer'] }],
  [
    'delivery of an older message',
    [answer, applyNewMessage(written(4, 1, { id: 'thanks' })), read],
    { preview: 'thanks', unread: 1, timeline: ['thanks', 'answer'] },
  ],
  ['an answer by a colleague who has read all', [first, answerToRead], { preview: 'answer', unread: 0 }],
  ['a new note', [first, noted(2, 'n', 'Call him')], { preview: 'Call him', unread: 1 }],
  [
    'a new note that arrives before an older message',
    [noted(2, 'n', 'Call him'), first],
    { preview: 'Call him', unread: 1 },
  ],
  ['an older note that was mended', [second, noted(1, 'n', 'Call her')], { preview: 'second', unread: 2 }],
  [
    'a note deleted twice',
    [first, noted(0, 'n', '…'), ...Array(2).fill(applyNoteDeletion({ conversationId: 'a', noteId: 'n' }))],
    { preview: 'first', unread: 1, timeline: ['first'] },
  ],
])('messages and notes: %s', async (_, events, { timeline, ...row }) => {
  for (const event of events) applyLive(event);
  expect({ preview: getPreview(), unread: getRow()?.unreadCount }).toEqual(row);
  const entries = getEntries();
  const ids = entries.map(getIdFromTimelineObject);
  if (timeline) {
    expect(ids).toEqual(timeline);
    for (const entry of entries) expect(entry).toMatchObject({ deliveryStatus: 'READ' });
  }
  expect(new Set(ids).size).toBe(ids.length);
});

test('events change the status of a conversation, but never overwrite a change that the user is making', () => {
  const getStatus = () => getRow()?.status;
  applyLive(applyStatus({ conversationId: 'a', status: 'DONE' }));
  expect(getStatus()).toBe('DONE');

  const change = { ids: ['a'], status: 'OPEN' as const };
  store.dispatch(updateConversationStatus.pending('request', change));
  applyLive(applyStatus({ conversationId: 'a', status: 'DONE' }));
  expect(getStatus()).toBe('OPEN');
});

test('a new status does not create a conversation that is not stored', () => {
  applyLive(applyStatus({ conversationId: 'unknown', status: 'DONE' }));
  expect(getInboxConversationById(store.getState(), 'unknown')).toBeUndefined();
});

test('a conversation is snoozed until its time has come', () => {
  applyLive(applySnooze('SNOOZE_CREATED', { conversationId: 'a', timestamp: at(1), snoozedUntil: at(9) }));
  expect(getRow()).toMatchObject({ status: 'SNOOZED', snoozedUntil: at(9) });
  applyLive(applySnooze('SNOOZE_EXPIRED', { conversationId: 'a', timestamp: at(9) }));
  expect(getRow()).toMatchObject({ status: 'OPEN', snoozedUntil: null });
});

const reminder = { id: 'r', snoozeReminderAt: at(9) };
test.each([
  ['a reminder that is moved keeps its id', 'SNOOZE_UPDATED', at(5), { ...reminder, snoozeReminderAt: at(5) }],
  ['an event about the stored reminder leaves it as it is', 'SNOOZE_CREATED', at(9), reminder],
  ['a new reminder does not get the id of the old one', 'SNOOZE_CREATED', at(7), null],
  [
    'nothing is left of a reminder that a colleague has deleted',
    'SNOOZE_DELETED_BY_USER',
    at(9),
    { status: 'CANCELED' },
  ],
] as const)('%s', (_, kind, snoozedUntil, expected) => {
  store.dispatch(addNewConversation({ id: 'a', snoozeReminder: reminder }));
  applyLive(applySnooze(kind, { conversationId: 'a', timestamp: at(2), snoozedUntil }));
  expect(getRow()?.snoozeReminder).toEqual(expected);
});

test('a conversation disappears when it is moved to an inbox that the user may not see', () => {
  const closed = { id: 'closed', name: 'Closed', accessAllowed: false, notificationsEnabled: true };
  store.dispatch(fetchInboxes.fulfilled([closed], 'request'));
  applyLive(applyInboxChange({ conversationId: 'a', inboxId: 'closed' }));
  expect(getRow()).toBeUndefined();
});

test.each([
  ['DONE', applyStatus({ conversationId: 'new', status: 'DONE' })],
  ['OPEN', applySnooze('SNOOZE_DELETED_BY_USER', { conversationId: 'new', timestamp: at(2) })],
] as const)('a change to %s during the first load of a conversation beats the older answer', (status, change) => {
  const argument = { filters: { ...EMPTY_FILTERS_PAYLOAD, status: 'SNOOZED' as const } };
  const items = [{ id: 'new', status: 'SNOOZED', unreadCount: 2 } as Conversation];
  store.dispatch(fetchConversations.pending('load', argument));
  applyLive(change);
  store.dispatch(
    fetchConversations.fulfilled({ items, page: { current: 0, next: null, previous: null } }, 'load', argument),
  );
  // Closing a conversation also marks it as read.
  const unreadCount = status === 'DONE' ? 0 : 2;
  expect(getInboxConversationById(store.getState(), 'new')).toMatchObject({ status, unreadCount });
});

test.each([
  ['message', applyNewMessage(written(1, 0, { id: 'one', ...sent }))],
  ['note', noted(1, 'n', 'Hello', true)],
])('a colleague is no longer shown as typing once the %s has arrived', (_, arrival) => {
  const typing = { conversationId: 'a', sentAt: new Date().toISOString(), type: 'NOTE' } as const;
  store.dispatch(
    setUsers([
      { ...typing, userId: 'ada' },
      { ...typing, userId: 'bob' },
    ]),
  );
  applyLive(arrival);
  expect(getConversationTypingMembers(store.getState(), 'a')).toMatchObject([{ userId: 'bob' }]);
});

test('an event during a load does not replace a newer activity in the answer', () => {
  const argument = { filters: EMPTY_FILTERS_PAYLOAD };
  const newest = { type: 'MESSAGE', sentAt: at(5), payload: 'newest' };
  const items = [{ id: 'a', status: 'OPEN', lastActivity: newest } as Conversation];
  store.dispatch(fetchConversations.pending('load', argument));
  applyLive(first);
  store.dispatch(
    fetchConversations.fulfilled({ items, page: { current: 0, next: null, previous: null } }, 'load', argument),
  );
  expect(getPreview()).toBe('newest');
});

test('an answer to the customer during a load does not bring back the unread count from before that', () => {
  const argument = { filters: EMPTY_FILTERS_PAYLOAD };
  const items = [{ id: 'a', status: 'OPEN', unreadCount: 0 } as Conversation];
  applyLive(second);
  store.dispatch(fetchConversations.pending('load', argument));
  applyLive(answer);
  store.dispatch(
    fetchConversations.fulfilled({ items, page: { current: 0, next: null, previous: null } }, 'load', argument),
  );
  expect(getRow()?.unreadCount).toBe(0);
});

test.each([
  ['status', applyStatus({ conversationId: 'a', status: 'OPEN' })],
  ['reminder', applySnooze('SNOOZE_EXPIRED', { conversationId: 'a', timestamp: at(2) })],
])(
  'a conversation of which only a note is known is loaded after a change of its %s, before a list shows it',
  async (_, change) => {
    await store.dispatch(reset());
    applyLive(noted(1, 'note', 'Please answer'));
    // The same event can arrive again while the conversation is loading.
    for (const event of [change, change]) applyLive(event);
    expect(selectFilteredConversations(store.getState(), 'OPEN')).toEqual([]);
    expect(getRow()).toMatchObject({ id: 'a', isLoading: true });
  },
);

test('a due reminder after a note shows a text until the platform has told the last message', () => {
  applyLive(noted(1, 'note', 'Call him'));
  applyLive(applySnooze('SNOOZE_EXPIRED', { conversationId: 'a', timestamp: at(2) }));
  expect(getRow()).toMatchObject({ isLoading: true, lastActivity: { snoozeExpiredAt: at(2), payload: 'Call him' } });

  // The same event once more, while the conversation is loading.
  store.dispatch(getConversationDetails.pending('load', 'a'));
  applyLive(applySnooze('SNOOZE_EXPIRED', { conversationId: 'a', timestamp: at(2) }));
  const lastActivity = { type: 'SNOOZE_EXPIRED', snoozeExpiredAt: at(2), payload: 'before' } as const;
  store.dispatch(getConversationDetails.fulfilled({ id: 'a', lastActivity } as Conversation, 'load', 'a'));
  expect(getPreview()).toBe('before');
});

test('the platform is asked what a conversation shows instead of a deleted note', () => {
  applyLive(noted(1, 'note', 'Call him'));
  applyLive(applyNoteDeletion({ conversationId: 'a', noteId: 'note' }));
  expect(getRow()?.isLoading).toBe(true);
});

test('when a colleague takes a limited user off a conversation, the platform is asked whether it is still there', () => {
  store.dispatch(getUserProfile.fulfilled({ id: 'ada', role: 'USER' } as CurrentUser, '', undefined));
  const assign = (...ids: string[]) => {
    applyLive(applyAssignees({ conversationId: 'a', users: ids.map((id) => ({ id })) }));
    return !!getRow()?.isLoading;
  };
  expect([assign('ada', 'bob'), assign('bob')]).toEqual([false, true]);
});

test('the notes of a contact include those that colleagues write in its other conversations', () => {
  const contact = { id: 'eve' };
  for (const id of ['a', 'b']) store.dispatch(addNewConversation({ id, contact } as Conversation));
  store.dispatch(getNotes.fulfilled({ notes: [], page: EMPTY_PAGE }, '1', { id: 'b', contactId: contact.id }));
  const getTexts = () => getChatNotes(store.getState(), 'b').map(({ content }) => getLightStringFromDocument(content));
  applyLive(noted(1, 'n', 'Call back'));
  expect(getTexts()).toEqual(['Call back']);
  applyLive(applyNoteDeletion({ conversationId: 'a', noteId: 'n' }));
  expect(getTexts()).toEqual([]);
});

test('an unknown conversation is listed with its unread messages, even if a newer note arrives first', async () => {
  await store.dispatch(reset());
  for (const event of [noted(4, 'note', 'Call him'), second, answer]) applyLive(event);
  const lastActivity = { type: 'NOTE', text: 'Call him' };
  expect(selectFilteredConversations(store.getState(), 'OPEN')).toMatchObject([{ unreadCount: 2, lastActivity }]);

  await store.dispatch(reset());
  for (const event of [noted(1, 'note', 'Call him'), answer]) applyLive(event);
  expect(getRow()).toMatchObject({ unreadCount: 2, lastActivity: { payload: 'answer' } });
});

test('a conversation without activity, whose record has no time, is listed with its first message', () => {
  store.dispatch(addNewConversation({ id: 'a', lastActivity: { type: 'MESSAGE' } }));
  expect(selectFilteredConversations(store.getState(), 'OPEN')).toEqual([]);
  applyLive(first);
  expect(selectFilteredConversations(store.getState(), 'OPEN')).toMatchObject([{ id: 'a', unreadCount: 1 }]);
});

test('a message that was read before its event arrives does not count as unread', () => {
  const event = written(1, 1, { id: 'first' });
  const messages = [event.timelineObject];
  store.dispatch(getTimeline.fulfilled({ id: 'a', messages, page: EMPTY_PAGE }, 'load', { id: 'a' }));
  const message = { conversationId: 'a', messageId: 'first' };
  store.dispatch(readMessage.pending('read', message));
  store.dispatch(readMessage.fulfilled(undefined, 'read', message));

  const workspace = { workspaceId: 'office', userId: 'me there' };
  const getCountsAfter = (one: NewMessageEvent) => {
    countMessage(one, workspace);
    applyLive(applyNewMessage(one));
    return { row: getRow()?.unreadCount, workspace: getWorkspaceUnreadCount(store.getState(), 'office') };
  };
  expect(getCountsAfter(event)).toEqual({ row: 0, workspace: 0 });
  expect(getCountsAfter(written(2, 1, { id: 'second' }))).toEqual({ row: 1, workspace: 1 });
});

test('every workspace counts its unread conversations and the unread messages of colleagues', () => {
  const workspace = { workspaceId: 'w', userId: 'me there' };
  const note = { timelineType: 'NOTE', timestamp: at(3) } as TimelineNote;
  const said = (id: string, author: string, more = {}) =>
    countItem(
      {
        item: { id, type: 'MESSAGE', createdByUser: { id: 'x', globalId: author } },
        chat: { id: 'c', type: 'GROUP' },
        ...more,
      } as TimelineEvent,
      workspace,
    );
  const steps: [event: string, apply: () => void, count: number][] = [
    ['a customer writes', () => countMessage(written(1, 1, { id: 'first' }), workspace), 1],
    ['a note', () => countMessage({ ...written(3, 1, { id: '' }), timelineObject: note }, workspace), 1],
    ['a colleague reads and answers', () => countMessage(written(4, 0, { id: 'answer', ...sent }), workspace), 0],
    ['the customer writes again', () => countMessage(written(5, 1, { id: 'second' }), workspace), 1],
    ['the late event of an earlier answer', () => countMessage(written(4, 0, { id: 'x', ...sent }), workspace), 1],
    ['the conversation is closed', () => countStatus({ conversationId: 'a', status: 'DONE' }, workspace), 0],
    ['an answer to the customer', () => countMessage(written(4, 1, { id: 'answer', ...sent }), workspace), 0],
    ['the user writes to colleagues', () => said('1', 'me there'), 0],
    ['a colleague writes', () => said('2', 'ada'), 1],
    ["a colleague writes in the user's thread", () => said('3', 'ada', { parentId: 'p', isUserParticipant: true }), 2],
  ];
  for (const [event, apply, count] of steps) {
    apply();
    expect({ event, count: getWorkspaceUnreadCount(store.getState(), 'w') }).toEqual({ event, count });
  }
});
