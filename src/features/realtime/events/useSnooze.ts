import { getWorkspaceScopedApiClient } from '@/core/api/query/ApiClient';
import { useWorkspaceApiClient } from '@/core/api/query/ApiClientContext';
import { updateConversationStatusRealtimeMutation } from '@/features/inbox/queries/unreadConversations';
import type { UserWorkspace } from '@/model/people';
import type { MultiWorkspaceChannelMap } from '../connection/useMultiWorkspaceChannel';
import { type BindingOptions, useMultiWorkspaceEvent } from '../connection/useMultiWorkspaceEvent';
import { applyLive } from '../liveQueue';
import { applySnooze, getSnoozeStatus, type SnoozeKind } from './applyConversations';
import type { SnoozeEvent } from './types';

const snoozeEventTypes = {
  created: 'v1:conversations.snooze.created',
  updated: 'v1:conversations.snooze.updated',
  expired: 'v1:conversations.snooze.expired',
  deletedByUser: 'v1:conversations.snooze.deleted.user',
  deletedByMessage: 'v1:conversations.snooze.deleted.message',
} as const;

type Props = { multiWorkspaceChannelMap: MultiWorkspaceChannelMap; options: BindingOptions };

/** Conversations that are put aside or come back. */
export function useSnooze({ multiWorkspaceChannelMap, options }: Props) {
  const apiClient = useWorkspaceApiClient();

  const toHandler =
    (kind: SnoozeKind) =>
    (event: SnoozeEvent, { workspaceId }: UserWorkspace) => {
      applyLive(applySnooze(kind, event));
      const status = getSnoozeStatus(kind);
      if (status === 'SNOOZED') return;
      const scoped = getWorkspaceScopedApiClient(apiClient, workspaceId);
      updateConversationStatusRealtimeMutation(scoped, { conversationId: event.conversationId, status });
    };
  const { created, updated, expired, deletedByUser, deletedByMessage } = snoozeEventTypes;
  useMultiWorkspaceEvent(multiWorkspaceChannelMap, created, toHandler('SNOOZE_CREATED'), options);
  useMultiWorkspaceEvent(multiWorkspaceChannelMap, updated, toHandler('SNOOZE_UPDATED'), options);
  useMultiWorkspaceEvent(multiWorkspaceChannelMap, expired, toHandler('SNOOZE_EXPIRED'), options);
  useMultiWorkspaceEvent(multiWorkspaceChannelMap, deletedByUser, toHandler('SNOOZE_DELETED_BY_USER'), options);
  useMultiWorkspaceEvent(
    multiWorkspaceChannelMap,
    deletedByMessage,
    toHandler('SNOOZE_DELETED_BY_NEW_MESSAGE'),
    options,
  );
}
