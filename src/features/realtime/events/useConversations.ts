/*
 * Brings changes of a conversation's labels, status, assigned members and inbox from the channel
 * into the store. Each event has its own function in `applyConversations`, which turns the payload
 * into a change, and `applyLive` runs that change in the order of arrival. Snoozes have events of
 * their own, which `useSnooze` handles.
 */
import { Logger } from '@/core/helpers/Logger';
import { useEvent } from '../connection/useEvent';
import { applyLive } from '../liveQueue';
import { applyAssignees, applyInboxChange, applyLabels, applyStatus } from './applyConversations';
import type {
  AssigneesChangedEvent,
  ConversationStatusEvent,
  InboxChangedEvent,
  LabelsAssignedEvent,
  ListenerProps,
} from './types';

/**
 * Exported because `useUnread` counts by the status, assignee and inbox events too. It does not
 * bind the label event, so labels leave the unread counts alone.
 */
export const conversationsEventTypes = {
  labelsUpdate: 'v1:conversations.label.assigned',
  statusUpdate: 'v1:conversations.status',
  assigneesUpdate: 'v1:conversations.assigned',
  inboxChange: 'v1:conversations.inbox.changed',
} as const;

/** Listens to changes of conversations: labels, status, assigned members and inbox. */
export function useConversations({ channel }: ListenerProps) {
  const { labelsUpdate, statusUpdate, assigneesUpdate, inboxChange } = conversationsEventTypes;

  useEvent<ConversationStatusEvent>(channel, statusUpdate, (event) => {
    Logger.info('PUSHER', statusUpdate, event);
    applyLive(applyStatus(event));
  });
  useEvent<LabelsAssignedEvent>(channel, labelsUpdate, (event) => {
    Logger.info('PUSHER', labelsUpdate, event);
    applyLive(applyLabels(event));
  });
  useEvent<AssigneesChangedEvent>(channel, assigneesUpdate, (event) => {
    Logger.info('PUSHER', assigneesUpdate, event);
    applyLive(applyAssignees(event));
  });
  useEvent<InboxChangedEvent>(channel, inboxChange, (event) => {
    Logger.info('PUSHER', inboxChange, event);
    applyLive(applyInboxChange(event));
  });
}
