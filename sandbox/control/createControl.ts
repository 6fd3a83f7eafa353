import type { World, WorldOptions } from '../data/world';
import type { Identity, RefreshRefusal, Tokens } from '../identity/Identity';
import type { Mishaps } from '../realtime/BadLine';
import type { Realtime } from '../realtime/Realtime';
import type { SentPush, Stage } from '../server/Stage';
import { createActs } from './acts';
import { comeAlive } from './comeAlive';
import type { Fault, Faults } from './Faults';
import { findAccount } from './findPeople';
import type { ReceivedRequest, RequestLog } from './RequestLog';

export type ControlParts = {
  stage: Stage;
  identity: Identity;
  realtime: Realtime;
  faults: Faults;
  log: RequestLog;
  origin: () => string;
};

/**
 * What tests and people may do to the sandbox from outside. In the same process these functions are called directly,
 * else by POST `/sandbox/<name>` with their argument as JSON.
 */
export function createControl({ stage, identity, realtime, faults, log, origin }: ControlParts) {
  const acts = createActs(stage);
  const control = {
    /** The data as it is now, for tests in the same process. */
    get world(): World {
      return stage.world;
    },

    /** Fails, delays or drops the next matching requests. */
    fault: (fault: Fault): void => faults.add(fault),
    clearFaults: (): void => faults.clear(),

    /** What a signed-in application holds, without a sign-in page. Without `email` the first demo person. */
    signIn: ({ email, clientId = 'sandbox' }: { email?: string; clientId?: string } = {}): Promise<Tokens> => {
      const accountId = findAccount(stage.world, email).id;
      return identity.issue({ accountId, clientId, scope: 'offline_access openid profile email' }, `${origin()}/`);
    },
    /** All identity and access tokens given out so far answer 401 from now on. */
    expireTokens: (): void => identity.expireTokens(),
    revokeRefreshTokens: (): void => identity.revokeRefreshTokens(),
    refuseNextRefresh: ({ why = 'mfa_required' }: { why?: RefreshRefusal } = {}): void =>
      identity.refuseNextRefresh(why),
    expireSearchKeys: (): void => stage.searchKeys.clear(),

    /** Ends all live connections; clients come back at once. */
    dropConnections: (): void => realtime.drop(),
    /** Live connections stay open but nothing arrives any more, until `on` is false. */
    silence: ({ on = true }: { on?: boolean } = {}): void => realtime.silence(on),

    /** Live events arrive twice, never or after the next one, as often as told. Without mishaps all is well again. */
    disturb: (mishaps?: Mishaps): void => realtime.disturb(mishaps),

    /** What was asked so far, oldest first, e.g. `{ request: 'POST /v4/messages' }`. */
    received: ({ request }: { request?: string } = {}): ReceivedRequest[] => log.find(request),
    /** Push notifications that phones would have got. */
    pushes: (): SentPush[] => stage.pushes,

    /** From now on customers answer now and then by themselves, until a reset. */
    comeAlive: (): void => comeAlive(stage, acts),

    /** Back to the initial world; whoever is signed in stays so. */
    reset: (options: WorldOptions = {}): void => {
      faults.clear();
      log.clear();
      realtime.silence(false);
      realtime.disturb();
      stage.reset(options);
    },
  };
  // No spread beside the getter: compiled for tests, it would keep the first world for ever.
  return Object.assign(control, acts);
}

export type Control = ReturnType<typeof createControl>;
