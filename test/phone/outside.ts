import type { RunningSandbox } from '../../sandbox/startSandbox';

type Names = 'fetch' | 'FormData' | 'Blob' | 'WebSocket' | 'crypto';

/** What `environment.js` hands into the phone. */
export const { outside, sandbox } = globalThis as unknown as {
  outside: Pick<typeof globalThis, Names> & {
    lent: object;
    /** Fails when the work takes longer, even if it never lets anything else run. */
    endAfter: <Result>(milliseconds: number, work: () => Promise<Result>) => Promise<Result>;
  };
  sandbox: RunningSandbox;
};
