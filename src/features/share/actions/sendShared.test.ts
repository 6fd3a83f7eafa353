/*
 * Runs sendShared against the simulated platform and checks what arrives there: the requests
 * received and the entries in the conversation's timeline. Most tests let a request fail in a
 * chosen way, then count the messages. Together they fix the rule that one share gives one
 * message, even if an answer is lost, the workspace changes or the sheet opens anew.
 */
import { waitFor } from '@testing-library/react';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { actIn } from '@/core/session/Actor';
import '@/core/store/account/account';
import { getUserProfile } from '@/core/store/account/actions';
import { store } from '@/core/store/store';
import type { InboxConversation } from '@/features/inbox/state/types';
import type { SharedItem } from '@/platform/shareBridge';
import { sendShared } from './sendShared';

beginAnew();

/**
 * Picks a WhatsApp conversation that stays open for over ten minutes (600,000 ms), so it cannot
 * expire during a test. Without openUntil, Date.parse('') gives NaN, the comparison is false and
 * the conversation is skipped.
 */
const findConversation = () => {
  const found = [...platform.workspace.conversations.values()].find(
    ({ type, openUntil, contactId }) =>
      type === 'WHATS_APP' &&
      Date.parse(openUntil ?? '') > Date.now() + 600_000 &&
      platform.workspace.contacts.get(contactId),
  );
  if (!found) throw new Error('No conversation can be answered');
  return found;
};
const sent = () => platform.control.received('POST /v4/messages').map(({ body }) => body);
const file: SharedItem = { type: 'text/plain', value: 'data:text/plain,list/list.txt' };

test('text and files are sent as one message to the address of the conversation', async () => {
  const { id, type, contactId, contactHandleId, channelId } = findConversation();
  // Give the contact another phone number before the one of the conversation: it must not be used.
  const handles = platform.workspace.contacts.get(contactId)?.handles;
  // The copy goes to the front, so code that simply took the first handle would send to "other"
  // and fail the check of the receiver below.
  handles?.unshift({ ...handles[0], id: 'other' } as (typeof handles)[0]);

  await sendShared({ id, type }, 'See this', [file]);
  // On this channel each file is an entry of its own.
  expect(platform.workspace.timelines.get(id)?.slice(-2)).toMatchObject([
    { attachments: [{ fileName: 'list.txt' }] },
    { payload: 'See this' },
  ]);
  expect(sent()).toMatchObject([{ receiver: { type: 'CHANNEL_AND_CONTACT_HANDLE', channelId, contactHandleId } }]);
});

test('a mail continues the chosen conversation instead of beginning a new one', async () => {
  const mail = [...platform.workspace.conversations.values()].find((one) => one.type === 'MAIL');
  // No files here, so the text alone must make a message.
  await sendShared(mail as InboxConversation, 'See this', []);
  expect(platform.workspace.timelines.get(mail?.id ?? '')?.at(-1)).toMatchObject({ text: 'See this' });
});

test('nothing is sent when a file cannot be uploaded', async () => {
  const { id, type } = findConversation();
  // The first file is fine and the second is not: uploads finish before the message is posted, so
  // one failure must hold back the whole message.
  await expect(sendShared({ id, type }, 'See this', [file, { type: 'file', value: 'nowhere:/x' }])).rejects.toThrow();
  expect(sent()).toEqual([]);
});

// With "after" true the platform stores the message and then drops the answer: the earlier "Look"
// and this one make 2, and the share succeeds. With false the request never takes effect: 1
// remains, and the share must fail.
test.each([
  ['has the message, though its answer was lost', true, 2],
  ['never got it', false, 1],
])('the platform %s', async (_, after, count) => {
  const { id, type } = findConversation();
  await store.dispatch(getUserProfile());
  // The same text, shared a moment ago, must not be taken for the lost message.
  await sendShared({ id, type }, 'Look', []);
  // The latest activity need not be a message.
  platform.control.colleagueNotes({ conversationId: id, text: 'Will send a picture' });
  platform.control.fault({ request: 'POST /v4/messages', after, drop: true });
  const sending = sendShared({ id, type }, 'Look', []);
  if (after) await sending;
  else await expect(sending).rejects.toThrow();
  expect(
    platform.workspace.timelines.get(id)?.filter((entry) => 'payload' in entry && entry.payload === 'Look'),
  ).toHaveLength(count);
});

// Without a time from the last activity, the search for the message starts at the present less
// CLOCK_TOLERANCE.
test('a message whose answer was lost is also found when the last activity has no time', async () => {
  const conversation = findConversation();
  conversation.lastActivity = { type: 'MESSAGE', payload: null };
  await store.dispatch(getUserProfile());
  platform.control.fault({ request: 'POST /v4/messages', after: true, drop: true });
  await expect(sendShared(conversation, 'Look', [])).resolves.toBeUndefined();
});

// The delay leaves time to switch workspaces between the request and its lost answer. The check
// must use the actor taken when sendShared began.
test('a message whose answer was lost is looked for in its own workspace, though another one was opened meanwhile', async () => {
  const { control, workspaceIds } = platform;
  control.fault({ request: 'POST /v4/messages', after: true, drop: true, delay: 100 });
  const sending = sendShared(findConversation(), 'Look', []);
  await waitFor(() => expect(sent()).toHaveLength(1));
  actIn(workspaceIds[1]);
  await store.dispatch(getUserProfile());
  await expect(sending).resolves.toBeUndefined();
});

// Press one posts, but both the answer and the check are lost, so the message is remembered. Press
// two finds it in the timeline and posts nothing: still 1. That clears the memory, so press three
// posts again: 2. The file's address differs each time, so the messages must be recognised by name
// and size.
test('a message whose arrival could not be checked without a connection is not sent by the next press', async () => {
  const conversation = findConversation();
  platform.control.fault({ request: 'POST /v4/messages', after: true, drop: true });
  platform.control.fault({ request: 'GET *timeline*', drop: true });
  let copies = 0;
  /** The sheet was closed and opened again, so the phone has copied the file once more. */
  const press = () => sendShared(conversation, 'Look', [{ ...file, value: `data:text/plain,${++copies}/list.txt` }]);
  await expect(press()).rejects.toThrow();
  await press();
  expect(sent()).toHaveLength(1);
  // Shared once more on purpose.
  await press();
  expect(sent()).toHaveLength(2);
});

test('a message that is being sent is not sent again from a sheet that was opened anew', async () => {
  const conversation = findConversation();
  // Both calls start before either has ended, so the second must join the first one's promise.
  await Promise.all([sendShared(conversation, 'Look', []), sendShared(conversation, 'Look', [])]);
  expect(sent()).toHaveLength(1);
});
