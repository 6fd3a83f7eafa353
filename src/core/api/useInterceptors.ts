import { useEffect, useRef, useState } from 'react';
import { sleep } from '../helpers/sleep';
import type { HttpClient } from './createHttpClient';
import type { CredentialFamily } from './credentialFamilies';
import { installInterceptors } from './interceptors';

const SETTLING_TIME = 50;

/** Installs the family's interceptors for a workspace. True once requests carry its id. */
export function useInterceptors(family: CredentialFamily, clients: HttpClient[], workspaceId?: string): boolean {
  const [readyFor, setReadyFor] = useState<string>();
  const isFirst = useRef(true);

  useEffect(() => {
    if (!workspaceId) return;
    const remove = installInterceptors(family, clients, workspaceId);
    let isCurrent = true;
    // Only after a change there is something to settle: a start goes on at once.
    if (isFirst.current) setReadyFor(workspaceId);
    else void sleep(SETTLING_TIME).then(() => isCurrent && setReadyFor(workspaceId));
    isFirst.current = false;
    return () => {
      isCurrent = false;
      remove();
      setReadyFor(undefined);
    };
  }, [family, clients, workspaceId]);

  // A change counts from the first drawing on, before the effect has run.
  return Boolean(workspaceId) && readyFor === workspaceId;
}
