import { useEffect, useInsertionEffect, useState } from 'react';
import { sleep } from '../helpers/sleep';
import type { HttpClient } from './createHttpClient';
import type { CredentialFamily } from './credentialFamilies';
import { installInterceptors } from './interceptors';

const SETTLING_TIME = 50;

/** Installs the family's interceptors for a workspace. True once requests carry its id. */
export function useInterceptors(family: CredentialFamily, clients: HttpClient[], workspaceId?: string): boolean {
  // A start goes on at once: only after a change there is something to settle.
  const [readyFor, setReadyFor] = useState(workspaceId);

  // Before any other effect: those of the content already send requests.
  useInsertionEffect(
    () => (workspaceId ? installInterceptors(family, clients, workspaceId) : undefined),
    [family, clients, workspaceId],
  );

  useEffect(() => {
    let isCurrent = true;
    void sleep(SETTLING_TIME).then(() => isCurrent && setReadyFor(workspaceId));
    return () => {
      isCurrent = false;
    };
  }, [workspaceId]);

  return Boolean(workspaceId) && readyFor === workspaceId;
}
