import { getWorkspaceScopedApiClient } from '@/core/api/query/ApiClient';
import { useWorkspaceApiClient } from '@/core/api/query/ApiClientContext';
import { useWorkspaceContext } from '@/core/session/WorkspaceContext';
import { updateConversationStatusRealtimeMutation } from '@/features/inbox/queries/unreadConversations';
import type { UserWorkspace } from '@/model/people';
import { useEvent } from '../connection/useEvent';
import { useMultiWorkspaceEvent } from '../connection/useMultiWorkspaceEvent';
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

/** What colleagues do to conversations. Of other workspaces only what is unread. */
export function useConversations({ channel, enableLog = true, multiWorkspaceChannelMap, options }: ListenerProps) {
  const apiClient = useWorkspaceApiClient();
  const { workspaceId: activeId } = useWorkspaceContext();
  const { labelsUpdate, statusUpdate, assigneesUpdate, inboxChange } = conversationsEventTypes;

  function handleStatus(event: ConversationStatusEvent, { workspaceId }: UserWorkspace) {
    updateConversationStatusRealtimeMutation(getWorkspaceScopedApiClient(apiClient, workspaceId), event);
    if (workspaceId !== activeId) return;
    logEvent(enableLog, statusUpdate, event);
    applyLive(applyStatus(event));
  }
  useMultiWorkspaceEvent(multiWorkspaceChannelMap, statusUpdate, handleStatus, options);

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
