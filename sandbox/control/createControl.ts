import type { World, WorldOptions } from '../data/world';
import type { Identity, RefreshRefusal, Tokens } from '../identity/Identity';
import type { Mishaps } from '../realtime/BadLine';
import type { Realtime } from '../realtime/Realtime';
import type { SandboxState, SentPush } from '../server/SandboxState';
import { createActs } from './acts';
import { comeAlive } from './comeAlive';
import type { Fault, Faults } from './Faults';
import { findAccount } from './findAccount';
import type { ReceivedRequest, RequestLog } from './RequestLog';

type ControlParts = {
  state: SandboxState;
  identity: Identity;
  realtime: Realtime;
  faults: Faults;
  log: RequestLog;
  origin: () => string;
};

/**
 * The functions with which tests and developers control the sandbox. In the same process call them directly, otherwise
 * with `POST /sandbox/<name>` and the argument as JSON.
 */
export function createControl({ state, identity, realtime, faults, log, origin }: ControlParts) {
  const acts = createActs(state);
  return {
    /** The current data, for tests in the same process. */
    get world(): World {
      return state.world;
    },

    /** Makes the next matching requests fail, delays them or drops them. */
    fault: (fault: Fault): void => faults.add(fault),
    clearFaults: (): void => faults.clear(),

    /** Returns the tokens of a signed-in user without the sign-in page. By default of the first demo user. */
    signIn: ({ email, clientId = 'sandbox' }: { email?: string; clientId?: string } = {}): Promise<Tokens> => {
      const accountId = findAccount(state.world, email).id;
      return identity.issue({ accountId, clientId, scope: 'offline_access openid profile email' }, `${origin()}/`);
    },
    /** All current identity and access tokens are answered with 401 from now on. */
    expireTokens: (): void => identity.expireTokens(),
    revokeRefreshTokens: (): void => identity.revokeRefreshTokens(),
    refuseNextRefresh: ({ why = 'mfa_required' }: { why?: RefreshRefusal } = {}): void =>
      identity.refuseNextRefresh(why),
    expireSearchKeys: (): void => state.searchKeys.clear(),

    /** Closes all live connections. Clients connect again at once. */
    dropConnections: (): void => realtime.drop(),
    /** Stops all live events but keeps the connections open, until it is called with `on: false`. */
    silence: ({ on = true }: { on?: boolean } = {}): void => realtime.silence(on),

    /**
     * Makes some live events arrive twice, not at all, or after the next one.
     * Without an argument all arrive normally again.
     */
    disturb: (mishaps?: Mishaps): void => realtime.disturb(mishaps),

    /** The received requests, oldest first, or only those that match a pattern such as "POST /v4/messages". */
    received: (request?: string): ReceivedRequest[] => log.find(request),
    /** The push notifications for phones, including those that the member has switched off in the settings. */
    pushes: (): SentPush[] => state.pushes,

    /** Makes customers and colleagues write by themselves, until `reset`. */
    comeAlive: (): void => comeAlive(state, acts),

    /** Restores the initial data. Users stay signed in. */
    reset: (options: WorldOptions = {}): void => {
      faults.clear();
      identity.refuseNextRefresh(undefined);
      log.clear();
      realtime.silence(false);
      realtime.disturb();
      state.reset(options);
    },

    ...acts,
  };
}

export type Control = ReturnType<typeof createControl>;
