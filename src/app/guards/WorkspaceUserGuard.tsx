import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { useWorkspaceApiClient } from '@/core/api/query/ApiClientContext';
import { useWorkspaceContext } from '@/core/session/WorkspaceContext';
import { useCurrentUser } from '@/core/session/workspaceQueries';
import { GlobalLoadingOverlay } from '@/design/loading/GlobalLoadingOverlay';
import type { CurrentUser } from '@/model/people';
import { AuthError, AuthErrorCause } from './AuthError';
import { retryFromScratch } from './retryFromScratch';

type Props = PropsWithChildren<{ onUserChange: (user: CurrentUser) => void }>;

/** Who is the person in the active workspace? A record from an earlier run lets the app in while offline. */
export function WorkspaceUserGuard({ children, onUserChange }: Props) {
  const client = useWorkspaceApiClient();
  const { workspaceId } = useWorkspaceContext();
  const { data: user, isError } = useCurrentUser(client, undefined, {
    refetchOnMount: 'always',
    refetchOnWindowFocus: false,
    retry: false,
    meta: { persist: true },
  });

  const announce = useEffectEvent(onUserChange);
  useEffect(() => {
    if (user) announce(user);
  }, [user]);

  if (user && workspaceId) return children;
  if (isError) return <AuthError cause={AuthErrorCause.CurrentUserNetworkError} onRetryPress={retryFromScratch} />;
  return <GlobalLoadingOverlay />;
}
