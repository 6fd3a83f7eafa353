import type { ReactNode } from 'react';
import { useWorkspaceContext } from '../session/WorkspaceContext';
import { instances } from './clients';
import { platformFamily, searchFamily } from './credentialFamilies';
import { instances as searchInstances } from './search/searchClient';
import { useInterceptors } from './useInterceptors';

type Props = {
  children: ReactNode;
  /** Shown until the children may appear. */
  fallback: ReactNode;
};

/** Draws its children only once every request carries the user's token and the active workspace's id. */
export function InterceptorsGuard({ children, fallback }: Props) {
  const { workspaceId } = useWorkspaceContext();
  const isPlatformReady = useInterceptors(platformFamily, instances, workspaceId);
  const isSearchReady = useInterceptors(searchFamily, searchInstances, workspaceId);
  return isPlatformReady && isSearchReady ? children : fallback;
}
