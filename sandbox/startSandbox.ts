import { controlRoutes } from './control/controlRoutes';
import { type Control, createControl } from './control/createControl';
import { Faults } from './control/Faults';
import { RequestLog } from './control/RequestLog';
import type { WorldOptions } from './data/world';
import { Identity } from './identity/Identity';
import { identityRoutes } from './identity/identityRoutes';
import { channelRoutes } from './realtime/channelRoutes';
import { Realtime } from './realtime/Realtime';
import { createApi } from './server/createApi';
import { createServer } from './server/createServer';
import { endpoints } from './server/endpoints';
import { fileRoutes } from './server/fileRoutes';
import { SandboxState } from './server/SandboxState';
import { webRoutes } from './server/webRoutes';

export type SandboxOptions = WorldOptions & {
  /** 0 chooses a free port. */
  port?: number;
  /** "0.0.0.0" accepts connections from phones in the same network. */
  host?: string;
  /** The lifetime of identity and access tokens. */
  tokenSeconds?: number;
  /** The password of all demo users on the sign-in page. */
  password?: string;
  /** All delays, such as that until a message is delivered, are multiplied by this. */
  pace?: number;
  /** After this time without any message, clients check whether the live connection still works. */
  activityTimeoutSeconds?: number;
  /** Customers and colleagues write by themselves. */
  lively?: boolean;
  /** Called with a text for each request that has no endpoint, and for each error in the sandbox itself. */
  report?: (line: string) => void;
};

export type RunningSandbox = {
  origin: string;
  stop(): Promise<void>;
  control: Control;
};

/** Starts the whole platform on one port: API, sign-in, live events, search and files. */
export async function startSandbox(options: SandboxOptions = {}): Promise<RunningSandbox> {
  const { port = 0, host = '127.0.0.1', tokenSeconds = 600, password = 'corvaline', pace = 1 } = options;
  const { size, now, lively, report = () => {} } = options;
  const realtime = new Realtime(options.activityTimeoutSeconds);
  const state = new SandboxState(realtime, { size, now }, pace);
  const identity = new Identity(() => state.world, tokenSeconds);
  const faults = new Faults();
  const log = new RequestLog();
  let origin = '';

  const server = await createServer({ log, faults, report });
  const control = createControl({ state, identity, realtime, faults, log, origin: () => origin });
  const api = createApi(server, state, identity);
  for (const register of endpoints) register(api);
  channelRoutes(api, realtime);
  identityRoutes(server, { identity, getWorld: () => state.world, password });
  fileRoutes(server, () => state.world);
  webRoutes(server);
  controlRoutes(server, control);
  realtime.attach(server.server);

  origin = await server.listen({ port, host });
  if (lively) control.comeAlive();
  return {
    origin,
    control,
    async stop() {
      state.stop();
      realtime.stop();
      await server.close();
    },
  };
}
