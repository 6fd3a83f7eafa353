import { useEffect, useState } from 'react';
import { jumpTo, navigate, navigationRef } from '@/core/navigation/navigationService';
import { Routes } from '@/core/navigation/tabs';
import type { RouteName } from '@/core/navigation/types';

/** In ms. */
const RETRY_AFTER = 400;
/** In ms. */
const GIVE_UP_AFTER = 20_000;

const isReady = () => navigationRef.isReady() && navigationRef.getRootState() !== undefined;

function createRedirect() {
  let retry: ReturnType<typeof setTimeout> | undefined;

  /** Calls `open` when the app has started and shows screens. If several calls are waiting only the last one counts. */
  function whenReady(open: () => void) {
    const latest = Date.now() + GIVE_UP_AFTER;
    const attempt = () => {
      clearTimeout(retry);
      if (isReady()) open();
      else if (Date.now() < latest) retry = setTimeout(attempt, RETRY_AFTER);
    };
    attempt();
  }

  const redirect = <Name extends RouteName>(...target: Parameters<typeof navigate<Name>>) =>
    whenReady(() => navigate<Name>(...target));

  /** Opens a chat and, if `threadId` is given, the thread above it. */
  const teamchatRedirect = ({ threadId, ...chat }: { id: string; threadId?: string; type: 'group' | 'direct' }) =>
    whenReady(() => {
      jumpTo(Routes.Teamchat);
      navigate('TeamchatChat', chat);
      if (threadId) navigate('Thread', { id: chat.id, threadId });
    });

  return { redirect, teamchatRedirect, cancel: () => clearTimeout(retry) };
}

/** Functions that open a screen from a notification, also while the app is still starting. */
export function useRedirect(workspaceId?: string) {
  const [redirects] = useState(createRedirect);
  useEffect(() => redirects.cancel, [redirects]);
  // A screen that still waits belongs to the workspace that was left. In another one it would find nothing.
  useEffect(() => (workspaceId ? redirects.cancel : undefined), [redirects, workspaceId]);
  return redirects;
}
