import type { TimelineObject } from '../../../src/model/timeline';
import { toLabels } from '../conversations';
import { systemPerson, toPerson, toPersons } from '../people';
import type { SandboxMember } from '../world';
import { type Draft, HOUR, MINUTE, toTime } from './draft';
import type { Plan } from './planConversations';
import type { Line, Talk } from './talks';
import { toWakingHours } from './times';
import type { Scene, Writer } from './Writer';

/** A line with its time. */
export type Row = { line: Line; time: number; talk: Talk; scene: Scene };

type Sorted = { assignedUserIds: string[]; labelIds: string[] };

const autoReply = {
  de: 'Danke für Ihre Nachricht! Wir sind ab 9 Uhr wieder für Sie da.',
  en: 'Thanks for your message! We are back at nine.',
};

/** Creates the entries of a timeline, including what colleagues and the platform did between the messages. */
export function writeTimeline(
  { workspace, random, now }: Draft,
  writer: Writer,
  rows: readonly Row[],
  plan: Plan,
  { assignedUserIds, labelIds }: Sorted,
): TimelineObject[] {
  const timeline: TimelineObject[] = [];
  const last = rows.at(-1) as Row;
  const log = (time: number, by: SandboxMember, statusFrom: 'OPEN' | 'DONE', statusTo: Plan['status']) =>
    timeline.push({
      timelineType: 'CONVERSATION_STATUS',
      timestamp: toTime(time),
      statusFrom,
      statusTo,
      changedByUser: toPerson(by),
    });

  const sortOut = (time: number, by: SandboxMember) => {
    const others = [...workspace.inboxes.values()].filter((inbox) => inbox.id !== last.scene.channel.inboxId);
    const inbox = workspace.inboxes.get(last.scene.channel.inboxId);
    if (
      inbox &&
      (random.chance(0.1) || rows.length + Number(assignedUserIds.length > 0) + Number(labelIds.length > 0) < 3)
    ) {
      const { id, name } = random.pick(others);
      timeline.push({
        timelineType: 'INBOX_UPDATE',
        timestamp: toTime(time + 2_000),
        previousInbox: { id, name },
        newInbox: { id: inbox.id, name: inbox.name },
        updatedBy: toPerson(by),
      });
    }
    const shared = { operation: 'ADDED', assignedByUser: toPerson(by) } as const;
    if (assignedUserIds.length > 0)
      timeline.push({
        timelineType: 'USER_ASSIGNMENT',
        timestamp: toTime(time + 4_000),
        assignedToUsers: toPersons(workspace, assignedUserIds),
        ...shared,
      });
    if (labelIds.length > 0)
      timeline.push({
        timelineType: 'CONVERSATION_LABEL',
        timestamp: toTime(time + 9_000),
        labels: toLabels(workspace, labelIds),
        ...shared,
      });
  };

  /** Between two talks the conversation is done or snoozed, until the customer writes again. */
  const rest = (from: Row, until: number, wakes: boolean) => {
    const start = from.time + Math.min(5 * MINUTE, (until - from.time) / 2);
    if (wakes && random.chance(0.12)) {
      const timestamp = toTime(start);
      const snoozed = { snoozedUntil: toTime(until + 30 * HOUR), changedByUser: toPerson(from.scene.me) };
      timeline.push({ timelineType: 'SNOOZE_CREATED', timestamp, ...snoozed });
      return () => timeline.push({ timelineType: 'SNOOZE_DELETED_BY_NEW_MESSAGE', timestamp: toTime(until + 200) });
    }
    log(start, from.scene.me, 'OPEN', 'DONE');
    const entry = { timelineType: 'CONVERSATION_STATUS', statusFrom: 'DONE', statusTo: 'OPEN' } as const;
    return () => timeline.push({ ...entry, timestamp: toTime(until + 200), changedByUser: systemPerson });
  };

  rows.forEach(({ scene, line, time }, index) => {
    const before = rows[index - 1];
    const next = rows[index + 1];
    const isCustomer = line.by === 'customer';
    const begins = before?.scene !== scene;
    const wake = begins && before && time - before.time > 10 * MINUTE ? rest(before, time, isCustomer) : null;
    if (begins && scene.type === 'LIVE_CHAT')
      timeline.push({
        timelineType: 'LIVE_CHAT_SESSION',
        timestamp: toTime(time - 900),
        expiresAt: toTime(time + 12 * HOUR),
      });
    const entry = writer.write(line, scene, time, timeline);
    timeline.push(entry);
    // Add some messages, such as stickers and polls, that no client can show.
    if (next && isCustomer && entry.timelineType === 'MESSAGE' && random.chance(0.005))
      Object.assign(entry, {
        timelineType: 'UNSUPPORTED_MESSAGE',
        payload: '',
        attachments: [],
        repliedToMessage: null,
      });
    wake?.();
    if (begins && next && isCustomer && scene.type !== 'MAIL') {
      // Always create this message, even if it is not used. Otherwise all later random
      // numbers and ids would depend on the time of the start.
      const extras = [{ kind: 'auto', value: 'BUSINESS_HOURS_AUTO_REPLY' }];
      const reply = writer.write({ by: 'colleague', text: autoReply[scene.language], extras }, scene, time + 3_000, []);
      if (toWakingHours(time, 'colleague') !== time) timeline.push(reply);
    }
    if (begins && scene === last.scene && plan.ending !== 'spam') sortOut(time, scene.me);
  });

  const end = Math.min(last.time + 3 * MINUTE, now);
  const { snoozedUntil, status } = plan;
  if (snoozedUntil)
    timeline.push({
      timelineType: 'SNOOZE_CREATED',
      timestamp: toTime(end),
      snoozedUntil,
      changedByUser: toPerson(last.scene.me),
    });
  else if (status !== 'OPEN') log(end, last.scene.me, 'OPEN', status);
  if (plan.ending === 'woken') {
    const until = toTime(plan.lastTime);
    timeline.push({
      timelineType: 'SNOOZE_CREATED',
      timestamp: toTime(end),
      snoozedUntil: until,
      changedByUser: toPerson(last.scene.me),
    });
    timeline.push({ timelineType: 'SNOOZE_EXPIRED', timestamp: until });
  }
  timeline.sort((a, b) => (a.timestamp < b.timestamp ? -1 : a.timestamp > b.timestamp ? 1 : 0));
  return plan.entries > 0 ? timeline.slice(-plan.entries) : timeline;
}
