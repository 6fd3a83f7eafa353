import type { UnknownAction } from '@reduxjs/toolkit';
import { getActor } from '@/core/session/Actor';
import '@/core/store/account/account';
import { getUserProfile } from '@/core/store/account/actions';
import { reset } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import { fetchUnreadConversations } from '@/core/unread/fetchUnread';
import { deleteContact, setContact, updateContact } from '@/features/contacts/state/actions';
import { readMessage } from '@/features/timeline/state/actions';
import { addNote } from '@/features/timeline/state/noteActions';
import type { Conversation, ConversationLabel } from '@/model/conversation';
import { EMPTY_PAGE } from '@/model/page';
import type { CurrentUser, Person } from '@/model/people';
import type { TimelineNote } from '@/model/timeline';
import { fetchConversations, getConversationDetails } from './actions';
import {
  deleteConversations,
  moveConversations,
  toggleHighlight,
  updateAssignedLabels,
  updateAssignedMembers,
  updateConversationStatus,
  updateConversationsReadStatus,
} from './batchActions';
import { getAppliedFiltersCount } from './filterSelectors';
import { EMPTY_FILTERS_PAYLOAD, setFilters } from './filters';
import {
  addNewConversation,
  changeConversationStatus,
  removeConversation,
  updateConversationAssignedUsers,
  updateInbox,
  updateLabels,
} from './inbox';
import { selectFilteredConversations } from './selectFilteredConversations';
import {
  getAssignedLabelsToConversations,
  getAssignedMembersToConversations,
  getConversationContactAndHelpers,
  getConversationsInboxes,
  getInboxConversationById,
  getInboxHelperByStatus,
} from './selectors';
import { removeSnooze, snoozeConversation, updateSnooze } from './snoozeActions';
import type { InboxConversation, InboxFilters } from './types';

const ada = { id: 'ada', firstName: 'Ada' } as Person;
const bob = { id: 'bob', firstName: 'Bob' } as Person;
const eve = { id: 'eve', firstName: 'Eve' } as Person;
const urgent = { id: 'urgent', name: 'Urgent' } as ConversationLabel;

const at = (minute: number) => new Date(Date.UTC(2030, 0, 1, 12, minute)).toISOString();
const ago = (minutes: number) => ({ type: 'MESSAGE' as const, sentAt: at(-minutes) });
const conversation: InboxConversation = {
  id: 'a',
  type: 'SMS',
  status: 'OPEN',
  inbox: { id: 'sales', name: 'Sales' },
  inboxId: 'sales',
  contact: { id: 'eve', firstName: 'Eve', lastName: 'Dam', displayName: 'Eve Dam' },
  assignedUsers: [ada],
  labels: [urgent],
  unreadCount: 3,
  highlighted: false,
  lastActivity: { type: 'MESSAGE', sentAt: at(0), payload: 'Hello' },
  snoozedUntil: null,
  snoozeReminder: { id: 'r', status: 'DONE' },
};
const add = (...changes: Partial<InboxConversation>[]) => {
  for (const change of changes) store.dispatch(addNewConversation({ ...conversation, ...change }));
};
const get = (id = 'a') => getInboxConversationById(store.getState(), id);
const getIds = (status: 'OPEN' | 'DONE' = 'OPEN') =>
  selectFilteredConversations(store.getState(), status).map(({ id }) => id);

beforeEach(async () => {
  await store.dispatch(reset());
  add({});
});

const batch = { ids: ['a', 'unknown'] };
const own = { conversationId: 'a' };
const date = at(30);
const note: TimelineNote = {
  noteId: 'n',
  timelineType: 'NOTE',
  conversationId: 'a',
  contactId: 'eve',
  content: 'Call her',
  writtenBy: ada,
  timestamp: date,
  reactions: [],
};
type Phases = { pending: UnknownAction; rejected: UnknownAction };
const phases = <Argument>(
  {
    pending,
    rejected,
  }: {
    pending: (requestId: string, argument: Argument) => UnknownAction;
    rejected: (error: Error, requestId: string, argument: Argument) => UnknownAction;
  },
  argument: Argument,
): Phases => ({ pending: pending('1', argument), rejected: rejected(new Error(), '1', argument) });

test.each<[string, Phases, Partial<InboxConversation> | undefined]>([
  ['closing', phases(updateConversationStatus, { ...batch, status: 'DONE' }), { status: 'DONE', unreadCount: 0 }],
  ['marking as unread', phases(updateConversationsReadStatus, { ...batch, status: 'unread' }), { unreadCount: 1 }],
  ['reading', phases(readMessage, { conversationId: 'a', messageId: 'm' }), { unreadCount: 0 }],
  ['highlighting', phases(toggleHighlight, { id: 'a', highlighted: true }), { highlighted: true }],
  ['deleting', phases(deleteConversations, batch), undefined],
  [
    'moving out of sight',
    phases(moveConversations, { ...batch, inbox: { id: 'hr', name: 'HR', hasAccess: false } }),
    { inbox: { id: 'hr', name: 'HR' }, inboxId: 'hr', lastActivity: undefined },
  ],
  [
    'assigning',
    phases(updateAssignedMembers, { ...batch, members: [{ ...bob, operation: 'ADD' }] }),
    { assignedUsers: [ada, bob] },
  ],
  [
    'removing a label',
    phases(updateAssignedLabels, { ...batch, labels: [{ ...urgent, operation: 'REMOVE' }] }),
    { labels: [] },
  ],
  [
    'renaming the contact',
    phases(updateContact, {
      id: 'eve',
      conversationId: 'a',
      changes: [{ id: 'LAST_NAME', type: 'DEFAULT', data: { value: 'Day' } }],
    }),
    { contact: { id: 'eve', firstName: 'Eve', lastName: 'Day', displayName: 'Eve Day' } },
  ],
  [
    'snoozing',
    phases(snoozeConversation, { ...own, date }),
    { status: 'SNOOZED', snoozedUntil: date, snoozeReminder: { snoozeReminderAt: date } },
  ],
  [
    'moving a reminder',
    phases(updateSnooze, { ...own, id: 'r2', date }),
    { snoozedUntil: date, snoozeReminder: { id: 'r2', status: 'ACTIVE', snoozeReminderAt: date } },
  ],
  [
    'cancelling a reminder',
    phases(removeSnooze, { ...own, id: 'r' }),
    { status: 'OPEN', snoozedUntil: null, snoozeReminder: { status: 'CANCELED' } },
  ],
  [
    'noting',
    phases(addNote, { note }),
    { lastActivity: { type: 'NOTE', text: 'Call her', writtenBy: ada, createdAt: date } },
  ],
])('%s shows at once, and is undone after a failure', (...[, { pending, rejected }, changes]) => {
  store.dispatch(pending);
  expect(get()).toEqual(changes && { ...conversation, ...changes });
  expect(get('unknown')).toBeUndefined();
  store.dispatch(rejected);
  expect(get()).toEqual(conversation);
});

test('undoes only the refused change', () => {
  const { dispatch } = store;
  const add = (person: Person) => ({ ids: ['a'], members: [{ ...person, operation: 'ADD' as const }] });
  dispatch(updateAssignedMembers.pending('1', add(bob)));
  dispatch(updateAssignedMembers.pending('2', add(eve)));
  dispatch(updateAssignedMembers.rejected(new Error(), '1', add(bob)));
  dispatch(updateAssignedMembers.fulfilled(undefined, '2', add(eve)));
  expect(get()?.assignedUsers).toEqual([ada, eve]);

  const [spam, done] = [
    { ids: ['a'], status: 'SPAM' as const },
    { ids: ['a'], status: 'DONE' as const },
  ];
  dispatch(updateConversationStatus.pending('3', spam));
  dispatch(updateConversationStatus.pending('4', done));
  dispatch(updateConversationStatus.rejected(new Error(), '3', spam));
  expect(getIds('DONE')).toEqual(['a']);
  dispatch(updateConversationStatus.rejected(new Error(), '4', done));
  expect(getIds()).toEqual(['a']);
});

test('handles doubled live events and those of unknown conversations', () => {
  const { dispatch } = store;
  add(
    { id: 'b', contact: { id: 'adam' }, lastActivity: { type: 'NOTE', createdAt: at(5) } },
    { id: 'c', lastActivity: { type: 'NOTE' } },
  );
  for (const _ of ['once', 'twice']) {
    dispatch(addNewConversation({ id: 'a', lastActivity: { type: 'MESSAGE', sentAt: at(9) } }));
    dispatch(addNewConversation({ id: 'new', status: 'OPEN', lastActivity: { type: 'MESSAGE', sentAt: at(7) } }));
    dispatch(updateConversationAssignedUsers({ conversationId: 'a', users: [{ id: 'bob' }, { id: 'ada' }] }));
    dispatch(updateInbox({ id: 'a', inbox: { id: 'hr', name: 'HR' } }));
    dispatch(changeConversationStatus({ conversationId: 'b', status: 'DONE' }));
    for (const conversationId of ['gone', 'new']) dispatch(updateLabels({ conversationId, labels: [urgent] }));
  }
  expect(getIds()).toEqual(['a', 'new']);
  expect(getIds('DONE')).toEqual(['b']);
  expect(get()).toMatchObject({ labels: [urgent], assignedUsers: [{ id: 'bob' }, ada], inboxId: 'hr' });
  expect(get('new')).toMatchObject({ labels: [urgent], assignedUsers: [] });
  expect(get('gone')).toBeUndefined();

  dispatch(removeConversation('new'));
  dispatch(deleteContact.fulfilled('eve', '1', { id: 'eve' }));
  expect([getIds(), getIds('DONE')]).toEqual([[], ['b']]);
});

test('gives news of a contact to each of their conversations, also what these did not know', () => {
  add({ id: 'b' }, { id: 'c', contact: { id: 'adam' } });
  store.dispatch(setContact({ id: 'eve', displayName: 'Eve Day', profileImageUrl: '/eve.png' }));
  const renamed = { ...conversation.contact, displayName: 'Eve Day', profileImageUrl: '/eve.png' };
  expect([get('a')?.contact, get('b')?.contact, get('c')?.contact]).toEqual([renamed, renamed, { id: 'adam' }]);
});

test.each<[Partial<InboxFilters>, string[], count: number]>([
  [{}, ['a', 'b', 'c'], 0],
  [{ assignmentStatus: ['ALL'] }, ['a', 'b', 'c'], 1],
  [{ assignmentStatus: ['OWN'] }, ['a'], 1],
  [{ assignmentStatus: ['UNASSIGNED'], readStatus: 'READ' }, ['c'], 2],
  [{ users: ['bob', 'carl'], conversationType: ['MAIL', 'SMS'] }, ['b'], 2],
  [{ conversationType: ['MAIL'] }, [], 1],
  [{ categories: [urgent], highlighted: true }, ['b'], 1],
  [{ inbox: { id: 'hr', name: 'HR' }, readStatus: 'UNREAD' }, ['b'], 1],
  // With this sorting only the platform decides about the order.
  [{ sortBy: { OPEN: 'OLDEST' } }, ['a', 'b', 'c'], 1],
  [{ sortBy: { DONE: 'OLDEST' } }, ['a', 'b', 'c'], 0],
])('the list with the filters %j', (filters, ids, count) => {
  add(
    { id: 'b', assignedUsers: [bob], highlighted: true, inbox: { id: 'hr', name: 'HR' }, lastActivity: ago(1) },
    { id: 'c', assignedUsers: [], labels: [], unreadCount: 0, lastActivity: ago(2) },
    { id: 'd', status: 'SPAM' },
  );
  store.dispatch(getUserProfile.fulfilled({ id: 'ada', role: 'ADMIN' } as CurrentUser, '', undefined));
  store.dispatch(setFilters({ filters: { ...EMPTY_FILTERS_PAYLOAD, ...filters } }));
  expect(getIds()).toEqual(ids);
  expect(getAppliedFiltersCount(store.getState())).toBe(count);

  store.dispatch(getUserProfile.fulfilled({ id: 'ada', role: 'USER' } as CurrentUser, '', undefined));
  expect(getIds()).toEqual(ids.filter((id) => id === 'a'));
});

test('keeps a conversation that has arrived below the rows of a further page, which overlaps with the list', () => {
  const filters: InboxFilters = { ...EMPTY_FILTERS_PAYLOAD, sortBy: { OPEN: 'OLDEST' } };
  const load = (ids: string[], current: number) => {
    const argument = { filters, page: current };
    store.dispatch(fetchConversations.pending('1', argument));
    const items = ids.map((id) => ({ ...conversation, id })) as Conversation[];
    const page = { current, next: current + 1, previous: null };
    store.dispatch(fetchConversations.fulfilled({ items, page }, '1', argument));
  };
  store.dispatch(setFilters({ filters }));
  load(['x', 'y'], 0);
  add({ id: 'new' });
  load(['y', 'z'], 1);
  expect(getIds()).toEqual(['x', 'y', 'z', 'new']);
});

test('a message that arrives before the answer to an own note stays the last activity', () => {
  store.dispatch(addNote.pending('1', { note }));
  const lastActivity = { type: 'MESSAGE' as const, sentAt: at(31), payload: 'Thanks' };
  add({ lastActivity });
  store.dispatch(addNote.fulfilled(note, '1', { note }));
  expect(get()?.lastActivity).toEqual(lastActivity);
});

test('a note that was written and deleted during a refresh does not stay the last activity', () => {
  const argument = { filters: EMPTY_FILTERS_PAYLOAD };
  const told = conversation as Conversation;
  store.dispatch(fetchConversations.pending('1', argument));
  add({ lastActivity: { type: 'NOTE', createdAt: at(5) } });
  // After the deletion the app asks for the conversation, and that answer arrives first.
  store.dispatch(getConversationDetails.pending('2', 'a'));
  store.dispatch(getConversationDetails.fulfilled(told, '2', 'a'));
  store.dispatch(fetchConversations.fulfilled({ items: [told], page: EMPTY_PAGE }, '1', argument));
  expect(get()?.lastActivity).toEqual(conversation.lastActivity);
});

test.each(['AbortError', 'NetworkError'])(
  'an earlier load of the details (%s) does not end the present one',
  (name) => {
    // A sheet above the chat loads them again.
    store.dispatch(getConversationDetails.pending('chat', 'a'));
    store.dispatch(getConversationDetails.pending('sheet', 'a'));
    store.dispatch(getConversationDetails.rejected({ name, message: '' }, 'chat', 'a'));
    expect(get()).toMatchObject({ isLoading: true, isError: false });
    store.dispatch(getConversationDetails.rejected({ name, message: '' }, 'sheet', 'a'));
    expect(get()).toMatchObject({ isLoading: false, isError: name !== 'AbortError' });
  },
);

test('the unread counts of the rows follow each load of the counters, except after a newer message', () => {
  const { workspaceId } = getActor();
  const list = { filters: EMPTY_FILTERS_PAYLOAD };
  add({ id: 'b' });
  store.dispatch(fetchConversations.pending('list', list));
  store.dispatch(fetchUnreadConversations.pending('1', workspaceId));
  store.dispatch(fetchUnreadConversations.pending('2', 'elsewhere'));
  add({ id: 'b', unreadCount: 4 });
  store.dispatch(fetchUnreadConversations.fulfilled([], '2', 'elsewhere'));
  expect(get()?.unreadCount).toBe(3);
  store.dispatch(fetchUnreadConversations.fulfilled([], '1', workspaceId));
  expect([get()?.unreadCount, get('b')?.unreadCount]).toEqual([0, 4]);
  // The new count is no reason to keep a row that the list no longer has.
  store.dispatch(fetchConversations.fulfilled({ items: [], page: EMPTY_PAGE }, 'list', list));
  expect(getIds()).toEqual(['b']);
});

test('shows the loaded rows if the last one has no message yet and there are further pages', () => {
  const argument = { filters: EMPTY_FILTERS_PAYLOAD };
  const items = [conversation, { ...conversation, id: 'empty', lastActivity: { type: 'MESSAGE' } }] as Conversation[];
  store.dispatch(fetchConversations.pending('1', argument));
  const page = { current: 0, next: 1, previous: null };
  store.dispatch(fetchConversations.fulfilled({ items, page }, '1', argument));
  expect(getIds()).toEqual(['a']);
});

test('a refresh that fails after a newer one has succeeded shows no failure', () => {
  const argument = { filters: EMPTY_FILTERS_PAYLOAD };
  store.dispatch(fetchConversations.pending('1', argument));
  store.dispatch(fetchConversations.pending('2', argument));
  store.dispatch(fetchConversations.fulfilled({ items: [], page: EMPTY_PAGE }, '2', argument));
  store.dispatch(fetchConversations.rejected(new Error(), '1', argument));
  expect(getInboxHelperByStatus(store.getState(), 'OPEN')?.isError).toBe(false);
});

test('keeps the same selector results when other conversations change', () => {
  add({ id: 'b', status: 'DONE' });
  const read = () => [
    selectFilteredConversations(store.getState(), 'OPEN'),
    getConversationContactAndHelpers(store.getState(), 'b'),
    store.getState().filters,
  ];
  const before = read();
  store.dispatch(addNewConversation({ id: 'b', unreadCount: 9, lastActivity: { type: 'MESSAGE', sentAt: at(50) } }));
  store.dispatch(setFilters({ filters: { ...EMPTY_FILTERS_PAYLOAD, categories: [] } }));
  read().forEach((value, index) => {
    expect(value).toBe(before[index]);
  });
});

test('finds the labels, members and inbox that several conversations share', () => {
  add({ id: 'b', assignedUsers: [bob, ada], labels: [] });
  const state = store.getState();
  expect(getAssignedMembersToConversations(state, ['a', 'b'])).toEqual([ada]);
  expect(getAssignedLabelsToConversations(state, ['a', 'b'])).toEqual([]);
  expect(getConversationsInboxes(state, ['a', 'b'])).toEqual({ id: 'sales', name: 'Sales' });
  expect(getConversationsInboxes(state, ['a', 'unknown'])).toEqual({ id: '', name: '' });
});
