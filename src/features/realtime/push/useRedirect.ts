import { useEffect, useState } from 'react';
import { sleep } from '@/core/helpers/sleep';
import { jumpTo, navigate, navigationRef } from '@/core/navigation/navigationService';
import { Routes } from '@/core/navigation/tabs';
import type { RouteName } from '@/core/navigation/types';

const RETRY_AFTER = 400;
const GIVE_UP_AFTER = 20_000;
/** The chat stands before its thread comes up above it. */
const BEFORE_THREAD = 300;

type Target<Name extends RouteName> = Parameters<typeof navigate<Name>>;

const isReady = () => navigationRef.isReady() && navigationRef.getRootState() !== undefined;

function createRedirect() {
  let retry: ReturnType<typeof setTimeout> | undefined;

  /** Opens the screen as soon as there are any. Of several that wait only the last is opened. */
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

/** Ways to a screen from outside the app, which may only just have started. */
export function useRedirect() {
  const [redirects] = useState(createRedirect);
  useEffect(() => redirects.cancel, [redirects]);
  return redirects;
}
