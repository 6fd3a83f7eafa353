/*
 * Tests the team chat over HTTP and live connections, mostly from two sides: Jana, an
 * administrator, and Lena, who sees fewer conversations. The helpers at the top wrap the common
 * requests and return only the body, or its items. The tests then compare what different endpoints
 * and both members get after the same action: pages, unread counts, live events, shared messages
 * and group rights.
 */
import type { PagedResponse } from '../../src/model/page';
import type {
  TeamchatAttachment,
  TeamchatThread,
  TeamchatTimelineItem,
  UnreadChatEntry,
  V2Chat,
} from '../../src/model/teamChat';
import { type Ask, signIn } from '../testing/httpClient';
import { connectClient, join } from '../testing/liveClient';
import { beginWithSandbox, getMember, getWorkspace, sandbox } from '../testing/sandbox';
import { until } from '../testing/until';

const JANA = 'jana.petersen@tannhof.example';
const LENA = 'lena.vogt@tannhof.example';

let jana: Ask;
let lena: Ask;
// Stands before the sign-in below, which needs the running sandbox.
beginWithSandbox();
beforeAll(async () => {
  [jana, lena] = [await signIn(JANA), await signIn(LENA)];
});
// The tests write messages, read them and change groups. The reset gives each one the demo data
// again, while both members stay signed in.
beforeEach(() => sandbox.control.reset());

/**
 * The large size puts all chats on one page, so that a search by name cannot miss one.
 */
const getChats = async (ask: Ask) =>
  (await ask<PagedResponse<V2Chat>>('GET', '/teamchat/v1/chats?size=9999')).body.items;
async function getGroup(ask: Ask, name: string): Promise<V2Chat> {
  const found = (await getChats(ask)).find((chat) => chat.name === name);
  if (!found) throw new Error(`The demo data has no group "${name}"`);
  return found;
}
/**
 * Without a query this returns the first page, which starts with the newest item.
 */
const getTimeline = async (ask: Ask, id: string, query = '') =>
  (await ask<PagedResponse<TeamchatTimelineItem>>('GET', `/teamchat/v2/chats/${id}/timeline?${query}`)).body;
const getThreads = async (ask: Ask) => (await ask<PagedResponse<TeamchatThread>>('GET', '/teamchat/v1/threads')).body;
const getUnread = async (ask: Ask) => (await ask<UnreadChatEntry[]>('GET', '/teamchat/v1/chats/unread')).body;
/**
 * A receiver with a chatId gets a new message, one with a messageId gets a reply in that message's
 * thread. Fields in more come last and can replace the type.
 */
const write = async (ask: Ask, receiver: object, text: string, more: object = {}) => {
  const payload = { type: 'MESSAGE', text, attachments: [], ...more };
  return (await ask<TeamchatTimelineItem>('POST', '/teamchat/v1/messages', { receiver, payload })).body;
};

test('the pages of a long chat contain all messages, and find-page returns the page of a message or file', async () => {
  const { id } = await getGroup(jana, 'Lagerfunk');
  const all = (await getTimeline(jana, id, 'size=9999')).items;
  expect(all.length).toBeGreaterThan(300);
  const paged: TeamchatTimelineItem[] = [];
  // Follows page.next until it is null, as a client does when scrolling. Pages count from 0.
  for (let page: number | null = 0; page !== null; ) {
    const answer = await getTimeline(jana, id, `page=${page}`);
    paged.push(...answer.items);
    page = answer.page.next;
  }
  // Equal lists mean that no item is lost, doubled or moved at the border between two pages.
  expect(paged).toEqual(all);
  // ISO times sort correctly as text, so sorting and reversing gives the expected order, newest
  // first.
  expect(all.map((item) => item.createdAt)).toEqual(
    all
      .map((item) => item.createdAt)
      .sort()
      .reverse(),
  );

  // The 20th item from the end. With more than 300 items its index is at least 281, which is page
  // 18 or later at 15 per page, so a wrong answer of 0 would be noticed.
  const old = all.at(-20);
  const place = `timeline/find-page?messageId=${old?.id}&size=15`;
  const { page } = (await jana<{ page: number }>('GET', `/teamchat/v1/chats/${id}/${place}`)).body;
  // The timeline is asked without a size, so this also checks that its default is the 15 given to
  // find-page.
  expect((await getTimeline(jana, id, `page=${page}`)).items).toContainEqual(old);

  const files = `/teamchat/v1/chats/${id}/attachments`;
  const { items } = (await jana<PagedResponse<TeamchatAttachment>>('GET', `${files}?size=9999`)).body;
  // Index 16 at 15 per page is on the second page, which has the number 1.
  const found = await jana<{ page: number }>('GET', `${files}/find-page?attachmentId=${items[16]?.id}&size=15`);
  expect(found.body.page).toBe(1);
});

test('the unread counts of all endpoints agree, and a reply counts only for participants of its thread', async () => {
  const { id } = await getGroup(jana, 'Lagerfunk');
  // A thread is found by the id of its first message and a chat by its own id. No entry means that
  // nothing is unread, so it counts as 0.
  const getEntry = async (ask: Ask, key: string) =>
    (await getUnread(ask)).find((one) => (one.type === 'THREAD' ? one.threadId : one.chatId) === key)
      ?.unreadMessageCount ?? 0;
  // The same number from three places: the items marked unread in the timeline, the count on the
  // chat, and the list of unread entries.
  const count = async () => {
    const { items } = await getTimeline(jana, id, 'size=9999');
    const { unreadMessageCount } = await getGroup(jana, 'Lagerfunk');
    return [items.filter((item) => item.isUnread).length, unreadMessageCount, await getEntry(jana, id)];
  };
  // The demo data may already contain unread messages, so the test counts from there.
  const before = (await count())[0] ?? 0;
  const first = await write(lena, { chatId: id }, 'Eins');
  await write(lena, { chatId: id }, 'Zwei');
  expect(await count()).toEqual([before + 2, before + 2, before + 2]);
  await jana('PUT', `/teamchat/v1/messages/${first.id}/read`);
  // Reading a message also reads all older ones, so of the whole chat only "Zwei" is left.
  expect(await count()).toEqual([1, 1, 1]);

  // Writes for a third member through the sandbox controls, without signing him in.
  const reply = (text: string) =>
    sandbox.control.colleagueWrites({ chatId: id, threadId: first.id, by: 'mehmet.oeztuerk@tannhof.example', text });
  reply('Dazu eine Frage');
  // Lena takes part because she wrote the first message. Jana has not written in the thread, so
  // the reply does not count for her yet.
  expect([await getEntry(lena, first.id), await getEntry(jana, first.id)]).toEqual([1, 0]);
  await write(jana, { messageId: first.id }, 'Ich auch');
  const latest = reply('Geklärt');
  // Lena has read none of the three replies. Jana takes part since her own reply, so only
  // "Geklärt" after it counts for her.
  expect([await getEntry(lena, first.id), await getEntry(jana, first.id)]).toEqual([3, 1]);
  const [thread] = (await getThreads(jana)).items;
  // replyCounts includes read replies and Jana's own, newMessageCount only what is unread for her.
  expect(thread).toMatchObject({ parentMessage: { id: first.id }, replyCounts: 3, newMessageCount: 1 });
  expect(thread?.lastMessages?.[0]?.id).toBe(latest.id);
  await jana('PUT', '/teamchat/v1/threads/read');
  expect((await getUnread(jana)).filter((one) => one.type === 'THREAD')).toEqual([]);
  // Reading all threads affects only the member who does it.
  expect(await getEntry(lena, first.id)).toBe(3);
});

test('all members of a chat get live events with their own unread state, and notifications unless they muted the chat', async () => {
  // Both connect and join before anything is written, since the test counts every event from the
  // first message on.
  const [janas, lenas] = [await connectClient(JANA), await connectClient(LENA)];
  await join(janas.client, `private-user-${getMember(JANA).globalId}`);
  await join(lenas.client, `private-user-${getMember(LENA).globalId}`);
  const { body: direct } = await lena<V2Chat>('POST', '/teamchat/v1/chats', {
    type: 'DIRECT',
    userId: getMember(JANA).id,
  });
  expect((await getChats(jana)).map((chat) => chat.id)).toContain(direct.id);
  // Archived on purpose: the message that follows has to open the chat again, which is checked
  // further down.
  await jana('PUT', `/teamchat/v1/chats/${direct.id}/status`, { status: 'ARCHIVED' });

  // Five actions follow: a message, a reaction, an edit, a reply and a deletion. Each has to reach
  // each of the two members as one event.
  const sent = await write(lena, { chatId: direct.id }, 'Hast du kurz Zeit?');
  await jana('PUT', `/teamchat/v1/messages/${sent.id}/reactions`, { operation: 'ADDED', emojiUnicode: '👍' });
  await lena('PUT', `/teamchat/v1/messages/${sent.id}`, { text: 'Hast du Zeit?' });
  await write(jana, { messageId: sent.id }, 'Ja');
  await lena('DELETE', '/teamchat/v1/messages', { ids: [sent.id] });
  const getHeard = ({ heard }: typeof janas) => heard.filter(({ event }) => event.startsWith('v2:teamchat'));
  // Events arrive after the responses, so the test waits for them. Five events on each side mean
  // that the authors get their own actions too.
  await until(() => getHeard(janas).length === 5 && getHeard(lenas).length === 5);
  const chat = { id: direct.id, type: 'DIRECT' };
  // The event for a new item has createdAt as an object with seconds, while the one for an update
  // has the ISO string.
  const seconds = Math.floor(Date.parse(sent.createdAt) / 1000);
  // The order counts here. isUserParticipant is false for Jana at first and true in the fourth
  // event, because that reply is her own.
  expect(getHeard(janas)).toMatchObject([
    {
      event: 'v2:teamchat.timeline.new',
      data: { item: { id: sent.id, isUnread: true, createdAt: { seconds } }, chat, isUserParticipant: false },
    },
    { event: 'v2:teamchat.reaction.updated', data: { timelineItemId: sent.id, operation: 'ADDED' } },
    { event: 'v2:teamchat.timeline.update', data: { item: { text: 'Hast du Zeit?', createdAt: sent.createdAt } } },
    { event: 'v2:teamchat.timeline.new', data: { parentId: sent.id, isUserParticipant: true } },
    { event: 'v2:teamchat.timeline.delete', data: { chatId: direct.id, itemId: sent.id } },
  ]);
  // The same first event, seen by its author: already read, and she takes part.
  expect(getHeard(lenas)[0]).toMatchObject({ data: { item: { isUnread: false }, isUserParticipant: true } });
  // The deleted message has a reply, so it stays in the timeline as an empty parent of its thread
  // instead of disappearing.
  expect((await getTimeline(jana, direct.id)).items[0]).toMatchObject({ type: 'DELETED_THREAD_PARENT', text: '' });
  expect((await getChats(jana)).find((one) => one.id === direct.id)?.status).toBe('OPEN');

  // Muted only now, so the first message still caused a notification and "Hallo?" must not.
  await jana('PUT', `/teamchat/v1/chats/${direct.id}/notifications`, { notificationStatus: 'MUTED' });
  await write(lena, { chatId: direct.id }, 'Hallo?');
  const rung = sandbox.control.pushes().filter((push) => push.memberId === getMember(JANA).id);
  // The array has to match in length too, so a second push to Jana would fail the test.
  expect(rung).toMatchObject([{ data: { notificationType: 'TC_NEW_MESSAGE_DIRECT', chatId: direct.id } }]);
});

test('a shared message contains the original, and counts as deleted when that is deleted', async () => {
  const { id: chatId } = await getGroup(jana, 'Lagerfunk');
  const workspace = getWorkspace();
  // Nobody is assigned, so Jana can share from this conversation and Lena cannot.
  const unassigned = [...workspace.conversations.values()].find(
    (one) => one.type === 'WHATS_APP' && !one.assignedUserIds[0],
  );
  const conversationId = unassigned?.id ?? '';
  const [message] = sandbox.control.customerWrites({ conversationId, text: 'Wo bleibt mein Sofa?' });
  // Replaces the type MESSAGE that write sends by default, and refers to the customer's message by
  // its id.
  const more = { type: 'INBOX_SHARED_MESSAGE', inboxMessageId: message?.id };
  const shared = await write(jana, { chatId }, 'Wer weiß etwas?', more);
  expect(shared).toMatchObject({
    type: 'INBOX_SHARED_MESSAGE',
    text: 'Wer weiß etwas?',
    message: { payload: 'Wo bleibt mein Sofa?', conversation: { id: conversationId } },
  });
  // Lena sees only the conversations that are assigned to her, so she cannot share from this one.
  const refused = { receiver: { chatId }, payload: more };
  expect((await lena('POST', '/teamchat/v1/messages', refused)).status).toBe(403);
  // Deletes the whole conversation, not just the message. The shared item keeps its place and id
  // in the chat, and only its status changes.
  await jana('PUT', '/v3/conversations/deleted', { ids: [conversationId] });
  expect((await getTimeline(jana, chatId)).items[0]).toMatchObject({ id: shared.id, status: 'DELETED' });
});

test('a group can be seen, joined and changed only by members who may do so', async () => {
  const search = async (ask: Ask, query: string) =>
    (await ask<PagedResponse<V2Chat>>('GET', `/teamchat/v1/chats/search?size=9999&${query}`)).body.items;
  // Leaves out the groups Jana is already in, so the first result is one that she can still join.
  const [running] = await search(jana, 'excludeUserGroups=true');
  expect(running).toMatchObject({ name: 'Lauftreff', isUserInMembers: false, membersCount: 9 });
  const path = `/teamchat/v1/chats/${running?.id}`;
  const members = `${path}/members`;
  const userIds = [getMember(JANA).id];
  // Being able to find a group is not enough to open it; that takes membership.
  expect((await jana('GET', path)).status).toBe(403);
  // Here Lena tries to add Jana and is refused. In the next request Jana adds herself, which is
  // allowed.
  expect((await lena('POST', members, { userIds })).status).toBe(403);
  await jana('POST', members, { userIds });
  // Joining leaves an entry in the timeline, and as the newest item it comes first.
  expect((await getTimeline(jana, running?.id ?? '')).items[0]).toMatchObject({
    type: 'MEMBERS_CHANGED',
    action: 'JOINED',
    members: [{ firstName: 'Jana' }],
  });

  // Jana is an administrator, so she may change a public group. This change
  // closes it, and then only its owner may change it.
  const data = { name: 'Läufer', description: null, visibilityStatus: 'CLOSED' };
  expect((await lena('PUT', path, data)).status).toBe(403);
  expect((await jana<V2Chat>('PUT', path, data)).body.name).toBe('Läufer');
  expect((await jana('PUT', path, data)).status).toBe(403);
  await jana('DELETE', members, { userIds });
  // Once she has left, the closed group is hidden from her search, and she cannot add herself
  // again as she could while it was public.
  expect(await search(jana, 'q=läufer')).toEqual([]);
  expect((await jana('POST', members, { userIds })).status).toBe(403);
});
