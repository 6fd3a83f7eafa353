import { startSandbox } from '../../sandbox/startSandbox';
import type { Credentials } from '../../src/platform/identityTokens';
import { print } from '../print';
import { openBundle } from './openBundle';

const APP = process.env.CORVALINE_PHONE_BUILD ?? 'dist/android';
const BARE = process.env.BARE_PHONE_BUILD ?? 'dist-bare/android';

/** The stored data of an app in which somebody has signed in and chosen a workspace. */
async function createSession({ control }: Awaited<ReturnType<typeof startSandbox>>) {
  const tokens = await control.signIn({ clientId: 'corvaline-app' });
  const credentials: Credentials = {
    idToken: tokens.id_token,
    accessToken: tokens.access_token,
    refreshToken: tokens.refresh_token,
    tokenType: tokens.token_type,
    expiresAt: Date.now() / 1000 + tokens.expires_in,
  };
  const [workspaceId = ''] = control.world.workspaces.keys();
  return {
    identity: JSON.stringify(credentials),
    'identity.secret': 'x'.repeat(32),
    'corvaline.multiworkspace.workspaceId': workspaceId,
  };
}

/**
 * Measures how much code a phone evaluates before the first screen (the inbox with
 * its skeleton rows), in comparison with a bare list.
 */
async function run() {
  const sandbox = await startSandbox();
  const { origin } = sandbox;
  const bare = await openBundle(BARE, 'ROW', { kept: {} });
  const app = await openBundle(APP, 'progressbar', {
    origin,
    manifest: { extra: { settings: { CORVALINE_PLATFORM_ORIGIN: origin } } },
    kept: await createSession(sandbox),
  });
  return print([
    { name: 'Phone: code evaluated by the first screen', value: app.code / bare.code, limit: 3, unit: '× bare' },
    { name: 'Phone: modules evaluated by then', value: app.modules / bare.modules, limit: 3, unit: '× bare' },
    { name: 'Phone: the whole bundle', value: app.bundle / 1000, limit: 7.5, unit: 'MB' },
  ]);
}

run().then(
  (isFine) => process.exit(isFine ? 0 : 1),
  (error) => {
    console.error(error);
    process.exit(1);
  },
);
