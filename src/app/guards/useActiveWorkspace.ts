import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { isTimeout } from '@/core/api/errors';
import { useApiClient } from '@/core/api/query/ApiClientContext';
import { getActor } from '@/core/session/Actor';
import { isRenewalUnanswered } from '@/core/session/Auth';
import { useAuth } from '@/core/session/AuthProvider';
import { storedWorkspaceId } from '@/core/session/storedWorkspaceId';
import { useUserWorkspacesList } from '@/core/session/workspaceQueries';
import { reset } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import { useAuthProtectedDeepLinkingContext } from '../links/DeepLinkContext';
import { getLinkedWorkspaceId, openLink } from '../links/linking';

/** Decides which workspace is active: that of a link, else the stored one, else the only one. */
export function useActiveWorkspace() {
  const client = useApiClient();
  const { isAuthenticated } = useAuth();
  const { currentLink, getCurrentLink, setCurrentLink, setLink } = useAuthProtectedDeepLinkingContext();
  const [workspaceId, setActiveId] = useState<string>();
  const [hasChosen, setHasChosen] = useState(false);
  /** Counts the links and workspaces that the user has chosen. While a list loads for one, another one can follow. */
  const choices = useRef(0);
  /** A link to a workspace that is not in the list, after the list was loaded again for it. */
  const [checkedLink, setCheckedLink] = useState<string | null>(null);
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
    if (id !== undefined && !isMember(id)) return;
    choices.current += 1;
    activate(id);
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
    choices.current += 1;
    const choice = choices.current;
    // A link that still waits was followed earlier. It must not lead away again.
    setLink(null);
    setCurrentLink(null);
    if (isMember(id)) return enter(id);
    // The user may just have accepted an invitation. Then the workspace is only in a newly loaded list.
    const { data } = await refetch();
    if (choice === choices.current && isMember(id, data)) enter(id);
  }

  const isRunning = workspaceId !== undefined;
  const wasRemoved = workspaces !== undefined && isRunning && !isMember(workspaceId);

  /** Opens the link, now or in its workspace. Returns whether the workspace had to be changed for it. */
  function follow(link: string): boolean {
    // Use a link's workspace only once. Otherwise the user would be returned to it later.
    setCurrentLink(null);
    choices.current += 1;
    const linked = getLinkedWorkspaceId(link);
    if (!linked) return false;
    // Compare with this tab's own workspace. Browser tabs can have different
    // ones, and only the latest choice is stored.
    const isHere = linked === (workspaceId ?? storedWorkspaceId.get());
    if (!isHere && !isMember(linked)) {
      if (isRunning && !wasRemoved) openLink(link);
      return false;
    }
    if (!isHere) enter(linked);
    // At the start there is no need: the link is already stored here, or it is the browser's address.
    if (isRunning) setLink(link);
    return !isHere;
  }

  /** For the start: activates the stored workspace, else the only one. */
  function activateFirst(only?: string) {
    const stored = storedWorkspaceId.get();
    const first = stored && isMember(stored) ? stored : only;
    // Android keeps the process of the share target, with the data of the last share. Since then the user may have
    // changed the workspace in the main app.
    const { workspaceId: loaded } = getActor();
    if (loaded && loaded !== first) enter(first);
    else activate(first);
  }

  const chooseWorkspace = useEffectEvent(() => {
    if (!workspaces) return;
    const link = getCurrentLink();
    const linked = link && getLinkedWorkspaceId(link);
    // The user may just have joined the workspace on another device. Then it is only in a newly loaded list.
    if (linked && !isMember(linked) && checkedLink !== link) return void refetch().then(() => setCheckedLink(link));
    if (workspaces.length === 0) return wasRemoved ? enter() : undefined;
    setCheckedLink(null);
    setHasChosen(true);
    if (link && follow(link)) return;
    const only = workspaces.length === 1 ? workspaces[0]?.workspaceId : undefined;
    if (wasRemoved) enter(only);
    else if (!hasChosen) activateFirst(only);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new list or link asks for a new look
  useEffect(() => chooseWorkspace(), [workspaces, currentLink, checkedLink]);

  const isDecided = hasChosen || workspaces?.length === 0;
  return { workspaceId, setWorkspaceId, switchWorkspace, workspaces, error, isError, refetch, isDecided };
}
