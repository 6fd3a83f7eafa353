import { demoFile } from '../../server/files/demoFile';
import { directs, groups } from '../material/teamTalk';
import type { ChatItem, ChatRecord, SandboxMember } from '../world';
import { DAY, type Draft, HOUR, MINUTE, toTime } from './draft';
import { toWakingHours } from './times';

type Row = { person: number; isReply: boolean; text: string; extras: Map<string, string> };

function toRow(line: string): Row {
  const [, person = '0', reply = '', rest = ''] = /^(\d+)(>?)\s?(.*)$/.exec(line) ?? [];
  const extras = new Map<string, string>();
  const text = rest.replace(/\[(\w+)(?: ([^\]]+))?\]/g, (_, kind: string, value = '') => {
    extras.set(kind, value);
    return '';
  });
  return { person: Number(person), isReply: reply === '>', text: text.trim(), extras };
}

export function buildTeamChat(draft: Draft) {
  const { world, workspace, company, random, now } = draft;
  const key = company.key as keyof typeof groups;
  const members = [...workspace.members.values()];
  const [me] = members as [SandboxMember];

  function addChat(chat: Partial<ChatRecord> & Pick<ChatRecord, 'type' | 'memberIds'>, talk: string, place: number) {
    const id = world.nextId('chat');
    const people = chat.memberIds.flatMap((memberId) => workspace.members.get(memberId) ?? []);
    const rows = talk.split('\n').map(toRow);
    // From the newest line backwards, as in the talks with customers.
    const times: number[] = [];
    let time = toWakingHours(now - (4 + place * place * 37 + random.int(0, 55)) * MINUTE, 'colleague');
    for (let index = rows.length - 1; index >= 0; index--) {
      times[index] = time;
      const silence = Number(rows[index]?.extras.get('days') ?? 0) * DAY + random.int(1, 40) * MINUTE;
      time = toWakingHours(time - silence, 'colleague');
    }
    const record: ChatRecord = {
      id,
      name: null,
      description: null,
      visibilityStatus: null,
      ownerId: null,
      createdAt: toTime((times[0] ?? now) - HOUR),
      mutedBy: new Set(place === 4 ? [me.id] : []),
      archivedBy: new Set(),
      ...chat,
    };
    const items: ChatItem[] = [];
    let parent: ChatItem | null = null;
    // The newest lines of some chats are news to the example person.
    const unreadFrom = place % 3 === 0 ? rows.length - random.int(1, 2) : rows.length;
    rows.forEach((row, index) => {
      const author = people[row.person % people.length] ?? me;
      const item: ChatItem = {
        id: world.nextId('item'),
        chatId: id,
        parentId: row.isReply ? (parent?.id ?? null) : null,
        type: row.extras.has('joined') ? 'MEMBERS_CHANGED' : 'MESSAGE',
        createdAt: toTime((times[index] ?? now) + index),
        editedAt: null,
        authorId: author.id,
        text: row.text,
        fileIds: [],
        reactions: [],
        unreadBy: new Set(index >= unreadFrom && author !== me ? [me.id] : []),
      };
      const fileName = row.extras.get('file');
      if (fileName) {
        const file = demoFile({ id: world.nextId('file'), name: fileName, createdAt: item.createdAt });
        workspace.files.set(file.id, file);
        item.fileIds.push(file.id);
      }
      const emoji = row.extras.get('react');
      const before = items.at(-1);
      if (emoji && before) before.reactions.push({ emojiUnicode: emoji, memberId: author.id });
      if (row.extras.has('joined')) Object.assign(item, { action: 'JOINED', changedMemberIds: [author.id] });
      if (row.extras.has('share')) {
        const open = [...workspace.conversations.values()].filter((one) => one.status === 'OPEN');
        Object.assign(item, { type: 'INBOX_SHARED_CONVERSATION', sharedConversationId: random.pick(open).id });
      }
      items.push(item);
      if (!row.isReply) parent = item;
    });
    workspace.chats.set(id, record);
    workspace.chatItems.set(id, items);
  }

  groups[key].forEach((plan, index) => {
    const memberIds = members.slice(0, plan.members).map((member) => member.id);
    const chat = {
      type: 'GROUP' as const,
      memberIds,
      name: plan.name,
      description: plan.description ?? null,
      visibilityStatus: plan.visibility,
      ownerId: memberIds[index % 2 === 0 ? 0 : 1] ?? me.id,
    };
    addChat(chat, plan.talk, index);
  });
  directs[key].forEach((talk, index) => {
    const isAlone = !/^1/m.test(talk);
    const other = members[index + 1] ?? me;
    addChat({ type: 'DIRECT', memberIds: isAlone ? [me.id] : [me.id, other.id] }, talk, index + 1);
  });
}
