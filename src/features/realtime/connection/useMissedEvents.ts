import type { Channel } from 'pusher-js';
import { getWorkspaceScopedApiClient } from '@/core/api/query/ApiClient';
import { useWorkspaceApiClient } from '@/core/api/query/ApiClientContext';
import { forgetAnswers } from '@/core/api/responseCache';
import { announceReturn } from '@/core/helpers/useReturn';
import { invalidateUnreadConversationList, invalidateUnreadList } from '@/core/session/unreadLists';
import type { UserWorkspace } from '@/model/people';
import { useEvent } from './useEvent';

/**
 * What happened before a subscription nobody tells: after each one, everything on screen is brought up to date. After the
 * first as well, since the lists were asked for before it.
 */
export function useMissedEvents(channel: Channel | undefined, workspaces: readonly UserWorkspace[]) {
  const apiClient = useWorkspaceApiClient();

  useEvent(channel, 'pusher:subscription_succeeded', () => {
    forgetAnswers();
    announceReturn();
    for (const { workspaceId } of workspaces) {
      const scoped = getWorkspaceScopedApiClient(apiClient, workspaceId);
      void invalidateUnreadConversationList(scoped);
      void invalidateUnreadList(scoped);
    }
  });
}
