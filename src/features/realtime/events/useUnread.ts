/*
 * Binds the events that can change an unread count on the channels of all the user's workspaces.
 * Each handler gets the payload and the workspace it came from, and the functions of `applyUnread`
 * do the counting. The event names come from the hooks of the active workspace, so both sides
 * listen to the same events.
 */
import { refreshUnread } from '@/core/unread/refreshUnread';
import type { UserWorkspace } from '@/model/people';
import type { MultiWorkspaceChannelMap } from '../connection/useMultiWorkspaceChannel';
import { type BindingOptions, useMultiWorkspaceEvent } from '../connection/useMultiWorkspaceEvent';
import {
  countAssignees,
  countChatEnd,
  countDeletion,
  countInboxChange,
  countItem,
  countMessage,
  countStatus,
} from './applyUnread';
import { teamchatGroupEventTypes } from './teamchat/useGroups';
import { teamchatTimelineEventTypes } from './teamchat/useTimeline';
import type { SnoozeEvent } from './types';
import { conversationsEventTypes } from './useConversations';
import { messageEventTypes } from './useMessage';
import { snoozeEventTypes } from './useSnooze';

type Props = { multiWorkspaceChannelMap: MultiWorkspaceChannelMap; options: BindingOptions };

/** Keeps the unread counts of all the user's workspaces up to date, not only those of the active one. */
export function useUnread({ multiWorkspaceChannelMap: channels, options }: Props) {
  // Events from before a subscription are lost, so load the counts after each one.
  const refresh = (_: unknown, { workspaceId }: UserWorkspace) => refreshUnread(workspaceId);
  // Pusher itself raises this event, also when a channel subscribes again after a lost connection,
  // so the counts recover from a gap.
  useMultiWorkspaceEvent(channels, 'pusher:subscription_succeeded', refresh, options);

  useMultiWorkspaceEvent(channels, messageEventTypes.newMessage, countMessage, options);
  const { statusUpdate, assigneesUpdate, inboxChange } = conversationsEventTypes;
  useMultiWorkspaceEvent(channels, statusUpdate, countStatus, options);
  useMultiWorkspaceEvent(channels, assigneesUpdate, countAssignees, options);
  useMultiWorkspaceEvent(channels, inboxChange, countInboxChange, options);

  // Snooze events have no status, so they are translated into status events: `{ conversationId:
  // 'a' }` is counted as `{ conversationId: 'a', status: 'SNOOZED' }`.
  const countSnoozed = ({ conversationId }: SnoozeEvent, workspace: UserWorkspace) =>
    countStatus({ conversationId, status: 'SNOOZED' }, workspace);
  const countReopened = ({ conversationId }: SnoozeEvent, workspace: UserWorkspace) =>
    countStatus({ conversationId, status: 'OPEN' }, workspace);
  // `updated` is not bound: a changed snooze leaves the counts as they are.
  useMultiWorkspaceEvent(channels, snoozeEventTypes.created, countSnoozed, options);
  // However a snooze ends, by time, user or message, the conversation counts as open again.
  useMultiWorkspaceEvent(channels, snoozeEventTypes.expired, countReopened, options);
  useMultiWorkspaceEvent(channels, snoozeEventTypes.deletedByUser, countReopened, options);
  useMultiWorkspaceEvent(channels, snoozeEventTypes.deletedByMessage, countReopened, options);

  // Edits of chat messages are not bound, so only new and deleted items and deleted groups change
  // the team chat's counts.
  useMultiWorkspaceEvent(channels, teamchatTimelineEventTypes.new, countItem, options);
  useMultiWorkspaceEvent(channels, teamchatTimelineEventTypes.delete, countDeletion, options);
  useMultiWorkspaceEvent(channels, teamchatGroupEventTypes.delete, countChatEnd, options);
}
