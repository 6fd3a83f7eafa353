import { type PropsWithChildren, useEffect, useEffectEvent, useState } from 'react';
import { isForbidden } from '@/core/api/errors';
import { useApiClient, useWorkspaceApiClient } from '@/core/api/query/ApiClientContext';
import { useWorkspaceContext } from '@/core/session/WorkspaceContext';
import { getUserWorkspacesList, invalidateUserWorkspacesList, useCurrentUser } from '@/core/session/workspaceQueries';
import { GlobalLoadingOverlay } from '@/design/loading/GlobalLoadingOverlay';
import type { CurrentUser } from '@/model/people';
import { AuthError, AuthErrorCause } from './AuthError';
import { retryFromScratch } from './retryFromScratch';

type Props = PropsWithChildren<{ onUserChange: (user: CurrentUser) => void }>;

/**
 * If the platform refuses access, the user may have been removed from the workspace. Loads the list of workspaces
 * again, so that `useActiveWorkspace` opens another one. Returns false once it is known that they were not removed.
 */
function useWayOut(isShutOut: boolean) {
  const client = useApiClient();
  const { workspaceId } = useWorkspaceContext();
  const [isLooking, setIsLooking] = useState(true);

  const look = useEffectEvent(async () => {
    setIsLooking(true);
    await invalidateUserWorkspacesList(client);
    if (getUserWorkspacesList(client)?.some((one) => one.workspaceId === workspaceId)) setIsLooking(false);
  });
  useEffect(() => {
    if (isShutOut) void look();
  }, [isShutOut]);
  return isLooking;
}

/**
 * Loads the user's record in the active workspace and shows nothing before it is there. A stored record is enough, so
 * that the app also opens offline.
 */
export function WorkspaceUserGuard({ children, onUserChange }: Props) {
  const client = useWorkspaceApiClient();
  const { workspaceId } = useWorkspaceContext();
  const {
    data: user,
    isError,
    error,
  } = useCurrentUser(client, undefined, {
    refetchOnMount: 'always',
    refetchOnWindowFocus: false,
    retry: false,
    meta: { persist: true },
  });
  const isShutOut = isForbidden(error);
  const isLooking = useWayOut(isShutOut);

  const announce = useEffectEvent(onUserChange);
  useEffect(() => {
    if (user) announce(user);
  }, [user]);

  if (user && workspaceId && !isShutOut) return children;
  if (isError && !(isShutOut && isLooking))
    return <AuthError cause={AuthErrorCause.CurrentUserNetworkError} failure={error} onRetryPress={retryFromScratch} />;
  return <GlobalLoadingOverlay />;
}
