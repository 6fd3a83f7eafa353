import { useEffect, useState } from 'react';
import { sleep } from '@/core/helpers/sleep';
import { jumpTo, navigate, navigationRef } from '@/core/navigation/navigationService';
import { Routes } from '@/core/navigation/tabs';
import type { RouteName } from '@/core/navigation/types';

const RETRY_AFTER = 400;
const GIVE_UP_AFTER = 20_000;
/** In ms. Opens the chat first: closing the thread has to lead back to it. */
const BEFORE_THREAD = 300;

type Target<Name extends RouteName> = Parameters<typeof navigate<Name>>;

const isReady = () => navigationRef.isReady() && navigationRef.getRootState() !== undefined;

function createRedirect() {
  let retry: ReturnType<typeof setTimeout> | undefined;

  /** Opens a screen, and waits for that until the app has started. If several are waiting only the last one opens. */
  function redirect<Name extends RouteName>(...target: Target<Name>) {
    const latest = Date.now() + GIVE_UP_AFTER;
    const attempt = () => {
      clearTimeout(retry);
      if (isReady()) navigate<Name>(...target);
      else if (Date.now() < latest) retry = setTimeout(attempt, RETRY_AFTER);
    };
    attempt();
  }

  async function teamchatRedirect(
    name: 'TeamchatChat' | 'Thread',
    params: { id: string; threadId?: string; type: 'group' | 'direct' },
  ) {
    if (!isReady()) return redirect(name, params);
    jumpTo(Routes.Teamchat);
    navigate('TeamchatChat', params);
    if (name === 'TeamchatChat') return;
    await sleep(BEFORE_THREAD);
    navigate(name, params);
  }

  return { redirect, teamchatRedirect, cancel: () => clearTimeout(retry) };
}

/** Functions that open a screen from a notification, also while the app is still starting. */
export function useRedirect() {
  const [redirects] = useState(createRedirect);
  useEffect(() => redirects.cancel, [redirects]);
  return redirects;
}
