/*
 * Turns the state of `useActiveWorkspace` into a screen: an error, the loading overlay, the list
 * of workspaces, or the app with the active workspace in its context. The last two sit in the
 * notifications provider, which can switch the workspace as well.
 */
import { type PropsWithChildren, Suspense } from 'react';
import { useAuth } from '@/core/session/AuthProvider';
import { WorkspaceContext } from '@/core/session/WorkspaceContext';
import { GlobalLoadingOverlay } from '@/design/loading/GlobalLoadingOverlay';
import { lazyScreen } from '../navigation/lazyScreen';
import { NotificationsProvider } from '../providers/pushNotifications';
import { AuthError, AuthErrorCause } from './AuthError';
import { retryFromScratch } from './retryFromScratch';
import { useActiveWorkspace } from './useActiveWorkspace';

const ConnectedManageWorkspaces = lazyScreen(() => import('@/features/workspaces/ConnectedManageWorkspaces'));

/** Opens the active workspace, or shows the list of workspaces if the user has to choose. */
export function UserLoginGuard({ children }: PropsWithChildren) {
  const { user } = useAuth();
  const { workspaceId, setWorkspaceId, switchWorkspace, workspaces, error, isError, refetch, isDecided } =
    useActiveWorkspace();

  // A failed reload does not count while an earlier list or an open workspace is there.
  if (!workspaceId && isError && !workspaces)
    return (
      <AuthError
        cause={AuthErrorCause.UserWorkspacesListNetworkError}
        failure={error}
        onRetryPress={retryFromScratch}
      />
    );
  // The workspaces arrive one rendering before the effect that picks one of them. Without
  // `isDecided`, a user with a stored workspace would briefly be asked to choose.
  if (!workspaces || !isDecided) return <GlobalLoadingOverlay />;
  // Two workspaces and none stored lead here, for example, while a single one has already been
  // opened.
  if (!workspaceId) {
    return (
      <NotificationsProvider switchWorkspace={switchWorkspace}>
        <Suspense fallback={<GlobalLoadingOverlay />}>
          <ConnectedManageWorkspaces
            workspaces={workspaces}
            user={user}
            onRefresh={refetch}
            onEnterWorkspaceClick={setWorkspaceId}
          />
        </Suspense>
      </NotificationsProvider>
    );
  }
  return (
    <NotificationsProvider workspaceId={workspaceId} switchWorkspace={switchWorkspace}>
      <WorkspaceContext value={{ workspaceId, setWorkspaceId, switchWorkspace }}>{children}</WorkspaceContext>
    </NotificationsProvider>
  );
}
