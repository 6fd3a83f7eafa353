import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { useApiClient } from '@/core/api/query/ApiClientContext';
import { useAppState } from '@/core/helpers/useAppState';
import { isShare } from '@/core/session/shareMode';
import { useUserWorkspacesList } from '@/core/session/workspaceQueries';
import { refreshUnread } from '@/core/unread/refreshUnread';
import { afterSplash } from '@/platform/afterSplash';

/** Loads what is unread in all of the user's workspaces, even while none is open. */
export function UnreadLoads({ children }: PropsWithChildren) {
  const { data: workspaces } = useUserWorkspacesList(useApiClient());
  function refresh() {
    // The share target shows no counts.
    if (isShare) return;
    for (const { workspaceId } of workspaces ?? []) void refreshUnread(workspaceId);
  }
  const begin = useEffectEvent(refresh);
  // Wait until the first screen is visible. Runs again when the list changes, because it may contain a new workspace.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => afterSplash(() => begin()), [workspaces]);
  useAppState({ onApplicationWillEnterForeground: refresh });
  return children;
}
