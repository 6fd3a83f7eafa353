import { useEffect, useRef, useState } from 'react';
import { sleep } from '../helpers/sleep';
import type { HttpClient } from './createHttpClient';
import type { CredentialFamily } from './credentialFamilies';
import { installInterceptors } from './interceptors';

/**
 * In ms. After a change of the workspace `InterceptorsGuard` shows its loading screen at least this long. A shorter one
 * would look like a flicker.
 */
const SETTLING_TIME = 50;

/** Installs the family's interceptors for a workspace. Returns true once requests carry the workspace's id. */
export function useInterceptors(family: CredentialFamily, clients: HttpClient[], workspaceId?: string): boolean {
  const [readyFor, setReadyFor] = useState<string>();
  const isFirst = useRef(true);

  useEffect(() => {
    if (!workspaceId) return;
    const remove = installInterceptors(family, clients, workspaceId);
    let isCurrent = true;
    // At the first start no screen disappears, so nothing can flicker.
    if (isFirst.current) setReadyFor(workspaceId);
    else void sleep(SETTLING_TIME).then(() => isCurrent && setReadyFor(workspaceId));
    isFirst.current = false;
    return () => {
      isCurrent = false;
      remove();
      setReadyFor(undefined);
    };
  }, [family, clients, workspaceId]);

  // Compare with `workspaceId` here: after a change, `readyFor` still names the old workspace until the effect has run.
  return Boolean(workspaceId) && readyFor === workspaceId;
}
