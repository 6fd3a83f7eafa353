import { type PropsWithChildren, useEffect } from 'react';
import { useAuth } from '@/core/session/AuthProvider';
import { isShare } from '@/core/session/shareMode';
import { emitUrl } from '@/platform/links';
import { useAuthProtectedDeepLinkingContext } from './DeepLinkContext';

/** In ms. Gives the first screen time to be drawn before the link's screen covers it. */
const OPEN_AFTER = 1000;

/** Opens a stored link. Must be inside all other guards, because only then the app can show the link's screen. */
export function AuthProtectedDeepLinkingGuard({ children }: PropsWithChildren) {
  const { error, isAuthenticated, isLoading } = useAuth();
  const { link, setLink } = useAuthProtectedDeepLinkingContext();

  useEffect(() => {
    if (!link) return;
    if (isShare) return setLink(null);
    if (!isAuthenticated || isLoading || error) return;
    const timer = setTimeout(() => {
      emitUrl(link);
      setLink(null);
    }, OPEN_AFTER);
    return () => clearTimeout(timer);
  }, [error, isAuthenticated, isLoading, link, setLink]);

  return children;
}
