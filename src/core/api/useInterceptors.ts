import { useEffect, useState } from 'react';
import { sleep } from '../helpers/sleep';
import type { HttpClient } from './createHttpClient';
import type { CredentialFamily } from './credentialFamilies';
import { installInterceptors } from './interceptors';

const SETTLING_TIME = 50;

/** Installs the family's interceptors for a workspace. True once requests carry its id. */
export function useInterceptors(family: CredentialFamily, clients: HttpClient[], workspaceId?: string): boolean {
  const [readyFor, setReadyFor] = useState<string>();

  useEffect(() => {
    if (!workspaceId) return;
    const remove = installInterceptors(family, clients, workspaceId);
    let isCurrent = true;
    void sleep(SETTLING_TIME).then(() => isCurrent && setReadyFor(workspaceId));
    return () => {
      isCurrent = false;
      remove();
      setReadyFor(undefined);
    };
  }, [family, clients, workspaceId]);

  // A change counts from the first drawing on, before the effect has run.
  return Boolean(workspaceId) && readyFor === workspaceId;
}
