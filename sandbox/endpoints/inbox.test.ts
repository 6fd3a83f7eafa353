/*
 * Tests the inbox endpoints over HTTP: listing, sending, unread counts, paging, snoozing and
 * labels. Requests go through the shared signed-in client, while the tests pick their records from
 * the sandbox's own data and let customers write through its control. The control is reset before
 * each test but the sign-in is kept, so a test looks up its records anew and must not rely on what
 * an earlier one changed.
 */
import type { Conversation, UnreadConversation } from '../../src/model/conversation';
import type { SendMessageResponse } from '../../src/model/message';
import type { PagedResponse } from '../../src/model/page';
import type { TimelineMessage, TimelineObject } from '../../src/model/timeline';
import { maySeeConversation } from '../data/access';
import { getEntries, isMessage } from '../data/messages';
import type { ConversationRecord } from '../data/world';
import { type Ask, signIn } from '../testing/httpClient';
import { beginWithSandbox, getWorkspace, sandbox } from '../testing/sandbox';
import { until } from '../testing/until';

let ask: Ask;
beginWithSandbox({ pace: 0.01 });
beforeAll(async () => {
  ask = await signIn();
});
beforeEach(() => sandbox.control.reset());

/**
 * Takes the first match and throws if there is none, so that changed demo data shows up as a clear
 * message and not as a puzzling failed expectation.
 */
const find = (test: (record: ConversationRecord) => boolean) => {
  const found = [...getWorkspace().conversations.values()].find(test);
  if (!found) throw new Error('The demo data has no such conversation');
  return found;
};

/**
 * Follows the server's next page until it is null. The path must already contain a query, because
 * the page is appended with "&".
 */
async function readAll<Item>(path: string): Promise<Item[]> {
  const items: Item[] = [];
  for (let page: number | null = 0; page !== null; ) {
    // Clients may name the page twice. Then the last one counts.
    const { body }: { body: PagedResponse<Item> } = await ask('GET', `${path}&page=0&page=${page}`);
    items.push(...body.items);
    page = body.page.next;
  }
  return items;
}

/**
 * The extra fields are spread last, so they override the defaults: a test can pass its own file
 * ids or a message to reply to.
 */
const send = (conversationId: string, text: string | null, more: object = {}) =>
  ask<SendMessageResponse>('POST', '/v4/messages', {
    payload: { type: 'TEXT_MESSAGE', payload: text, subject: null, fileIds: [], replyTo: null, ...more },
    receiver: { type: 'CONVERSATION', conversationId },
  });

// Each case pairs a query with the same condition written as code. A repeated parameter such as
// "types" means either value, while different parameters must all hold.
test.each([
  ['status=OPEN', (one: Conversation) => one.status === 'OPEN'],
  ['types=MAIL&types=SMS&readStatus=UNREAD', (one: Conversation) => /MAIL|SMS/.test(one.type) && one.unreadCount > 0],
  ['assigned=UNASSIGNED&highlighted=true', (one: Conversation) => !one.assignedUsers.length && one.highlighted],
])('the pages together contain all conversations with %s', async (filter, fits) => {
  // The small page size is meant to cross page borders, where a skipped or repeated conversation
  // would break the comparison below.
  const items = await readAll<Conversation>(`/v6/conversations?${filter}&sorting=NEWEST&size=7`);
  const workspace = getWorkspace();
  // Relies on the default sign-in being the first member in the workspace's map.
  const [me] = workspace.members.values();
  const visible = [...workspace.conversations.values()].filter((one) => me && maySeeConversation(me, one));
  // One huge page without a filter or a sorting. Since toEqual also compares the order, the
  // default sorting has to agree with NEWEST.
  const all = await readAll<Conversation>('/v6/conversations?size=100000000');
  expect(all).toHaveLength(visible.length);
  // Without this, a filter that matches nothing would pass, as two empty lists are equal.
  expect(items.length).toBeGreaterThan(0);
  expect(items).toEqual(all.filter(fits));
  // A page past the end is an empty page without a successor, not an error.
  const beyond = await ask<PagedResponse<Conversation>>('GET', `/v6/conversations?${filter}&size=7&page=999`);
  expect(beyond.body).toMatchObject({ items: [], page: { next: null } });
});

test('a parameter that the endpoint does not know is refused, since it would have no effect', async () => {
  // The same request without the extra parameter succeeds, which proves that "colour" causes the
  // refusal.
  expect((await ask('GET', '/v6/conversations?size=1')).status).toBe(200);
  expect((await ask('GET', '/v6/conversations?size=1&colour=red')).status).toBe(400);
});

test('a member with the role USER sees only conversations assigned to them', async () => {
  const asLena = await signIn('lena.vogt@tannhof.example');
  const { body } = await asLena<PagedResponse<Conversation>>('GET', '/v6/conversations?size=9999');
  // Keeps the loop below from passing on an empty or nearly empty list.
  expect(body.items.length).toBeGreaterThan(5);
  for (const one of body.items) expect(one.assignedUsers.map((user) => user.firstName)).toContain('Lena');
  // A conversation assigned to nobody is also closed to this role, and asking for it directly
  // gives 403.
  const foreign = find((one) => one.assignedUserIds.length === 0);
  expect((await asLena('GET', `/v2/conversations/${foreign.id}/`)).status).toBe(403);
});

test('files and text become separate messages, which are delivered and read', async () => {
  const record = find((one) => one.type === 'WHATS_APP' && one.status === 'OPEN' && one.unreadCount > 0);
  const fileIds = [...getWorkspace().files.keys()].slice(0, 2);
  const asked = getEntries(getWorkspace(), record.id).findLast((entry) => 'payload' in entry);
  const { body } = await send(record.id, 'Anbei', { fileIds, replyTo: asked?.id });
  const sent = body.objects as TimelineMessage[];
  // Two files and one text make three messages: one for each file with an empty payload, then the
  // text without attachments.
  expect(sent.map((one) => [one.payload, one.attachments?.map((file) => file.fileId)])).toEqual([
    ['', [fileIds[0]]],
    ['', [fileIds[1]]],
    ['Anbei', []],
  ]);
  // The gallery sorts by the times of the files, so those of separate messages must differ.
  expect(new Set(sent.map(({ timestamp }) => timestamp)).size).toBe(3);
  for (const { attachments, timestamp } of sent)
    for (const file of attachments ?? []) expect(file.sentAt).toBe(timestamp);
  expect(sent[2]?.repliedToMessage?.id).toBe(asked?.id);
  // The delivery status changes by timers after the response, so it has to be polled.
  await until(() => {
    const messages = getEntries(getWorkspace(), record.id).filter(isMessage);
    return messages.slice(-3).every((message) => message.deliveryStatus === 'READ');
  });
  // The timeline answers with the newest first, so its first three entries are the sent ones in
  // reverse.
  const path = `/v9/conversations/${record.id}/timeline?types=MESSAGE&size=3`;
  const { items } = (await ask<PagedResponse<TimelineMessage>>('GET', path)).body;
  expect(items.map((one) => [one.id, one.deliveryStatus])).toEqual(sent.toReversed().map((one) => [one.id, 'READ']));
});

test('after the reply window only templates are accepted, until the customer writes again', async () => {
  // ISO times in UTC can be compared as text. A null would become an empty string and count as
  // past, which the next expectation rules out.
  const { openUntil, id } = find((one) => one.type === 'WHATS_APP' && (one.openUntil ?? '') < new Date().toISOString());
  expect(openUntil).toBeTruthy();
  expect((await send(id, 'Hallo?')).status).toBe(409);
  const [template] = [...getWorkspace().templates.values()].filter((one) => one.type === 'WHATS_APP');
  // The values fill the template's gaps in their order: name, date, then time span, as the
  // expected text below shows.
  const payload = {
    type: 'WHATS_APP_TEMPLATE',
    templateId: template?.id,
    variableValues: ['Ada', '3.4.', '8 und 11 Uhr'],
  };
  const receiver = { type: 'CONVERSATION', conversationId: id };
  const { body } = await ask<SendMessageResponse>('POST', '/v4/messages', { payload, receiver });
  expect(body.objects).toMatchObject([
    { payload: 'Hallo Ada, wir liefern am 3.4. zwischen 8 und 11 Uhr.', headerFormatType: 'TEXT' },
  ]);
  // The fields of a header need values too.
  Object.assign(template ?? {}, { header: { type: 'TEXT', headerDocument: template?.body } });
  // The template was changed in the sandbox's own data, so the very request that succeeded above
  // now has too few values.
  expect((await ask('POST', '/v4/messages', { payload, receiver })).status).toBe(400);
  // A message from the customer opens the reply window again, so plain text is accepted. Blank
  // text is still refused.
  sandbox.control.customerWrites({ conversationId: id, text: 'Ja?' });
  expect((await send(id, 'Schön, dass Sie da sind')).status).toBe(200);
  expect((await send(id, ' ')).status).toBe(409);
});

test('the unread counts of all endpoints agree after each change', async () => {
  const { id } = find((one) => one.status === 'DONE' && one.type === 'WHATS_APP');
  // Collects the count from the unread list, the timeline and the conversation itself. A
  // conversation that is missing from the list counts as 0 there.
  const count = async () => {
    const list = (await ask<UnreadConversation[]>('GET', '/v1/conversations/unread')).body;
    const { items } = (await ask<PagedResponse<TimelineObject>>('GET', `/v9/conversations/${id}/timeline?size=100`))
      .body;
    const { unreadCount, status } = (await ask<Conversation>('GET', `/v2/conversations/${id}/`)).body;
    // Counts only within the 100 entries requested, so the conversation chosen must not have more
    // unread messages than fit there.
    const unread = items.filter((one) => isMessage(one) && one.readStatus === 'UNREAD').length;
    return { list: list.find((one) => one.id === id)?.unreadCount ?? 0, unread, unreadCount, status };
  };
  const all = (number: number, status = 'OPEN') => ({ list: number, unread: number, unreadCount: number, status });
  expect(await count()).toEqual(all(0, 'DONE'));
  const [first] = sandbox.control.customerWrites({ conversationId: id, text: 'Noch eine Frage' });
  // The text and the file count as separate messages, so the count goes from 1 to 1 + 2 = 3.
  // Writing has also reopened the finished conversation.
  sandbox.control.customerWrites({ conversationId: id, text: 'Sind Sie da?', files: ['photo.png'] });
  expect(await count()).toEqual(all(3));
  // Reading the oldest of the three leaves the later two unread.
  await ask('PUT', `/v1/messages/${first?.id}/read`);
  expect(await count()).toEqual(all(2));
  await ask('POST', '/v1/conversations/read', { conversationsIds: [id] });
  expect(await count()).toEqual(all(0));
  // Marking as unread gives 1, not the 3 from before.
  await ask('POST', '/v1/conversations/unread', { conversationsIds: [id] });
  expect(await count()).toEqual(all(1));
  // Moving the conversation to spam also clears its unread count.
  await ask('PATCH', '/v1/conversations/status', { status: 'SPAM', conversationsIds: [id] });
  expect(await count()).toEqual(all(0, 'SPAM'));
});

test('find-page returns the page that contains the entry', async () => {
  // The longest timeline has the best chance of spanning several pages, so that always answering 0
  // would be noticed.
  const [longest] = [...getWorkspace().timelines].sort(([, a], [, b]) => b.length - a.length);
  const [id, timeline] = longest ?? ['', []];
  const messageId = timeline.find(isMessage)?.id;
  const noteId = timeline.find((entry) => entry.timelineType === 'NOTE')?.noteId;
  for (const [kind, entryId] of Object.entries({ messages: messageId, notes: noteId })) {
    // Both requests need the same size, since the page depends on it: counted from 0, the entry at
    // index 45 is on page 2 with a size of 20.
    const path = `/v1/${kind}/${entryId}/find-page?conversationId=${id}&size=20`;
    const { page } = (await ask<{ page: number }>('GET', path)).body;
    const { items } = (
      await ask<PagedResponse<TimelineObject>>('GET', `/v9/conversations/${id}/timeline?size=20&page=${page}`)
    ).body;
    const ids = items.map((entry) => (entry.timelineType === 'NOTE' ? entry.noteId : isMessage(entry) && entry.id));
    expect(ids).toContain(entryId);
  }
  // The id of a message is not accepted as that of a note.
  expect((await ask('GET', `/v1/notes/${messageId}/find-page?conversationId=${id}`)).status).toBe(404);
});

test('snoozing ends at its time, when it is cancelled, and with a message', async () => {
  const { id } = find((one) => one.status === 'OPEN' && one.type === 'WHATS_APP');
  const snooze = (milliseconds: number) =>
    ask<Conversation>('PATCH', `/v1/conversations/${id}`, {
      status: 'SNOOZED',
      snoozedAt: new Date(Date.now() + milliseconds).toISOString(),
    });
  const getState = async () => {
    const { status, lastActivity, snoozeReminder } = (await ask<Conversation>('GET', `/v2/conversations/${id}/`)).body;
    return { status, lastActivity: lastActivity.type, reminder: snoozeReminder?.status };
  };
  // A time in the past is refused, so no snooze begins here.
  expect((await snooze(-1000)).status).toBe(409);
  const { snoozeReminder } = (await snooze(3_600_000)).body;
  // The request spells the status CANCELLED, but the reminder is then reported as CANCELED.
  await ask('PUT', `/v1/snooze-reminders/${snoozeReminder?.id}/status`, { status: 'CANCELLED' });
  expect(await getState()).toEqual({ status: 'OPEN', lastActivity: 'MESSAGE', reminder: 'CANCELED' });
  await snooze(3_600_000);
  // The snooze would last an hour, so it can only be the customer's message that ends it. The
  // reminder counts as cancelled, not as done.
  sandbox.control.customerWrites({ conversationId: id, text: 'Hallo' });
  expect(await getState()).toEqual({ status: 'OPEN', lastActivity: 'MESSAGE', reminder: 'CANCELED' });
  // This one is left to run out, which gives a different activity and a reminder that is DONE.
  await snooze(2_000);
  await until(() => getWorkspace().conversations.get(id)?.status === 'OPEN');
  expect(await getState()).toEqual({ status: 'OPEN', lastActivity: 'SNOOZE_EXPIRED', reminder: 'DONE' });
});

test('if one change of a batch is invalid, none is applied', async () => {
  const { id } = find((one) => one.labelIds.length === 0);
  const label = [...getWorkspace().labels.values()].find((node) => node.type === 'LABEL');
  const change = { labelId: label?.id, operation: 'ADD', conversationsIds: [id] };
  // The valid change comes first, so it would leave its label behind if the batch were applied one
  // by one. The second change fails once for its operation and once for its conversation.
  expect((await ask('PUT', '/v2/conversations/labels', [change, { ...change, operation: 'ADDED' }])).status).toBe(400);
  expect((await ask('PUT', '/v2/conversations/labels', [change, { ...change, conversationsIds: ['?'] }])).status).toBe(
    404,
  );
  expect(getWorkspace().conversations.get(id)?.labelIds).toEqual([]);
  // Adding the same label twice leaves it on the conversation once.
  await ask('PUT', '/v2/conversations/labels', [change, change]);
  expect(getWorkspace().conversations.get(id)?.labelIds).toEqual([label?.id]);
});
