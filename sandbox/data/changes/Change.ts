import type { TimelineObject } from '../../../src/model/timeline';
import type { PushData, Sandbox } from '../../server/api';
import { toConversation, toListConversation } from '../conversations';
import type { LiveEvent } from '../liveEvent';
import { getEntries } from '../messages';
import type { ConversationRecord, WorkspaceData } from '../world';

export type Push = { memberId: string; data: PushData };

/** The live events and push notifications that follow from a change. The data has already been changed. */
export type Change = { events: LiveEvent[]; pushes?: Push[] };

/** Sends the events and notifications. */
export function announce(sandbox: Sandbox, workspace: WorkspaceData, { events, pushes = [] }: Change): void {
  sandbox.live.send(workspace, events);
  for (const { memberId, data } of pushes) {
    const member = workspace.members.get(memberId);
    if (member) sandbox.push(workspace, member, data);
  }
}

/**
 * An event for all members who may see the conversation, and for `alsoMemberIds`: the one who caused it and those who
 * have just lost access.
 */
export const toEvent = (
  event: string,
  conversationId: string,
  payload: object,
  alsoMemberIds: string[] = [],
): LiveEvent => ({
  event,
  payload: { conversationId, ...payload },
  to: { kind: 'conversation', conversationId, alsoMemberIds },
});

/** The event for a new entry of a timeline. It also carries the changed conversation. */
export const toEntryEvent = (
  workspace: WorkspaceData,
  record: ConversationRecord,
  timelineObject: TimelineObject,
  alsoMemberIds: string[] = [],
): LiveEvent => ({
  event: 'v3:messages.new',
  payload: {
    conversation: toConversation(workspace, record),
    listConversation: toListConversation(workspace, record),
    timelineObject,
  },
  to: { kind: 'conversation', conversationId: record.id, alsoMemberIds },
});

/** The time for what follows `last`: now, but always later than that, or their order would be unclear. */
export const getTimeAfter = (last = ''): string =>
  new Date(Math.max(Date.now(), Date.parse(last) + 1 || 0)).toISOString();

/** The time for the next entry of a timeline. */
export const getNextTime = (workspace: WorkspaceData, conversationId: string): string =>
  getTimeAfter(getEntries(workspace, conversationId).at(-1)?.timestamp);

/** Adds an entry. Its time must come from `getNextTime`. */
export function addEntry<Entry extends TimelineObject>(
  workspace: WorkspaceData,
  conversationId: string,
  entry: Entry,
): Entry {
  workspace.timelines.set(conversationId, [...getEntries(workspace, conversationId), entry]);
  return entry;
}

export function removeEntry(workspace: WorkspaceData, conversationId: string, entry: TimelineObject): void {
  const others = getEntries(workspace, conversationId).filter((one) => one !== entry);
  workspace.timelines.set(conversationId, others);
}
