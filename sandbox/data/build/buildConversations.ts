import type { ContactHandle } from '../../../src/model/contact';
import type { MessageChannel } from '../../../src/model/conversation';
import type { TimelineObject } from '../../../src/model/timeline';
import { toHandleType } from '../handles';
import { toLastActivity } from '../lastActivity';
import { chatsEnglish } from '../material/chatsEnglish';
import { chatsGerman, chatsWorkshop } from '../material/chatsGerman';
import { mailsEnglish, mailsGerman } from '../material/mails';
import { chatterGerman, notes, spam } from '../material/others';
import { systemPerson, toPerson } from '../people';
import { replyWindowHours } from '../replyWindow';
import type { ContactRecord, ConversationRecord, SandboxMember } from '../world';
import { addHandle } from './buildContacts';
import { DAY, type Draft, HOUR, MINUTE, toTime } from './draft';
import { type Plan, planConversations } from './planConversations';
import { toSlots } from './slots';
import { type Line, readTalks, type Talk } from './talks';
import { toWakingHours } from './times';
import { type Scene, Writer } from './Writer';

const material = {
  de: readTalks(chatsGerman),
  en: readTalks(chatsEnglish),
  workshop: readTalks(chatsWorkshop),
  chatter: readTalks(chatterGerman),
  mailDe: readTalks(mailsGerman),
  mailEn: readTalks(mailsEnglish),
};
const toLine = (by: Line['by'], text: string): Line => ({ by, text, extras: [] });

type Dated = { line: Line; time: number; talk: Talk; scene: Scene };

export function buildConversations(draft: Draft, count: number) {
  const { world, workspace, company, random, now } = draft;
  const writer = new Writer(draft);
  const plans = planConversations(draft, count);
  const members = [...workspace.members.values()];
  const contacts = random.deck([...workspace.contacts.values()].slice(0, Math.ceil(workspace.contacts.size * 0.62)));
  const taken = new Set<string>();

  const decks = new Map<string, () => Talk>();
  const recent: string[] = [];
  /** Neighbouring rows of the inbox never tell the same story. */
  function dealTalk(channel: MessageChannel, language: 'de' | 'en', isChatter: boolean): Talk {
    const isMail = channel.type === 'MAIL' || channel.type === 'OTHER';
    const isWorkshop = company.key === 'anders' && !isMail && language === 'de';
    const source = isMail
      ? language === 'de'
        ? 'mailDe'
        : 'mailEn'
      : isWorkshop
        ? 'workshop'
        : isChatter
          ? 'chatter'
          : language;
    const carries = channel.type === 'WHATS_APP' ? 3 : channel.type === 'SMS' ? 1 : 2;
    const key = `${source}${isMail ? '' : carries}`;
    let deck = decks.get(key);
    if (!deck) {
      const fits = material[source].filter(
        (talk) => isMail || { text: 1, media: 2, whatsApp: 3 }[talk.needs] <= carries,
      );
      deck = random.deck(fits);
      decks.set(key, deck);
    }
    let talk = deck();
    for (let tries = 0; tries < 6 && recent.includes(talk.topic); tries++) talk = deck();
    recent.push(talk.topic);
    if (recent.length > 7) recent.shift();
    return talk;
  }

  function pickContact(channel: MessageChannel): [ContactRecord, ContactHandle] {
    const type = toHandleType(channel.type);
    for (let tries = 0; ; tries++) {
      const contact = contacts();
      const handle = contact.handles.find((one) => one.type === type) ?? addHandle(draft, contact, type);
      const key = `${handle.id} ${channel.id}`;
      if (taken.has(key) && channel.type !== 'MAIL' && tries < 500) continue;
      taken.add(key);
      return [contact, handle];
    }
  }

  function stranger(channel: MessageChannel): [ContactRecord, ContactHandle] {
    const id = world.nextId('contact');
    const contact: ContactRecord = {
      id,
      firstName: null,
      lastName: null,
      gender: null,
      profileImageUrl: null,
      handles: [],
      attributes: [],
      listIds: [],
    };
    workspace.contacts.set(id, contact);
    const handle = addHandle(draft, contact, toHandleType(channel.type));
    if (handle.email)
      handle.email = `${random.pick(['info', 'sales', 'promo', 'noreply', 'amy'])}${id.slice(-2)}@bulk-offers.example`;
    return [contact, handle];
  }

  /** How much of its last talk a conversation has seen so far. */
  function cut(talk: Talk, ending: Plan['ending']): Line[] {
    if (ending === 'finished') return talk.lines;
    const by = ending === 'answered' || ending === 'note' ? 'colleague' : 'customer';
    const ends = talk.lines.flatMap((line, index) => (line.by === by && line.text ? [index] : []));
    const lines = talk.lines.slice(0, (ends.length ? random.pick(ends) : talk.lines.length - 1) + 1);
    return ending === 'note' ? [...lines, toLine('note', random.pick(notes[company.language]))] : lines;
  }

  /** From the last word backwards, with the pauses that people make. */
  function date(lines: Line[], lastTime: number, isMail: boolean): number[] {
    const times: number[] = [];
    let time = lastTime;
    for (let index = lines.length - 1; index >= 0; index--) {
      const line = lines[index] as Line;
      times[index] = time;
      const before = lines[index - 1];
      if (!before) break;
      const days = Number(line.extras.find((extra) => extra.kind === 'days')?.value ?? 0);
      const pause =
        before.by === line.by
          ? random.int(15, 90) * 1000
          : random.int(1, isMail ? 600 : random.chance(0.2) ? 180 : 22) * MINUTE;
      const earlier = time - pause - days * DAY;
      time = Math.min(earlier, toWakingHours(earlier, before.by === 'customer' ? 'customer' : 'colleague'));
    }
    return times;
  }

  function buildOne(plan: Plan, index: number) {
    const { channel } = plan;
    const isSpam = plan.ending === 'spam';
    const [contact, handle] = isSpam ? stranger(channel) : pickContact(channel);
    handle.hasConversation = true;
    const language = draft.languages.get(contact.id) ?? company.language;
    const colleagues = members.filter((member) => member.inboxIds.includes(channel.inboxId));
    const isMail = channel.type === 'MAIL' || channel.type === 'OTHER';
    const conversationId = world.nextId('conversation');
    const type = channel.type;

    const rows: Dated[] = [];
    const addTalk = (talk: Talk, lines: Line[], lastTime: number) => {
      const me = random.pick(colleagues);
      const others = colleagues.filter((one) => one !== me);
      const colleague = others.length ? random.pick(others) : me;
      const slots = toSlots(random, language, talk.about, lastTime, contact, me, colleague);
      const subject = isMail ? talk.topic.replace(/\{(\w+)\}/g, (_, name: string) => slots[name] ?? '') : '';
      const scene: Scene = { conversationId, channel, type, contact, language, me, colleague, slots, subject };
      const times = date(lines, lastTime, isMail);
      rows.unshift(...lines.map((line, at) => ({ line, time: times[at] ?? lastTime, talk, scene })));
    };

    if (isSpam) {
      const { subject, text } = spam[index % spam.length] as (typeof spam)[number];
      addTalk(
        { topic: subject, labels: [], about: null, needs: 'text', lines: [] },
        [toLine('customer', text)],
        plan.lastTime,
      );
    } else {
      const talk = dealTalk(channel, language, false);
      addTalk(talk, cut(talk, plan.ending), plan.lastTime);
    }
    const wanted = plan.entries;
    const earlier = isSpam || isMail ? 0 : rows.length < 3 ? Math.max(1, plan.earlierTalks) : plan.earlierTalks;
    for (let n = 0; n < earlier || rows.length < wanted; n++) {
      const first = rows[0] as Dated;
      const gap = wanted > 0 ? random.int(3, 30) * HOUR : random.int(4, 45) * DAY + random.int(0, 9) * HOUR;
      const talk = dealTalk(channel, language, wanted > 0 && random.chance(0.8));
      addTalk(talk, talk.lines, toWakingHours(first.time - gap, 'colleague'));
    }

    const last = rows.at(-1) as Dated;
    const trailing = rows.length - 1 - rows.findLastIndex((row) => row.line.by === 'colleague');
    const customersLast = rows.slice(rows.length - trailing).filter((row) => row.line.by === 'customer');
    const unreadCount = plan.ending === 'unread' ? Math.min(customersLast.length, 9) : 0;
    const assigned = pickAssignees(colleagues, last.scene.me, plan, index);
    const labels = last.talk.labels.filter((name) => draft.labelIds.has(name)).slice(0, random.int(0, 2));

    const timeline = writeTimeline(rows, plan, assigned, labels);
    const messages = timeline.filter((entry) => 'readStatus' in entry && !entry.sentBySource);
    for (const entry of messages.slice(messages.length - unreadCount))
      if ('readStatus' in entry) entry.readStatus = 'UNREAD';

    const lastCustomer = rows.findLast((row) => row.line.by === 'customer');
    const hours = replyWindowHours(type);
    const { snoozedUntil } = plan;
    const record: ConversationRecord = {
      id: conversationId,
      type,
      status: plan.status,
      inboxId: channel.inboxId,
      channelId: channel.id,
      contactId: contact.id,
      contactHandleId: handle.id,
      assignedUserIds: assigned.map((member) => member.id),
      labelIds: labels.flatMap((name) => draft.labelIds.get(name) ?? []),
      highlighted: !isSpam && random.chance(0.07),
      unreadCount,
      lastActivity: { type: 'MESSAGE' },
      snoozedUntil,
      snoozeReminder: snoozedUntil
        ? { id: world.nextId('reminder'), status: 'ACTIVE', snoozeReminderAt: snoozedUntil }
        : null,
      openUntil: hours && lastCustomer ? toTime(lastCustomer.time + hours * HOUR) : null,
      waitingSince: customersLast[0] ? toTime(customersLast[0].time) : null,
      mailSubject: type === 'MAIL' ? last.scene.subject : null,
      closedForAnswers: type === 'MAIL' && index % 40 === 17,
    };
    workspace.conversations.set(conversationId, record);
    workspace.timelines.set(conversationId, timeline);
    record.lastActivity = toLastActivity(timeline) ?? record.lastActivity;
  }

  function pickAssignees(colleagues: SandboxMember[], me: SandboxMember, plan: Plan, index: number): SandboxMember[] {
    if (plan.ending === 'spam') return [];
    // The people who are shown as examples have work on their desks in every list.
    const [everywhere, , user] = members;
    if (everywhere && colleagues.includes(everywhere) && index % 6 === 1) return [everywhere];
    if (user?.role === 'USER' && colleagues.includes(user) && index % 7 === 3) return [user];
    const roll = random.next();
    if (roll < 0.38 && plan.ending !== 'finished') return [];
    if (roll < 0.88) return [me];
    return colleagues
      .filter((one) => one !== me)
      .slice(0, roll < 0.97 ? 1 : 3)
      .concat(me);
  }

  function writeTimeline(rows: Dated[], plan: Plan, assigned: SandboxMember[], labels: string[]): TimelineObject[] {
    const timeline: TimelineObject[] = [];
    const by = (member: SandboxMember) => toPerson(member);
    const lastTalk = (rows.at(-1) as Dated).scene;
    rows.forEach((row, index) => {
      const { scene, line, time } = row;
      const before = rows[index - 1];
      const begins = before?.scene !== scene;
      if (begins && before && time - before.time > 10 * MINUTE) {
        const done = before.time + Math.min(5 * MINUTE, (time - before.time) / 2);
        timeline.push({
          timelineType: 'CONVERSATION_STATUS',
          timestamp: toTime(done),
          statusFrom: 'OPEN',
          statusTo: 'DONE',
          changedByUser: by(before.scene.me),
        });
      }
      if (begins && scene.type === 'LIVE_CHAT')
        timeline.push({
          timelineType: 'LIVE_CHAT_SESSION',
          timestamp: toTime(time - 900),
          expiresAt: toTime(time + 12 * HOUR),
        });
      timeline.push(writer.write(line, scene, time, timeline));
      if (begins && before && time - before.time > 10 * MINUTE)
        timeline.push({
          timelineType: 'CONVERSATION_STATUS',
          timestamp: toTime(time + 200),
          statusFrom: 'DONE',
          statusTo: 'OPEN',
          changedByUser: systemPerson,
        });
      if (!begins || scene !== lastTalk || plan.ending === 'spam') return;
      // What was sorted out when the latest talk began.
      if (assigned.length > 0)
        timeline.push({
          timelineType: 'USER_ASSIGNMENT',
          timestamp: toTime(time + 4_000),
          operation: 'ADDED',
          assignedToUsers: assigned.map(by),
          assignedByUser: by(scene.me),
        });
      if (labels.length > 0)
        timeline.push({
          timelineType: 'CONVERSATION_LABEL',
          timestamp: toTime(time + 9_000),
          operation: 'ADDED',
          labels: labels.flatMap((name) => {
            const label = workspace.labels.get(draft.labelIds.get(name) ?? '');
            return label ? [{ id: label.id, name: label.name, color: label.color }] : [];
          }),
          assignedByUser: by(scene.me),
        });
    });
    const { time, scene } = rows.at(-1) as Dated;
    const after = Math.min(time + 3 * MINUTE, now);
    if (plan.snoozedUntil)
      timeline.push({
        timelineType: 'SNOOZE_CREATED',
        timestamp: toTime(after),
        snoozedUntil: plan.snoozedUntil,
        changedByUser: by(scene.me),
      });
    else if (plan.status !== 'OPEN')
      timeline.push({
        timelineType: 'CONVERSATION_STATUS',
        timestamp: toTime(after),
        statusFrom: 'OPEN',
        statusTo: plan.status,
        changedByUser: by(scene.me),
      });
    return timeline;
  }

  plans.forEach(buildOne);
}
