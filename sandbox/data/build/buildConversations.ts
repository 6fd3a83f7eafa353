/*
 * Turns each plan from planConversations into a conversation record and its timeline in the
 * workspace. For a plan, a contact is dealt first, then buildRows supplies the dated lines and
 * writeTimeline makes entries of them. The record is derived from both: the rows tell who is
 * waiting and who answered last, the entries tell what was received and when. The steps share the
 * scaffold's random source, so an added or moved draw changes what later steps get.
 */
import { toLastActivity } from '../lastActivity';
import { getReceived } from '../messages';
import { replyWindowHours } from '../replyWindowHours';
import type { SandboxMember } from '../world';
import { buildRows } from './buildRows';
import { createContactDealer } from './createContactDealer';
import { createTalkDealer } from './createTalkDealer';
import { type Plan, planConversations } from './planConversations';
import { HOUR, type Scaffold, toTime } from './scaffold';
import { Writer } from './Writer';
import { writeTimeline } from './writeTimeline';

/** `me`: the colleague who answered last. */
function pickAssignees(
  { workspace, random }: Scaffold,
  { ending, place }: Plan,
  { colleagues, me, isShort }: { colleagues: SandboxMember[]; me: SandboxMember; isShort: boolean },
): SandboxMember[] {
  if (ending === 'spam') return [];
  // Assign some conversations to the demo users, so that all their lists have entries.
  const [admin, , user] = workspace.members.values();
  // Both checks return before the roll and so use up no random number. Place 31 fits both, since
  // 31 % 6 is 1 and 31 % 7 is 3, and goes to the admin if that member is in the inbox.
  if (admin && colleagues.includes(admin) && place % 6 === 1) return [admin];
  if (user?.role === 'USER' && colleagues.includes(user) && place % 7 === 3) return [user];
  const roll = random.next();
  // One roll decides everything below. With 0.2 a conversation stays unassigned, but a finished or
  // short one falls through to the next line and goes to `me`. With 0.9 one other colleague joins,
  // with 0.98 up to three.
  if (roll < 0.38 && ending !== 'finished' && !isShort) return [];
  if (roll < 0.88) return [me];
  return [...colleagues.filter((one) => one !== me).slice(0, roll < 0.97 ? 1 : 3), me];
}

/** Creates the conversations. Each one combines a contact, a channel, talks and their times. */
export function buildConversations(scaffold: Scaffold, count: number) {
  const { world, workspace, company, random } = scaffold;
  const writer = new Writer(scaffold);
  const dealTalk = createTalkDealer(scaffold);
  const dealContact = createContactDealer(scaffold);

  for (const plan of planConversations(scaffold, count)) {
    const { channel, status, snoozedUntil, ending, place } = plan;
    const { contact, handle } = dealContact(plan);
    // buildDrafts looks for a mail handle without this mark when it starts a message to somebody
    // new.
    handle.hasConversation = true;
    const colleagues = [...workspace.members.values()].filter((member) => member.inboxIds.includes(channel.inboxId));
    const id = world.nextId('conversation');
    const language = contact.language ?? company.language;
    const rows = buildRows(scaffold, dealTalk, plan, { conversationId: id, channel, contact, language, colleagues });
    const last = rows.at(-1);
    if (!last) throw new Error(`Conversation "${id}" has no lines`);

    // Without any answer findLastIndex gives -1, so the slice starts at 0 and takes all rows. For
    // customer, colleague, customer, customer it starts at 2 and two lines are waiting. Notes do
    // not count as an answer.
    const sinceAnswer = rows.slice(rows.findLastIndex((row) => row.line.by === 'colleague') + 1);
    const waiting = sinceAnswer.filter((row) => row.line.by === 'customer');
    const unreadCount = ending === 'unread' ? waiting.length : 0;
    const assignees = pickAssignees(scaffold, plan, { colleagues, me: last.scene.me, isShort: rows.length < 3 });
    const assignedUserIds = assignees.map((member) => member.id);
    // A label name without an id becomes an empty array, which flatMap drops.
    const labelIds = last.talk.labels.flatMap((name) => scaffold.labelIds.get(name) ?? []).slice(0, random.int(0, 2));

    const timeline = writeTimeline(scaffold, writer, rows, { plan, assignedUserIds, labelIds });
    const received = getReceived(timeline);
    // Counting from the length matters when nothing is unread: the slice is then empty, while
    // slice(-0) would take all entries. The status is set in place, so getReceived has to return
    // the timeline's own objects.
    for (const entry of received.slice(received.length - unreadCount)) entry.readStatus = 'UNREAD';

    const lastReceived = received.at(-1);
    // The window runs from the latest received entry, not from the latest line. With 24 hours and
    // a message from Monday 10:00 it ends on Tuesday 10:00. Without hours or without a received
    // entry, openUntil stays null.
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
      highlighted: ending !== 'spam' && random.chance(0.07),
      unreadCount,
      lastActivity: toLastActivity(timeline) ?? { type: 'MESSAGE', sentAt: toTime(plan.lastTime) },
      snoozedUntil,
      snoozeReminder: snoozedUntil
        ? { id: world.nextId('reminder'), status: 'ACTIVE', snoozeReminderAt: snoozedUntil }
        : null,
      openUntil: hours && lastReceived ? toTime(Date.parse(lastReceived.timestamp) + hours * HOUR) : null,
      waitingSince: waiting[0] ? toTime(waiting[0].time) : null,
      mailSubject: channel.type === 'MAIL' ? last.scene.subject : null,
      closedForAnswers: channel.type === 'MAIL' && place % 40 === 17,
    });
  }
}
