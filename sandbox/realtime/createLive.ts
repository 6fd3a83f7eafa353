/*
 * Turns each live event into one publication per receiver, on that member's private channel.
 * Receivers are looked up at the moment of sending, so memberships and chats must already be
 * changed by then.
 */
import { getWatchers } from '../data/access';
import type { Audience } from '../data/liveEvent';
import type { SandboxMember, WorkspaceData } from '../data/world';
import type { Live } from '../server/api';
import type { Realtime } from './Realtime';

function getReceivers(workspace: WorkspaceData, to: Audience): Set<SandboxMember> {
  // An id without a member in this workspace is dropped, and a missing list, such as that of an
  // unknown chat, counts as empty.
  const byId = (ids: string[] = []) => ids.flatMap((id) => workspace.members.get(id) ?? []);
  switch (to.kind) {
    case 'workspace':
      return new Set(workspace.members.values());
    case 'members':
      return new Set(byId(to.memberIds));
    case 'chat':
      return new Set([...byId(workspace.chats.get(to.chatId)?.memberIds), ...byId(to.alsoMemberIds)]);
    case 'conversation':
      return new Set([...getWatchers(workspace, to.conversationId), ...byId(to.alsoMemberIds)]);
  }
}

/**
 * Sends events to members. Each member has their own channel in every workspace, and
 * gets its events even if another workspace is open.
 */
export const createLive = (realtime: Realtime): Live => ({
  send(workspace, events) {
    // Accepts one event or a list. A payload function runs once per receiver.
    for (const { event, payload, to } of [events].flat())
      for (const receiver of getReceivers(workspace, to))
        realtime.publish(
          `private-user-${receiver.globalId}`,
          event,
          typeof payload === 'function' ? payload(receiver) : payload,
        );
  },
});
