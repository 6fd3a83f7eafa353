import { useEffect, useRef, useState } from 'react';
import { sleep } from '../helpers/sleep';
import type { HttpClient } from './createHttpClient';
import type { CredentialFamily } from './credentialFamilies';
import { installInterceptors } from './interceptors';

/**
 * In ms. After a change of the workspace the fallback shows at least this long, since a shorter one would look like a
 * flicker.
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
    // Only after a change of the workspace the fallback stays for a moment; the first start need not wait.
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
