import { useEffect, useEffectEvent } from 'react';
import { navigationRef } from '@/core/navigation/navigationService';
import { getActor } from '@/core/session/Actor';
import { isShare } from '@/core/session/shareMode';
import { platformName } from '@/platform/deviceInfo';
import { addUrlListener, getInitialUrl } from '@/platform/links';
import { useAuthProtectedDeepLinkingContext } from './DeepLinkContext';
import { getLinkedWorkspaceId, isAppLink, openLink } from './linking';

/** Opens links as they arrive; one that arrives before the app can show it is held. */
export function useIncomingLinks() {
  const { setLink, setCurrentLink } = useAuthProtectedDeepLinkingContext();

  const receive = useEffectEvent((url: string) => {
    if (isShare || !isAppLink(url)) return;
    setCurrentLink(url);
    if (!navigationRef.isReady()) return setLink(url);
    const linked = getLinkedWorkspaceId(url);
    // What belongs to another workspace is opened by the guard that knows them.
    if (!linked || linked === getActor().workspaceId) openLink(url);
  });

  const receiveInitial = useEffectEvent((url: string | null) => {
    if (!url || isShare || !isAppLink(url)) return;
    setCurrentLink(url);
    // The browser's navigators start from the address by themselves.
    if (platformName !== 'web') setLink(url);
  });

  useEffect(() => {
    void getInitialUrl().then((url) => receiveInitial(url));
    return addUrlListener((url) => receive(url));
  }, []);
}
