import { useEffect, useEffectEvent } from 'react';
import { navigationRef } from '@/core/navigation/navigationService';
import { getActor } from '@/core/session/Actor';
import { isShare } from '@/core/session/shareMode';
import { platformName } from '@/platform/deviceInfo';
import { addUrlListener, getInitialUrl } from '@/platform/links';
import { useAuthProtectedDeepLinkingContext } from './DeepLinkContext';
import { getLinkedWorkspaceId, isAppLink, openLink } from './linking';

/** Opens incoming links, or stores them until the app can show their screen. */
export function useIncomingLinks() {
  const { setLink, setCurrentLink } = useAuthProtectedDeepLinkingContext();

  const receive = useEffectEvent((url: string) => {
    if (isShare || !isAppLink(url)) return;
    const isReady = navigationRef.isReady();
    const linked = getLinkedWorkspaceId(url);
    // For a link to another workspace, `useActiveWorkspace` changes the workspace first.
    const opensNow = isReady && (!linked || linked === getActor().workspaceId);
    // This also drops an earlier link that still waits. It would open later and cover this one.
    setCurrentLink(opensNow ? null : url);
    setLink(isReady ? null : url);
    if (opensNow) openLink(url);
  });

  const receiveInitial = useEffectEvent((url: string | null) => {
    if (!url || isShare || !isAppLink(url)) return;
    setCurrentLink(url);
    // In the browser, React Navigation itself starts with the address.
    if (platformName !== 'web') setLink(url);
  });

  useEffect(() => {
    void getInitialUrl().then((url) => receiveInitial(url));
    return addUrlListener((url) => receive(url));
  }, []);
}
