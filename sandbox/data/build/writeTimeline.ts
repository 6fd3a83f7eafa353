/*
 * Builds the timeline of one conversation from rows of planned messages. It walks the rows in
 * order, lets the writer create each message and adds what happens around it: a break before a new
 * scene, a live chat session, an automatic reply, triage in the last scene and an ending. These
 * entries get times offset from those of the messages, and one sort at the end puts them in order.
 * The code shares the random numbers of the scaffold, so an added, dropped or moved draw changes
 * what all later draws return.
 */
import { compareTexts } from '../../../src/model/byName';
import type { TimelineObject } from '../../../src/model/timeline';
import { toLabels } from '../conversations';
import { systemPerson, toPerson, toPersons } from '../people';
import { toInboxReference } from '../toInboxReference';
import type { Row } from './buildRows';
import type { Plan } from './planConversations';
import type { Random } from './random';
import { HOUR, MINUTE, type Scaffold, toTime } from './scaffold';
import { toWakingHours } from './toWakingHours';
import type { Writer } from './Writer';

type Facts = { plan: Plan; assignedUserIds: string[]; labelIds: string[] };

const autoReply = {
  de: 'Danke für Ihre Nachricht! Wir sind ab 9 Uhr wieder für Sie da.',
  en: 'Thanks for your message! We are back at nine.',
};

/** Between two talks the conversation is done or snoozed, until the next message. */
function toBreak(random: Random, before: Row, next: Row): { begin: TimelineObject; end: TimelineObject } {
  // Half of the gap is the upper limit, so the break cannot begin after the next message.
  const beganAt = toTime(before.time + Math.min(5 * MINUTE, (next.time - before.time) / 2));
  // Slightly later than the message itself, so that the sort puts the message before the entry
  // about its effect.
  const endedAt = toTime(next.time + 200);
  const changedByUser = toPerson(before.scene.me);
  // Only a message from the customer can end a snooze here. The random number is drawn only for
  // such messages, because the first condition is checked before it.
  if (next.line.by === 'customer' && random.chance(0.12)) {
    // Lies 30 hours after the next message, so the snooze is still running when that message ends
    // it.
    const snoozedUntil = toTime(next.time + 30 * HOUR);
    return {
      begin: { timelineType: 'SNOOZE_CREATED', timestamp: beganAt, snoozedUntil, changedByUser },
      end: { timelineType: 'SNOOZE_DELETED_BY_NEW_MESSAGE', timestamp: endedAt },
    };
  }
  const timelineType = 'CONVERSATION_STATUS';
  return {
    begin: { timelineType, timestamp: beganAt, statusFrom: 'OPEN', statusTo: 'DONE', changedByUser },
    end: { timelineType, timestamp: endedAt, statusFrom: 'DONE', statusTo: 'OPEN', changedByUser: systemPerson },
  };
}

/** A colleague moves the conversation to its inbox, assigns and labels it. */
function toTriage(
  { workspace, random }: Scaffold,
  { time, scene }: Row,
  { assignedUserIds, labelIds, length }: Facts & { length: number },
): TimelineObject[] {
  const by = toPerson(scene.me);
  const entries: TimelineObject[] = [];
  const { inboxId } = scene.channel;
  const otherInboxes = [...workspace.inboxes.values()].filter((inbox) => inbox.id !== inboxId);
  // A short timeline always gets this entry, so that it has at least three.
  const isShort = length + Number(assignedUserIds.length > 0) + Number(labelIds.length > 0) < 3;
  // The chance comes first in the condition, so its number is drawn even when the timeline is
  // short. One row with an assignee and no label counts as 1 + 1 + 0 = 2, which is below 3, and
  // forces the entry.
  if (random.chance(0.1) || isShort) {
    const { id, name } = random.pick(otherInboxes);
    entries.push({
      timelineType: 'INBOX_UPDATE',
      timestamp: toTime(time + 2_000),
      previousInbox: { id, name },
      newInbox: toInboxReference(workspace, inboxId),
      updatedBy: by,
    });
  }
  const shared = { operation: 'ADDED', assignedByUser: by } as const;
  // The offsets of 2, 4 and 9 seconds fix the order after the sort: inbox, assignment, labels.
  if (assignedUserIds.length > 0)
    entries.push({
      timelineType: 'USER_ASSIGNMENT',
      timestamp: toTime(time + 4_000),
      assignedToUsers: toPersons(workspace, assignedUserIds),
      ...shared,
    });
  if (labelIds.length > 0)
    entries.push({
      timelineType: 'CONVERSATION_LABEL',
      timestamp: toTime(time + 9_000),
      labels: toLabels(workspace, labelIds),
      ...shared,
    });
  return entries;
}

/** What has happened to the conversation since its last message. */
function toEnding({ status, snoozedUntil, ending, lastTime }: Plan, last: Row, now: number): TimelineObject[] {
  // Three minutes after the last message, but not in the future: if that message is one minute
  // old, the entry gets the current time.
  const timestamp = toTime(Math.min(last.time + 3 * MINUTE, now));
  const changedByUser = toPerson(last.scene.me);
  // Checked before the status, so a plan with this time gets the snooze entry whatever its status
  // is.
  if (snoozedUntil) return [{ timelineType: 'SNOOZE_CREATED', timestamp, snoozedUntil, changedByUser }];
  if (status !== 'OPEN')
    return [{ timelineType: 'CONVERSATION_STATUS', timestamp, statusFrom: 'OPEN', statusTo: status, changedByUser }];
  if (ending !== 'woken') return [];
  // The same time serves as the planned end of the snooze and as the moment when it expires.
  const wokenAt = toTime(lastTime);
  return [
    { timelineType: 'SNOOZE_CREATED', timestamp, snoozedUntil: wokenAt, changedByUser },
    { timelineType: 'SNOOZE_EXPIRED', timestamp: wokenAt },
  ];
}

/** Creates the entries of a timeline, including what colleagues and the platform did between the messages. */
export function writeTimeline(
  scaffold: Scaffold,
  writer: Writer,
  rows: readonly Row[],
  facts: Facts,
): TimelineObject[] {
  const { random, now } = scaffold;
  const { plan } = facts;
  const timeline: TimelineObject[] = [];
  const last = rows.at(-1);

  for (const [index, row] of rows.entries()) {
    const { scene, line, time } = row;
    const before = rows[index - 1];
    const isLast = row === last;
    const isCustomer = line.by === 'customer';
    // Scenes are compared by identity. The first row has no row before it, so it counts as the
    // start of a scene, but it gets no break.
    const isFirst = before?.scene !== scene;
    // With more than ten minutes between the messages, a break that begins five minutes after the
    // earlier one still ends after it began.
    const pause = isFirst && before && time - before.time > 10 * MINUTE ? toBreak(random, before, row) : null;
    if (pause) timeline.push(pause.begin);
    if (isFirst && scene.channel.type === 'LIVE_CHAT')
      timeline.push({
        timelineType: 'LIVE_CHAT_SESSION',
        timestamp: toTime(time - 900),
        expiresAt: toTime(time + 12 * HOUR),
      });
    // The writer receives the entries so far, including the start of a break, so this call has to
    // stay in the order of the rows.
    const entry = writer.write(line, scene, time, timeline);
    timeline.push(entry);
    // Add some messages, such as stickers and polls, that no client can show.
    if (!isLast && isCustomer && entry.timelineType === 'MESSAGE' && random.chance(0.005))
      Object.assign(entry, {
        timelineType: 'UNSUPPORTED_MESSAGE',
        payload: '',
        attachments: [],
        repliedToMessage: null,
      });
    if (pause) timeline.push(pause.end);
    if (isFirst && !isLast && isCustomer && scene.channel.type !== 'MAIL') {
      // Always create this message, even if it is not used. Otherwise all later random numbers and ids would depend on
      // the time of the start.
      const extras = [{ kind: 'auto', value: 'BUSINESS_HOURS_AUTO_REPLY' }];
      const reply = writer.write({ by: 'colleague', text: autoReply[scene.language], extras }, scene, time + 3_000, []);
      // The time comes back unchanged if colleagues work then. A message at 20:00 would be moved
      // and keeps its reply, one on a Monday at 10:00 does not.
      if (toWakingHours(time, 'colleague') !== time) timeline.push(reply);
    }
    // Triage happens once the last scene begins. It gets the number of rows, not that of the
    // entries created so far.
    if (isFirst && scene === last?.scene && plan.ending !== 'spam')
      timeline.push(...toTriage(scaffold, row, { ...facts, length: rows.length }));
  }

  if (last) timeline.push(...toEnding(plan, last, now));
  // Entries are not pushed in order of time: an automatic reply, 3 seconds after its message, is
  // pushed before the change of inbox at 2 seconds.
  timeline.sort((a, b) => compareTexts(a.timestamp, b.timestamp));
  // Cut only after the sort, so that the newest entries remain. With 3 planned entries out of 10,
  // the last three are returned; with 0, all of them.
  return plan.entries > 0 ? timeline.slice(-plan.entries) : timeline;
}
