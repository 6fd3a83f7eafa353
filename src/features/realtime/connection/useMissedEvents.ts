import type { Channel } from 'pusher-js';
import { useRef, useState } from 'react';
import { getWorkspaceScopedApiClient } from '@/core/api/query/ApiClient';
import { useWorkspaceApiClient } from '@/core/api/query/ApiClientContext';
import { announceReturn } from '@/core/helpers/useReturn';
import { invalidateUnreadConversationList, invalidateUnreadList } from '@/core/session/unreadLists';
import { eraser, FETCH_CONVERSATIONS_NAME } from '@/features/inbox/state/eraser';
import type { UserWorkspace } from '@/model/people';
import { useEvent } from './useEvent';

/** The lists were loaded when the app opened. A connection that takes longer than this may have missed something. */
const PROMPT = 3000;

/** Events of the time without a connection never come: what is shown is loaded once more when it is back. */
export function useMissedEvents(channel: Channel | undefined, workspaces: readonly UserWorkspace[]) {
  const apiClient = useWorkspaceApiClient();
  const [startedAt] = useState(() => Date.now());
  const isFirst = useRef(true);

  useEvent(channel, 'pusher:subscription_succeeded', () => {
    const hasMissedNothing = isFirst.current && Date.now() - startedAt < PROMPT;
    isFirst.current = false;
    if (hasMissedNothing) return;
    eraser[FETCH_CONVERSATIONS_NAME].erase(true);
    announceReturn();
    for (const { workspaceId } of workspaces) {
      const scoped = getWorkspaceScopedApiClient(apiClient, workspaceId);
      void invalidateUnreadConversationList(scoped);
      void invalidateUnreadList(scoped);
    }
  });
}
