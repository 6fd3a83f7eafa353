/*
 * Turns written scripts into group and direct chats. toRow reads a script line, toTimes dates the
 * rows from the newest back, and addChat walks through them in order to create items, replies,
 * reactions and unread marks. Members and conversations must exist first, because authors are
 * looked up by position and some items share a conversation or a customer's message.
 */
import { addDemoFile } from '../files/addDemoFile';
import { directs, groups } from '../material/teamTalk';
import { getEntries, getExcerpt, getReceived } from '../messages';
import { getConcernedIds, newChat } from '../teamChat';
import type { ChatItem, ChatRecord } from '../world';
import { DAY, HOUR, MINUTE, type Scaffold, toTime } from './scaffold';
import { takeExtras } from './talks';
import { toWakingHours } from './toWakingHours';
import { writeSmallTalk } from './writeSmallTalk';

/**
 * `person` is a position in the chat's own member list, not in the workspace.
 */
type Row = { person: number; isReply: boolean; text: string; extras: Map<string, string> };

function toRow(line: string): Row {
  // "2> Gern" gives person 2, a reply and the text "Gern". A line without a leading number falls
  // back to the defaults: person 0 and no text.
  const [, person = '0', reply = '', rest = ''] = /^(\d+)(>?)\s?(.*)$/.exec(line) ?? [];
  const { text, extras } = takeExtras(rest);
  const byKind = new Map(extras.map(({ kind, value }) => [kind, value]));
  return { person: Number(person), isReply: reply === '>', text, extras: byKind };
}

/** The customer's latest message in one of the open conversations, if it has enough text to be worth sharing. */
function pickMessage({ workspace, random }: Scaffold): Partial<ChatItem> {
  const found = [...workspace.conversations.values()].flatMap(({ id, status }) => {
    // Only the latest received message that is not a mail is tried. If it has 30 characters or
    // fewer, the conversation is skipped, even when an older message would be long enough.
    const message = getReceived(getEntries(workspace, id)).findLast((one) => one.timelineType !== 'MAIL');
    const isTelling = message && getExcerpt(message).length > 30;
    return status === 'OPEN' && isTelling ? [{ sharedConversationId: id, sharedMessageId: message.id }] : [];
  });
  return { type: 'INBOX_SHARED_MESSAGE', ...random.pick(found) };
}

/** What the words in brackets add to a message. */
function toKind({ extras }: Row, authorId: string, scaffold: Scaffold): Partial<ChatItem> {
  // The first match wins. The result is spread over the defaults in addChat, so an empty object
  // leaves an ordinary message.
  if (extras.has('joined')) return { type: 'MEMBERS_CHANGED', action: 'JOINED', changedMemberIds: [authorId] };
  if (extras.has('deleted')) return { type: 'DELETED_THREAD_PARENT' };
  if (extras.has('message')) return pickMessage(scaffold);
  if (!extras.has('share')) return {};
  const open = [...scaffold.workspace.conversations.values()].filter((one) => one.status === 'OPEN');
  return { type: 'INBOX_SHARED_CONVERSATION', sharedConversationId: scaffold.random.pick(open).id };
}

/** Computes the times of the lines backwards from the newest one, as for customer conversations. */
function toTimes(rows: Row[], newest: number, { random }: Scaffold): number[] {
  const times: number[] = [];
  let time = toWakingHours(newest, 'colleague');
  for (const [index, { extras }] of [...rows.entries()].reverse()) {
    times[index] = time;
    // The days of a row are the silence before it, so they move the row above and all earlier
    // ones, but not the row itself.
    const silence = Number(extras.get('days') ?? 0) * DAY + random.int(1, 40) * MINUTE;
    time = toWakingHours(time - silence, 'colleague');
  }
  return times;
}

export function buildTeamChat(scaffold: Scaffold) {
  const { world, workspace, company, random, now } = scaffold;
  const memberIds = [...workspace.members.keys()];
  const [me = ''] = memberIds;

  function addChat(chat: Partial<ChatRecord> & Pick<ChatRecord, 'type' | 'memberIds'>, talk: string, place: number) {
    const id = world.nextId('chat');
    const rows = talk.split('\n').map(toRow);
    // Higher places are older: before the random minutes, the newest rows of places 0, 1 and 2 are
    // 4, 41 and 152 minutes old.
    const times = toTimes(rows, now - (4 + place * place * 37 + random.int(0, 55)) * MINUTE, scaffold);
    const items: ChatItem[] = [];
    let parentId: string | null = null;
    const news: ChatItem[] = [];

    for (const [index, row] of rows.entries()) {
      const { person, isReply, text, extras } = row;
      // The remainder keeps the position inside the chat: in a chat of three, person 3 is the
      // first member again.
      const authorId = chat.memberIds[person % chat.memberIds.length] ?? me;
      const emoji = extras.get('react');
      // A reaction goes to the item above. A row with nothing else creates no item and, because of
      // the `continue`, does not mark earlier news as read either.
      if (emoji) items.at(-1)?.reactions.push({ emojiUnicode: emoji, memberId: authorId });
      if (emoji && !text) continue;

      // The index adds a millisecond per row, so rows with the same time still sort in script
      // order. The spread of toKind has to come last to replace the type.
      const item: ChatItem = {
        id: world.nextId('item'),
        chatId: id,
        parentId: isReply ? parentId : null,
        type: 'MESSAGE',
        createdAt: toTime((times[index] ?? now) + index),
        editedAt: null,
        authorId,
        text,
        fileIds: [],
        reactions: [],
        unreadBy: new Set(),
        ...toKind(row, authorId, scaffold),
      };
      const fileName = extras.get('file');
      if (fileName) {
        const file = { id: world.nextId('file'), name: fileName, createdAt: item.createdAt };
        item.fileIds.push(addDemoFile(workspace, file).id);
      }
      items.push(item);
      // Replies do not become parents, so several in a row all belong to the same message.
      if (!isReply) parentId = item.id;

      // An author has read all earlier messages.
      for (const above of news) above.unreadBy.delete(authorId);
      // One row marked as new makes all later items news too. The item is already in `items` here,
      // so getConcernedIds sees it together with those before it.
      if (news.length > 0 || extras.has('new')) {
        item.unreadBy = getConcernedIds(chat.memberIds, items, item);
        news.push(item);
      }
    }
    const createdAt = toTime((times[0] ?? now) - HOUR);
    // Place 4 is muted for the first member. The spread comes last, so values in `chat` win over
    // these.
    workspace.chats.set(id, newChat({ id, createdAt, mutedBy: new Set(place === 4 ? [me] : []), ...chat }));
    workspace.chatItems.set(id, items);
  }

  groups[company.key].forEach((plan, index) => {
    // `without` leaves out members from the start of the list: with 1 and three members, the chat
    // gets positions 1 to 3 and the first member is not in it.
    const { without = 0, name, description = null, visibility: visibilityStatus, smallTalk } = plan;
    const ids = memberIds.slice(without, without + plan.members);
    const ownerId = ids[index % 2] ?? me;
    // Small talk goes before the written talk and is therefore older, as the times are counted
    // back from the end.
    const talk = smallTalk ? `${writeSmallTalk(random, smallTalk, ids.length)}\n${plan.talk}` : plan.talk;
    addChat({ type: 'GROUP', memberIds: ids, name, description, visibilityStatus, ownerId }, talk, index);
  });
  directs[company.key].forEach((talk, index) => {
    // If no line starts with 1, nobody else speaks, and the chat is one the first member has
    // alone.
    const isAlone = !/^1/m.test(talk);
    const other = memberIds[index + 1] ?? me;
    addChat({ type: 'DIRECT', memberIds: isAlone ? [me] : [me, other] }, talk, index + 1);
  });
}
