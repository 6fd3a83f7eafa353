import type { RunningSandbox } from '../../sandbox/startSandbox';

type Names = 'fetch' | 'FormData' | 'Blob' | 'WebSocket' | 'crypto';

/** What `environment.js` hands into the phone. */
export const { outside, sandbox } = globalThis as unknown as {
  outside: Pick<typeof globalThis, Names> & { lent: object };
  sandbox: RunningSandbox;
};
