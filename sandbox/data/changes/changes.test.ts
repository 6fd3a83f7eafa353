/*
 * Checks who receives the events of a change and how a customer's message affects the status. All
 * tests share one world and change its records in place, so each looks up a suitable conversation
 * at its start, and what one test changes stays changed for those after it.
 */
import { maySeeConversation } from '../access';
import { createWorld } from '../world';
import { changeAssignees, changeStatus, moveToInbox } from './conversationChanges';
import { writeAsCustomer } from './messageChanges';
import { snooze } from './snoozeChanges';

const world = createWorld();
const [workspace] = world.workspaces.values();
if (!workspace) throw new Error('The world is empty');
const [me] = workspace.members.values();
if (!me) throw new Error('The workspace is empty');

const findOpen = () => {
  const found = [...workspace.conversations.values()].find((one) => one.status === 'OPEN' && one.type === 'WHATS_APP');
  if (!found) throw new Error('No open conversation');
  return found;
};

test('members who lose access by the move of a conversation get the event about it', () => {
  const record = findOpen();
  // Has to be collected before the move, since access is judged by the current state of the
  // record.
  const before = [...workspace.members.values()].filter((member) => maySeeConversation(member, record));
  expect(before).toContain(me);
  // An inbox without this member, so that the move takes away their access.
  const closed = [...workspace.inboxes.values()].find((inbox) => !me.inboxIds.includes(inbox.id));
  const [event] = moveToInbox(workspace, record, closed?.id ?? '', me).events;
  expect(maySeeConversation(me, record)).toBe(false);
  expect(event).toMatchObject({ event: 'v1:conversations.inbox.changed', payload: { inboxId: closed?.id } });
  expect(event?.to).toMatchObject({ alsoMemberIds: expect.arrayContaining(before.map((member) => member.id)) });
});

test('a member who may only see their own conversations is told when one is taken from them', () => {
  const lena = [...workspace.members.values()].find(({ role }) => role === 'USER');
  const record = [...workspace.conversations.values()].find((one) => lena && maySeeConversation(lena, one));
  if (!lena || !record) throw new Error('Nobody sees only their own conversations');
  // Lena is removed by another call argument, `me`, so her id can reach the receivers through the
  // watchers from before the change.
  const [event] = changeAssignees(workspace, record, { add: [], remove: [lena.id] }, me).events;
  expect(event).toMatchObject({
    event: 'v1:conversations.assigned',
    to: { alsoMemberIds: expect.arrayContaining([lena.id]) },
  });
});

test('a message from the customer opens a snoozed or finished conversation, but not one in spam', () => {
  const record = findOpen();
  const write = () =>
    writeAsCustomer(world, workspace, record, { text: 'Hallo', files: [] }).events.map((one) => one.event);
  // 1e6 milliseconds are almost 17 minutes, so the message ends the snooze and not the clock.
  snooze(world, workspace, record, new Date(Date.now() + 1e6).toISOString(), me);
  expect(write()).toEqual(['v1:conversations.snooze.deleted.message', 'v3:messages.new']);
  expect(record.status).toBe('OPEN');
  changeStatus(workspace, record, 'DONE', me);
  // The second new entry of the timeline tells about the new status.
  expect(write()).toEqual(['v3:messages.new', 'v1:conversations.status', 'v3:messages.new']);
  // The change to DONE marked everything as read, so only the message written since then counts.
  expect(record).toMatchObject({ status: 'OPEN', unreadCount: 1 });
  changeStatus(workspace, record, 'SPAM', me);
  expect(write()).toEqual(['v3:messages.new']);
  expect(record.status).toBe('SPAM');
});
