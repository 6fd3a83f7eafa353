/*
 * Snoozes conversations, moves or cancels their reminders, and wakes them when the time has come.
 * The functions from snoozeChanges make each change, and announce passes on what they return.
 * Waking happens in two ways: by a timer that wakeLater starts after each new time, and by
 * wakeDueConversations, which looks for snoozes that are already due.
 */
import { announce } from '../data/changes/Change';
import {
  endSnooze,
  expireSnooze,
  getDueSnoozes,
  moveSnooze,
  snooze as snoozeConversation,
} from '../data/changes/snoozeChanges';
import { toConversation } from '../data/conversations';
import type { ConversationRecord, WorkspaceData } from '../data/world';
import type { Call, Endpoints, Sandbox } from '../server/api';
import { Refusal } from '../server/Refusal';
import { findConversation } from './find';

/** Ends expired snoozes. Those of the demo data have no timers, so this runs whenever the list is requested. */
export function wakeDueConversations(sandbox: Sandbox, workspace: WorkspaceData): void {
  for (const record of getDueSnoozes(workspace)) announce(sandbox, workspace, expireSnooze(workspace, record));
}

/**
 * If the conversation is snoozed again, a new timer is started. The old one does nothing, because the time has changed.
 */
function wakeLater(sandbox: Sandbox, workspace: WorkspaceData, record: ConversationRecord) {
  const until = record.snoozedUntil;
  if (!until) return;
  // Math.max turns a time that has just passed into a delay of 0 instead of a negative one.
  sandbox.after(Math.max(0, Date.parse(until) - Date.now()), () => {
    // The timer is never stopped, so it checks on its own whether it still applies. Moved from
    // 9:00 to 10:00, the timer for 9:00 finds another time and does nothing. The last check is for
    // a conversation deleted in the meantime, whose record this function still holds.
    if (record.status === 'SNOOZED' && record.snoozedUntil === until && workspace.conversations.has(record.id))
      announce(sandbox, workspace, expireSnooze(workspace, record));
  });
}

function findSnoozed(call: Call): ConversationRecord {
  const { id } = call.params;
  // The route has the id of the reminder, not of the conversation, so all conversations are
  // searched for it.
  const record = [...call.workspace.conversations.values()].find((one) => one.snoozeReminder?.id === id);
  if (!record) throw new Refusal(404, `There is no snooze reminder "${id}"`);
  if (record.snoozeReminder?.status !== 'ACTIVE') throw new Refusal(409, 'This reminder has already ended');
  // The record is already known, but going through findConversation applies the same checks as for
  // a request with the conversation's id.
  return findConversation(call, record.id);
}

function readFuture({ fields }: Call, name: string): string {
  const time = fields.time(name);
  // Compared as text, and a time equal to now is refused as well.
  if (time <= new Date().toISOString()) throw new Refusal(409, 'The reminder has to lie ahead');
  return time;
}

export const snooze: Endpoints = (api) => {
  api.patch('/v1/conversations/:id', (call) => {
    const { workspace, member, fields, params } = call;
    fields.oneOf('status', ['SNOOZED']);
    const record = findConversation(call, params.id);
    // readFuture runs before snoozeConversation because it is an argument, so a time in the past
    // is refused before the record changes. wakeLater has to come afterwards, as it reads the new
    // time from the record.
    announce(api, workspace, snoozeConversation(api.world, workspace, record, readFuture(call, 'snoozedAt'), member));
    wakeLater(api, workspace, record);
    return toConversation(workspace, record);
  });

  api.put('/v1/snooze-reminders/:id', (call) => {
    const record = findSnoozed(call);
    announce(
      api,
      call.workspace,
      moveSnooze(call.workspace, record, readFuture(call, 'snoozeReminderAt'), call.member),
    );
    wakeLater(api, call.workspace, record);
    return undefined;
  });

  api.put('/v1/snooze-reminders/:id/status', (call) => {
    call.fields.oneOf('status', ['CANCELLED']);
    // No timer is stopped here. One that is still waiting compares the record with its own time
    // and status check when it fires.
    announce(api, call.workspace, endSnooze(call.workspace, findSnoozed(call), call.member));
    return undefined;
  });

  api.get('/v1/snooze-presets', ({ workspace }) => workspace.snoozePresets);
};
