/*
 * Snoozes conversations and wakes them again. The status, `snoozedUntil` and the reminder on the
 * record belong together, so starting, moving and waking change them as a set. Each step also adds
 * a timeline entry and returns an event with that entry's timestamp. A snooze ends through a
 * member, a customer's message or the passing of time. For the last case nothing here runs a
 * timer: a caller has to ask for the due conversations and expire each one.
 */
import { getWatchers } from '../access';
import { refreshLastActivity } from '../lastActivity';
import { toPerson } from '../people';
import type { ConversationRecord, SandboxMember, WorkspaceData, World } from '../world';
import { addEntry, type Change, getNextTime, toEvent } from './Change';

export function snooze(
  world: World,
  workspace: WorkspaceData,
  record: ConversationRecord,
  snoozedUntil: string,
  by: SandboxMember,
): Change {
  // Snoozing a snoozed conversation moves the reminder, which keeps its id, and is told as an
  // update. The status has to be checked too, because a reminder stays on the record after waking.
  if (record.status === 'SNOOZED' && record.snoozeReminder) return moveSnooze(workspace, record, snoozedUntil, by);
  record.status = 'SNOOZED';
  record.snoozedUntil = snoozedUntil;
  // Holds the same time as `snoozedUntil`, so a later move has to change both.
  record.snoozeReminder = { id: world.nextId('reminder'), status: 'ACTIVE', snoozeReminderAt: snoozedUntil };
  return tellSnooze(workspace, record, 'SNOOZE_CREATED', snoozedUntil, by);
}

export function moveSnooze(
  workspace: WorkspaceData,
  record: ConversationRecord,
  snoozedUntil: string,
  by: SandboxMember,
): Change {
  record.snoozedUntil = snoozedUntil;
  if (record.snoozeReminder) record.snoozeReminder.snoozeReminderAt = snoozedUntil;
  return tellSnooze(workspace, record, 'SNOOZE_UPDATED', snoozedUntil, by);
}

/**
 * Pairs the type of the timeline entry with the name of its live event.
 */
const SNOOZE_EVENTS = {
  SNOOZE_CREATED: 'v1:conversations.snooze.created',
  SNOOZE_UPDATED: 'v1:conversations.snooze.updated',
};

function tellSnooze(
  workspace: WorkspaceData,
  record: ConversationRecord,
  timelineType: keyof typeof SNOOZE_EVENTS,
  snoozedUntil: string,
  by: SandboxMember,
): Change {
  // Shared by entry and event, so both tell the same time and member.
  const payload = { snoozedUntil, changedByUser: toPerson(by) };
  const { timestamp } = addEntry(workspace, record.id, {
    timelineType,
    timestamp: getNextTime(workspace, record.id),
    ...payload,
  });
  return { events: [toEvent(SNOOZE_EVENTS[timelineType], record.id, { timestamp, ...payload }, [by.id])] };
}

/**
 * The reminder is kept and marked as `CANCELED` or `DONE`, not removed. The next snooze then
 * replaces it with a new one.
 */
function wake(record: ConversationRecord, status: 'CANCELED' | 'DONE') {
  record.status = 'OPEN';
  record.snoozedUntil = null;
  if (record.snoozeReminder) record.snoozeReminder.status = status;
}

export function endSnooze(workspace: WorkspaceData, record: ConversationRecord, by: SandboxMember): Change {
  wake(record, 'CANCELED');
  const changedByUser = toPerson(by);
  const { timestamp } = addEntry(workspace, record.id, {
    timelineType: 'SNOOZE_DELETED_BY_USER',
    timestamp: getNextTime(workspace, record.id),
    changedByUser,
  });
  return {
    events: [toEvent('v1:conversations.snooze.deleted.user', record.id, { timestamp, changedByUser }, [by.id])],
  };
}

/** A customer's message ends the snoozing. */
export function endSnoozeByMessage(workspace: WorkspaceData, record: ConversationRecord): Change {
  // Leaves the pushes and the refresh of the last activity to `writeAsCustomer`, which does both
  // for the message itself.
  wake(record, 'CANCELED');
  const { timestamp } = addEntry(workspace, record.id, {
    timelineType: 'SNOOZE_DELETED_BY_NEW_MESSAGE',
    timestamp: getNextTime(workspace, record.id),
  });
  return { events: [toEvent('v1:conversations.snooze.deleted.message', record.id, { timestamp })] };
}

export function expireSnooze(workspace: WorkspaceData, record: ConversationRecord): Change {
  wake(record, 'DONE');
  const { timestamp } = addEntry(workspace, record.id, {
    timelineType: 'SNOOZE_EXPIRED',
    timestamp: getNextTime(workspace, record.id),
  });
  refreshLastActivity(workspace, record);
  const assigned = record.assignedUserIds;
  // With members assigned, only those of them who watch the conversation get a push. With nobody
  // assigned, all watchers get one, under the other type.
  const notificationType = assigned.length > 0 ? 'ACTIVATE_SNOOZE_ASSIGNED_ME' : 'ACTIVATE_SNOOZE';
  const pushes = getWatchers(workspace, record.id)
    .filter(({ id }) => assigned.length === 0 || assigned.includes(id))
    .map(({ id }) => ({ memberId: id, data: { notificationType, conversationId: record.id } }));
  return { events: [toEvent('v1:conversations.snooze.expired', record.id, { timestamp })], pushes };
}

/** The conversations that are still snoozed although the time to wake them has come. */
export function getDueSnoozes(workspace: WorkspaceData): ConversationRecord[] {
  // ISO texts in UTC and of equal length sort in the order of time, so comparing them as strings
  // is enough. This needs `snoozedUntil` in the form that `toISOString` writes. A time equal to
  // now is already due.
  const now = new Date().toISOString();
  return [...workspace.conversations.values()].filter(
    ({ status, snoozedUntil }) => status === 'SNOOZED' && snoozedUntil && snoozedUntil <= now,
  );
}
