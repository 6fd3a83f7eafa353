import type { RunningSandbox } from '../../sandbox/startSandbox';

type Names = 'fetch' | 'FormData' | 'Blob' | 'WebSocket' | 'crypto';

/** What `environment.js` passes to the tests. */
export const { outside, sandbox } = globalThis as unknown as {
  outside: Pick<typeof globalThis, Names> & {
    lent: object;
    /** Rejects if the work takes longer, even if it is an endless loop. */
    endAfter: <Result>(milliseconds: number, work: () => Promise<Result>) => Promise<Result>;
  };
  sandbox: RunningSandbox;
};
