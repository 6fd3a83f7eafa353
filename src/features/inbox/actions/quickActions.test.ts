/*
 * Runs the menu entries for one or several conversations against a simulated platform and the real
 * store. Each test loads two open conversations, finds an entry by its title and presses it as a
 * user would, or dispatches the thunk directly. It then compares the platform's records, the app's
 * copies and the visible toast. Faults set on `platform.control` refuse, delay or drop requests,
 * which shows what is undone, what is loaded again and which messages appear.
 */
import { waitFor } from '@testing-library/react';
import { beginAnew, platform } from '@/core/api/testing/platform';
import '@/core/store/account/account';
import { getUserProfile } from '@/core/store/account/actions';
import { store } from '@/core/store/store';
import type { QuickActionEntry } from '@/design/quickActions/types';
import { Toast } from '@/design/toasts/Toast';
import '@/features/contacts/state/contacts';
import type { ConversationStatusValue } from '@/model/conversation';
import type { Role } from '@/model/people';
import { identity } from '@/platform/identity';
import { fetchInboxes, getConversationDetails } from '../state/actions';
import { updateAssignedMembers } from '../state/batchActions';
import { addNewConversation, removeConversation } from '../state/inbox';
import '../state/filters';
import '../state/inboxes';
import { getAssignOperations } from '../logic/assignments';
import { getSelectedConversations, selectConversation } from '../state/selection';
import { getInboxConversationById } from '../state/selectors';
import { snoozeConversation } from '../state/snoozeActions';
import { changeReadStatus } from './menuActions';
import { getHorizontalQuickActions, getVerticalQuickActions } from './quickActions';
import { getMultiSelectQuickActions, getVerticalQuickActionsForSelectedConversations } from './selectionQuickActions';

beginAnew();

/**
 * `getRecord` reads what the platform has stored and `get` what the app shows. A change that is
 * saved has to appear in both, and one that is refused in neither.
 */
const getRecord = (id: string) => platform.workspace.conversations.get(id);
const get = (id: string) => getInboxConversationById(store.getState(), id);

/** Two open conversations that the app has loaded. */
let ids: [string, string];
// The toast lives outside the store and could still be visible from the test before. The profile
// and the inboxes are loaded first, since the menus depend on the role and on the inboxes.
beforeEach(async () => {
  Toast.hide();
  await store.dispatch(getUserProfile());
  await store.dispatch(fetchInboxes());
  const open = [...platform.workspace.conversations.values()].filter(({ status }) => status === 'OPEN');
  ids = [open[0]?.id ?? '', open[1]?.id ?? ''];
  for (const id of ids) await store.dispatch(getConversationDetails(id));
});

/**
 * An entry without a title is a divider and appears as a dash, so the expected texts also fix
 * where the groups begin.
 */
const getTitles = (entries: QuickActionEntry[]) => entries.flatMap((entry) => ('title' in entry ? entry.title : '–'));
const close = jest.fn();
/**
 * Returns what the handler returns, so that a test can await the action. A missing title fails
 * with the list of those that exist, which is easier to read than an undefined handler.
 */
const press = (entries: QuickActionEntry[], title: string) => {
  const entry = entries.find((one) => 'title' in one && one.title === title);
  if (!entry || entry.type) throw new Error(`There is no "${title}" among ${getTitles(entries)}`);
  return entry.onPress?.(close);
};
const getMenu = (id: string) => [...getHorizontalQuickActions(id), ...getVerticalQuickActions(id)];

// The titles of a case may be split over several strings; they are joined before the comparison.
// No case has a "Call" row, because the conversation that is added has no contact with a phone
// number.
test.each<[ConversationStatusValue, Role, ...string[]]>([
  [
    'OPEN',
    'ADMIN',
    'Note, Assign, Label, Done, –, Remember later, Highlight, Search conversation, Move, Share with team, Mark as unread',
    'Report spam, Export conversation, –, Delete conversation, About this conversation',
  ],
  [
    'SNOOZED',
    'USER',
    'Note, Assign, Label, Open, –, Reminder in 2 days, Highlight, Search conversation, Share with team',
    'Report spam, Export conversation, –, About this conversation',
  ],
  ['SPAM', 'USER', 'Export conversation, No spam, Delete conversation'],
  ['ARCHIVED', 'USER', 'Export conversation, Move to inbox, Delete permanently'],
])('the menu of a conversation with the status %s for the role %s', async (status, role, ...titles) => {
  const { user } = store.getState().account;
  if (!user) throw new Error('Nobody is signed in');
  // Dispatching the fulfilled action by hand sets the role without a request.
  store.dispatch(getUserProfile.fulfilled({ ...user, role }, '', undefined));
  // 40 hours from now. The menu rounds this to "Reminder in 2 days".
  const snoozedUntil = new Date(Date.now() + 40 * 3_600_000).toISOString();
  store.dispatch(addNewConversation({ id: 'new', status, unreadCount: 0, snoozedUntil }));
  expect(getTitles(getMenu('new')).join(', ')).toBe(titles.join(', '));
  expect(getMenu('unknown')).toEqual([]);
});

test('there is no menu before the status is known', async () => {
  const [id] = ids;
  store.dispatch(removeConversation(id));
  const loading = store.dispatch(getConversationDetails(id));
  // Checked before the request is awaited, while the app does not know the status yet.
  expect(getMenu(id)).toEqual([]);
  await loading;
  expect(getTitles(getMenu(id))).toContain('Done');
});

const getToast = () => (Toast.getCurrent()?.isVisible ? Toast.getCurrent()?.props?.title : undefined);

test.each([
  ['Done', { status: 'DONE' }],
  ['Highlight', { highlighted: true }],
  ['Report spam', { status: 'SPAM' }],
  ['Delete conversation', { status: 'ARCHIVED' }],
])('"%s" is saved on the platform; if it is refused, it is undone and a message is shown', async (title, change) => {
  // The first conversation is changed without a fault. The fault is set only afterwards, so that
  // it meets the change of the second one.
  const [first, second] = ids;
  await press(getMenu(first), title);
  expect([getRecord(first), get(first)]).toMatchObject([change, change]);
  expect(getToast()).toBeUndefined();

  const before = get(second);
  platform.control.fault({ request: '* /v1/conversations/*', status: 409, body: { userErrorMessage: 'Not today' } });
  await press(getMenu(second), title);
  // The whole conversation is compared, not just the changed field: undoing has to leave no other
  // trace.
  expect(get(second)).toEqual(before);
  expect(getToast()).toBe(`Failed: ${title}\nNot today`);
});

test('assigning several conversations keeps the other assignees of each, and changes either all or none', async () => {
  const [ada, bob, eve] = [...platform.workspace.members.values()];
  if (!ada || !bob || !eve) throw new Error('Three colleagues are needed');
  const [first, second] = ids;
  for (const [id, assignedUsers] of [[first, [ada, bob]] as const, [second, [ada]] as const]) {
    // The platform's record and the app's copy are set to the same assignees, so that any later
    // difference comes from the change itself.
    Object.assign(getRecord(id) ?? {}, { assignedUserIds: assignedUsers.map((person) => person.id) });
    store.dispatch(addNewConversation({ id, assignedUsers: [...assignedUsers] }));
  }
  // Adds Eve and removes Ada. These are operations and not a final list of assignees, so one
  // change suits both conversations: Ada and Bob become Bob and Eve, while Ada alone becomes Eve.
  const { add, remove } = getAssignOperations([eve], [ada]);
  const change = { ids, members: [...add, ...remove] };
  const getNames = () => ids.map((id) => get(id)?.assignedUsers?.map(({ firstName }) => firstName));

  // jsdom reports a dropped connection on the console by itself.
  jest.spyOn(console, 'error').mockImplementationOnce(() => {});
  platform.control.fault({ request: 'PUT /v2/conversations/assignees', drop: true });
  await store.dispatch(updateAssignedMembers(change));
  // Without an answer the app cannot know whether the change was made: it has to ask the platform for the record.
  const getStored = ({ assignedUserIds = [] }: { assignedUserIds?: string[] } = {}) =>
    assignedUserIds.map((id) => platform.workspace.members.get(id)?.firstName);
  // Compares with whatever the platform has stored, in either outcome, and waits because the
  // records are loaded after the failure.
  await waitFor(() => expect(getNames()).toEqual(ids.map((id) => getStored(getRecord(id)))));
  expect(getToast()).toBe('Failed: Assign\nNo internet connection');

  // The same change again, this time with an answer.
  await store.dispatch(updateAssignedMembers(change));
  expect(getNames()).toEqual([[bob.firstName, eve.firstName], [eve.firstName]]);
  for (const id of ids) expect(getRecord(id)?.assignedUserIds).toContain(eve.id);
});

test('an action for several conversations changes all of them and ends the selection', async () => {
  for (const id of ids) store.dispatch(selectConversation(id));
  expect(getTitles(getMultiSelectQuickActions())).toEqual(['Done', 'Assign', 'Label', 'More']);
  await press(getVerticalQuickActionsForSelectedConversations(ids), 'Mark as unread');
  expect(getSelectedConversations(store.getState())).toEqual([]);
  // Marking as unread gives each conversation a count of one.
  expect(ids.map((id) => get(id)?.unreadCount)).toEqual([1, 1]);
});

test('an action for several conversations leaves out one that was deleted meanwhile', async () => {
  const [first, deleted] = ids;
  for (const id of ids) store.dispatch(selectConversation(id));
  // Deleted on the platform and removed from the app, but only after it was selected. The action
  // must neither fail because of it nor skip the other conversation.
  platform.workspace.conversations.delete(deleted);
  store.dispatch(removeConversation(deleted));
  await press(getMultiSelectQuickActions(), 'Done');
  await waitFor(() => expect(getRecord(first)?.status).toBe('DONE'));
  expect(getToast()).toBeUndefined();
});

test('the unread counts are loaded for the workspace of the change, even if another one is open by then', async () => {
  const [first, second = ''] = platform.workspaceIds;
  const getAsked = () => platform.control.received('GET /v1/conversations/unread');
  // The delay keeps the change open long enough to enter the second workspace before its answer
  // arrives. Waiting for the request to be received makes sure that it was sent from the first
  // one.
  platform.control.fault({ request: 'POST /v1/conversations/unread', delay: 50 });
  const change = changeReadStatus({ ids }, 'unread');
  await waitFor(() => expect(platform.control.received('POST /v1/conversations/unread')).toHaveLength(1));
  platform.enter(second);
  await change;
  await waitFor(() => expect(getAsked()).not.toHaveLength(0));
  // Exactly one request for the counts, and it names the workspace in which the change began.
  expect(getAsked().map(({ workspaceId }) => workspaceId)).toEqual([first]);
});

test.each([
  ['a change of the workspace', () => platform.enter(platform.workspaceIds[1])],
  ['a sign-out', () => identity.clear()],
])('a failure is not shown after %s', async (_, leave) => {
  // The failure arrives only after 50 ms, so `leave` runs while the request is still on its way.
  // The message would otherwise appear to a user, or in a workspace, that it does not concern.
  platform.control.fault({ request: 'PATCH /v1/conversations/*', delay: 50, status: 500 });
  const snoozing = store.dispatch(
    snoozeConversation({ conversationId: ids[0], date: new Date(Date.now() + 1e6).toISOString() }),
  );
  await leave();
  await snoozing;
  expect(getToast()).toBeUndefined();
});
