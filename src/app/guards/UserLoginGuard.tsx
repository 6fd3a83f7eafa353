import { type PropsWithChildren, Suspense, useEffect, useEffectEvent, useState } from 'react';
import { isTimeout } from '@/core/api/errors';
import { useApiClient } from '@/core/api/query/ApiClientContext';
import { getActor } from '@/core/session/Actor';
import { isRenewalUnanswered } from '@/core/session/Auth';
import { useAuth } from '@/core/session/AuthProvider';
import { storedWorkspaceId } from '@/core/session/storedWorkspaceId';
import { WorkspaceContext } from '@/core/session/WorkspaceContext';
import { useUserWorkspacesList } from '@/core/session/workspaceQueries';
import { reset } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import { GlobalLoadingOverlay } from '@/design/loading/GlobalLoadingOverlay';
import { useAuthProtectedDeepLinkingContext } from '../links/DeepLinkContext';
import { getLinkedWorkspaceId, openLink } from '../links/linking';
import { lazyScreen } from '../navigation/lazyScreen';
import { NotificationsProvider } from '../providers/pushNotifications';
import { AuthError, AuthErrorCause } from './AuthError';
import { retryFromScratch } from './retryFromScratch';

const ConnectedManageWorkspaces = lazyScreen(() => import('@/features/workspaces/ConnectedManageWorkspaces'));

/** Decides which workspace is active: that of a link, else the stored one, else the only one. */
function useActiveWorkspace() {
  const client = useApiClient();
  const { isAuthenticated } = useAuth();
  const { currentLink, getCurrentLink, setCurrentLink, setLink } = useAuthProtectedDeepLinkingContext();
  const [workspaceId, setActiveId] = useState<string>();
  const [hasChosen, setHasChosen] = useState(false);
  const {
    data: workspaces,
    error,
    isError,
    refetch,
  } = useUserWorkspacesList(client, undefined, {
    refetchOnMount: false,
    refetchOnWindowFocus: false,
    enabled: isAuthenticated,
    // Do not try again after a time-out, because the user has already waited long enough.
    retry: (failures, failure) => failures < 2 && !isTimeout(failure) && !isRenewalUnanswered(failure),
    meta: { persist: true },
  });

  const isMember = (id: string, list = workspaces) => Boolean(list?.some((workspace) => workspace.workspaceId === id));

  function activate(id?: string) {
    setActiveId(id);
    if (id === undefined) storedWorkspaceId.clear();
    else storedWorkspaceId.set(id);
  }

  const setWorkspaceId = (id?: string) => {
    if (id === undefined || isMember(id)) activate(id);
  };

  function enter(id?: string) {
    void store.dispatch(reset());
    activate(id);
  }

  // Clear the old workspace's data only after the change. Before it, its screens
  // are still mounted and would load everything again.
  const clearLeftData = useEffectEvent(client.clearAllData);
  useEffect(() => (workspaceId ? () => clearLeftData() : undefined), [workspaceId]);

  /** Changes the workspace. Clears nothing if the user is not a member of the new one. */
  async function switchWorkspace(id: string) {
    if (isMember(id)) return enter(id);
    // The user may just have accepted an invitation. Then the workspace is only in a newly loaded list.
    const { data } = await refetch();
    if (isMember(id, data)) enter(id);
  }

  const chooseWorkspace = useEffectEvent(() => {
    const only = workspaces?.length === 1 ? workspaces[0]?.workspaceId : undefined;
    // The user was removed from the active workspace.
    if (workspaces && workspaceId && !isMember(workspaceId)) return enter(only);
    if (!workspaces?.length) return;
    const stored = storedWorkspaceId.get();
    const latestLink = getCurrentLink();
    const linked = latestLink && getLinkedWorkspaceId(latestLink);
    // Use a link's workspace only once. Otherwise the user would be returned to it later.
    if (latestLink) setCurrentLink(null);
    setHasChosen(true);
    // Compare with this tab's own workspace. Browser tabs can have different
    // ones, and only the latest choice is stored.
    if (linked && linked !== (workspaceId ?? stored)) {
      const isRunning = workspaceId !== undefined;
      if (isMember(linked)) {
        enter(linked);
        // At the start there is no need: the link is already stored here, or it is the browser's address.
        if (isRunning) setLink(latestLink);
        return;
      }
      // The user is not a member there, so the link opens in the present workspace.
      if (isRunning) openLink(latestLink);
    }
    if (hasChosen) return;
    const first = stored && isMember(stored) ? stored : only;
    // Android keeps the process of the share target, with the data of the last share. Since then the user may have
    // changed the workspace in the main app.
    const { workspaceId: loaded } = getActor();
    if (loaded && loaded !== first) enter(first);
    else activate(first);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new list or link asks for a new look
  useEffect(() => chooseWorkspace(), [workspaces, currentLink]);

  const isDecided = hasChosen || workspaces?.length === 0;
  return { workspaceId, setWorkspaceId, switchWorkspace, workspaces, error, isError, refetch, isDecided };
}

/** Opens the active workspace, or shows the list of workspaces if the user has to choose. */
export function UserLoginGuard({ children }: PropsWithChildren) {
  const { user } = useAuth();
  const { workspaceId, setWorkspaceId, switchWorkspace, workspaces, error, isError, refetch, isDecided } =
    useActiveWorkspace();

  if (!workspaceId && isError && !workspaces)
    return (
      <AuthError
        cause={AuthErrorCause.UserWorkspacesListNetworkError}
        failure={error}
        onRetryPress={retryFromScratch}
      />
    );
  if (!workspaces || !isDecided) return <GlobalLoadingOverlay />;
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
