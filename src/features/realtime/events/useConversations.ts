import { useEvent } from '../connection/useEvent';
import { applyLive } from '../liveQueue';
import { applyAssignees, applyInboxChange, applyLabels, applyStatus } from './applyConversations';
import { logEvent } from './logEvent';
import type {
  AssigneesChangedEvent,
  ConversationStatusEvent,
  InboxChangedEvent,
  LabelsAssignedEvent,
  ListenerProps,
} from './types';

export const conversationsEventTypes = {
  labelsUpdate: 'v1:conversations.label.assigned',
  statusUpdate: 'v1:conversations.status',
  assigneesUpdate: 'v1:conversations.assigned',
  inboxChange: 'v1:conversations.inbox.changed',
} as const;

/** Listens to changes of conversations: labels, status, assigned members and inbox. */
export function useConversations({ channel, enableLog = true }: ListenerProps) {
  const { labelsUpdate, statusUpdate, assigneesUpdate, inboxChange } = conversationsEventTypes;

  useEvent<ConversationStatusEvent>(channel, statusUpdate, (event) => {
    logEvent(enableLog, statusUpdate, event);
    applyLive(applyStatus(event));
  });
  useEvent<LabelsAssignedEvent>(channel, labelsUpdate, (event) => {
    logEvent(enableLog, labelsUpdate, event);
    applyLive(applyLabels(event));
  });
  useEvent<AssigneesChangedEvent>(channel, assigneesUpdate, (event) => {
    logEvent(enableLog, assigneesUpdate, event);
    applyLive(applyAssignees(event));
  });
  useEvent<InboxChangedEvent>(channel, inboxChange, (event) => {
    logEvent(enableLog, inboxChange, event);
    applyLive(applyInboxChange(event));
  });
}
