/*
 * Runs the hook inside the real link provider and checks that a received link replaces one that is
 * still stored.
 */
import { act, renderHook } from '@testing-library/react';
import { emitUrl } from '@/platform/links';
import { renderScreens } from '../../../test/renderScreens';
import { AuthProtectedDeepLinkingProvider, useAuthProtectedDeepLinkingContext } from './DeepLinkContext';
import { useIncomingLinks } from './useIncomingLinks';

function useLinks() {
  useIncomingLinks();
  return useAuthProtectedDeepLinkingContext();
}

test('a link that still waits does not open above a newer one', () => {
  renderScreens();
  const { result } = renderHook(useLinks, { wrapper: AuthProtectedDeepLinkingProvider });
  const newer = `${window.location.origin}/inbox/7?workspaceId=acme`;
  act(() => result.current.setLink(`${window.location.origin}/reviews`));
  act(() => emitUrl(newer));
  // The container is ready, so `link` is emptied, while `currentLink` keeps the new address until
  // the workspace has been changed.
  expect(result.current).toMatchObject({ link: null, currentLink: newer });
});
