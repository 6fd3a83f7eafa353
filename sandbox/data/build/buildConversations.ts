import type { ContactHandle } from '../../../src/model/contact';
import type { MessageChannel } from '../../../src/model/conversation';
import { toHandleType } from '../handles';
import { toLastActivity } from '../lastActivity';
import { notes, spam } from '../material/others';
import { replyWindowHours } from '../replyWindow';
import type { ContactRecord, SandboxMember } from '../world';
import { addHandle } from './buildContacts';
import { createTalkDealer } from './dealTalks';
import { DAY, type Draft, HOUR, MINUTE, toTime } from './draft';
import { type Plan, planConversations } from './planConversations';
import { toSlots } from './slots';
import type { Line, Talk } from './talks';
import { toWakingHours } from './times';
import { type Scene, Writer } from './Writer';
import { type Row, writeTimeline } from './writeTimeline';

const toLine = (by: Line['by'], text: string): Line => ({ by, text, extras: [] });

/** Creates the conversations. Each one combines a contact, a channel, talks and their times. */
export function buildConversations(draft: Draft, count: number) {
  const { world, workspace, company, random } = draft;
  const writer = new Writer(draft);
  const dealTalk = createTalkDealer(draft);
  const members = [...workspace.members.values()];
  const dealContact = random.deck([...workspace.contacts.values()].slice(0, Math.ceil(workspace.contacts.size * 0.62)));
  const taken = new Set<string>();

  /** A contact has only one conversation on a chat channel, but several mail conversations. */
  function pickContact({ channel, entries }: Plan): [ContactRecord, ContactHandle] {
    const type = toHandleType(channel.type);
    for (let tries = 0; ; tries++) {
      const contact = dealContact();
      // The texts for very long conversations are in German.
      if (entries > 0 && draft.languages.get(contact.id) !== 'de') continue;
      const handle = contact.handles.find((one) => one.type === type) ?? addHandle(draft, contact, type);
      const key = `${handle.id} ${channel.id}`;
      if (taken.has(key) && channel.type !== 'MAIL' && tries < 500) continue;
      taken.add(key);
      return [contact, handle];
    }
  }

  function addStranger(channel: MessageChannel): [ContactRecord, ContactHandle] {
    const id = world.nextId('contact');
    const nobody = { firstName: null, lastName: null, gender: null, profileImageUrl: null };
    const contact: ContactRecord = { id, ...nobody, handles: [], attributes: [], listIds: [] };
    workspace.contacts.set(id, contact);
    const handle = addHandle(draft, contact, toHandleType(channel.type));
    if (handle.email)
      handle.email = `${random.pick(['info', 'sales', 'promo', 'noreply', 'amy'])}${id.slice(-2)}@bulk-offers.example`;
    return [contact, handle];
  }

  /** The lines of the last talk that were already written, depending on how the conversation ends. */
  function cut(talk: Talk, ending: Plan['ending']): Line[] {
    if (ending === 'finished') return talk.lines;
    const by = ending === 'unread' || ending === 'waiting' ? 'customer' : 'colleague';
    const ends = talk.lines.flatMap((line, index) => (line.by === by ? [index] : []));
    const lines = talk.lines.slice(0, (ends.length > 0 ? random.pick(ends) : talk.lines.length - 1) + 1);
    return ending === 'note' ? [...lines, toLine('note', random.pick(notes[company.language]))] : lines;
  }

  /** Computes the times of the lines backwards from the last one, with realistic pauses. */
  function toTimes(lines: readonly Line[], lastTime: number, isMail: boolean): number[] {
    const times = [lastTime];
    for (let index = lines.length - 1; index > 0; index--) {
      const line = lines[index] as Line;
      const before = lines[index - 1] as Line;
      const days = Number(line.extras.find((extra) => extra.kind === 'days')?.value ?? 0);
      const answer = random.int(1, isMail ? 600 : random.chance(0.2) ? 180 : 22) * MINUTE;
      const pause = before.by === line.by ? random.int(15, 90) * 1000 : answer;
      const time = (times[0] ?? lastTime) - pause - days * DAY;
      times.unshift(Math.min(time, toWakingHours(time, before.by === 'customer' ? 'customer' : 'colleague')));
    }
    return times;
  }

  function pickAssignees(
    colleagues: SandboxMember[],
    { scene: { me } }: Row,
    plan: Plan,
    index: number,
    isShort: boolean,
  ): SandboxMember[] {
    if (plan.ending === 'spam') return [];
    // Assign some conversations to the demo users, so that all their lists have entries.
    const [everywhere, , user] = members;
    if (everywhere && colleagues.includes(everywhere) && index % 6 === 1) return [everywhere];
    if (user?.role === 'USER' && colleagues.includes(user) && index % 7 === 3) return [user];
    const roll = random.next();
    if (roll < 0.38 && plan.ending !== 'finished' && !isShort) return [];
    if (roll < 0.88) return [me];
    return [...colleagues.filter((one) => one !== me).slice(0, roll < 0.97 ? 1 : 3), me];
  }

  planConversations(draft, count).forEach((plan, index) => {
    const { channel, status, snoozedUntil } = plan;
    const isSpam = plan.ending === 'spam';
    const [contact, handle] = isSpam ? addStranger(channel) : pickContact(plan);
    handle.hasConversation = true;
    const language = draft.languages.get(contact.id) ?? company.language;
    const colleagues = members.filter((member) => member.inboxIds.includes(channel.inboxId));
    const isMail = channel.type === 'MAIL' || channel.type === 'OTHER';
    const id = world.nextId('conversation');

    const rows: Row[] = [];
    const addTalk = (talk: Talk, lines: readonly Line[], lastTime: number) => {
      const me = random.pick(colleagues);
      const others = colleagues.filter((one) => one !== me);
      const colleague = others.length > 0 ? random.pick(others) : me;
      const slots = toSlots(random, language, talk.about, lastTime, contact, me, colleague);
      const subject = isMail ? talk.topic.replace(/\{(\w+)\}/g, (_, name: string) => slots[name] ?? '') : '';
      const scene: Scene = {
        conversationId: id,
        channel,
        type: channel.type,
        contact,
        language,
        me,
        colleague,
        slots,
        subject,
      };
      const times = toTimes(lines, lastTime, isMail);
      rows.unshift(...lines.map((line, at) => ({ line, time: times[at] ?? lastTime, talk, scene })));
    };

    if (isSpam) {
      const { subject, text } = spam[index % spam.length] as (typeof spam)[number];
      const lines = [
        toLine('customer', text),
        toLine('customer', random.pick(['???', 'Hello?', 'Last chance!!', 'Antwort erbeten.'])),
      ];
      addTalk({ topic: subject, labels: [], about: null, needs: 'text', lines }, lines.toReversed(), plan.lastTime);
    } else {
      const talk = dealTalk(channel, language, { isChatter: plan.entries > 0, isLatest: true });
      addTalk(talk, cut(talk, plan.ending), plan.lastTime - (plan.ending === 'woken' ? random.int(1, 3) * DAY : 0));
      const earlier = isMail ? 0 : rows.length < 3 ? Math.max(1, plan.earlierTalks) : plan.earlierTalks;
      const isDaily = plan.entries > 0;
      for (let n = 0; n < earlier || rows.length < plan.entries; n++) {
        const gap = isDaily ? random.int(3, 30) * HOUR : random.int(4, 45) * DAY + random.int(0, 9) * HOUR;
        const before = dealTalk(channel, language, { isChatter: isDaily && random.chance(0.8) });
        addTalk(before, before.lines, toWakingHours((rows[0]?.time ?? plan.lastTime) - gap, 'colleague'));
      }
    }

    const last = rows.at(-1) as Row;
    const sinceAnswer = rows.slice(rows.findLastIndex((row) => row.line.by === 'colleague') + 1);
    const waiting = sinceAnswer.filter((row) => row.line.by === 'customer');
    const unreadCount = plan.ending === 'unread' ? waiting.length : 0;
    const assignedUserIds = pickAssignees(colleagues, last, plan, index, rows.length < 3).map((member) => member.id);
    const labelIds = last.talk.labels.flatMap((name) => draft.labelIds.get(name) ?? []).slice(0, random.int(0, 2));

    const timeline = writeTimeline(draft, writer, rows, plan, { assignedUserIds, labelIds });
    const received = timeline.flatMap((entry) => ('readStatus' in entry && !entry.sentBySource ? [entry] : []));
    for (const entry of received.slice(received.length - unreadCount)) entry.readStatus = 'UNREAD';

    const lastReceived = received.at(-1);
    const hours = replyWindowHours(channel.type);
    workspace.timelines.set(id, timeline);
    workspace.conversations.set(id, {
      id,
      type: channel.type,
      status,
      inboxId: channel.inboxId,
      channelId: channel.id,
      contactId: contact.id,
      contactHandleId: handle.id,
      assignedUserIds,
      labelIds,
      highlighted: !isSpam && random.chance(0.07),
      unreadCount,
      lastActivity: toLastActivity(timeline) ?? { type: 'MESSAGE', sentAt: toTime(plan.lastTime) },
      snoozedUntil,
      snoozeReminder: snoozedUntil
        ? { id: world.nextId('reminder'), status: 'ACTIVE', snoozeReminderAt: snoozedUntil }
        : null,
      openUntil: hours && lastReceived ? toTime(Date.parse(lastReceived.timestamp) + hours * HOUR) : null,
      waitingSince: waiting[0] ? toTime(waiting[0].time) : null,
      mailSubject: channel.type === 'MAIL' ? last.scene.subject : null,
      closedForAnswers: channel.type === 'MAIL' && index % 40 === 17,
    });
  });
}
