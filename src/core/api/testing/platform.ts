import { changeSettings, settings } from '@/platform/settings';
import type { SandboxOptions } from '../../../../sandbox/startSandbox';
import { beginWithSandbox, getWorkspace, sandbox } from '../../../../sandbox/testing/sandbox';
import { logout, reset } from '../../store/lifecycle';
import { store } from '../../store/store';
import { instances } from '../clients';
import { platformFamily, searchFamily } from '../credentialFamilies';
import { installInterceptors } from '../interceptors';
import { instances as searchInstances } from '../search/searchClient';

async function enterPlatform() {
  const { origin, control } = sandbox;
  changeSettings({ CORVALINE_PLATFORM_ORIGIN: origin });

  async function signIn(email?: string) {
    const tokens = await control.signIn({ email, clientId: settings.AUTH_CLIENT });
    const credentials = {
      idToken: tokens.id_token,
      accessToken: tokens.access_token,
      refreshToken: tokens.refresh_token,
      tokenType: tokens.token_type,
      expiresAt: Date.now() / 1000 + tokens.expires_in,
    };
    localStorage.setItem('corvaline.identity', JSON.stringify(credentials));
  }

  let removals: (() => void)[] = [];
  /** Removes token and workspace from all further requests. */
  function leave() {
    for (const remove of removals) remove();
  }
  function enter(workspaceId: string) {
    leave();
    removals = [
      installInterceptors(platformFamily, instances, workspaceId),
      installInterceptors(searchFamily, searchInstances, workspaceId),
    ];
  }

  /** Returns a function that counts the requests received since this call. */
  function startCounting() {
    const earlier = new Set(control.received());
    return (request?: string) => control.received(request).filter((one) => !earlier.has(one)).length;
  }

  const workspaceIds = [...control.world.workspaces.keys()] as [string, string, ...string[]];
  await signIn();
  enter(workspaceIds[0]);
  return {
    origin,
    control,
    signIn,
    enter,
    leave,
    startCounting,
    workspaceIds,
    /** The current data of the first workspace. `beginAnew` replaces it before each test. */
    get workspace() {
      return getWorkspace();
    },
  };
}

/** The sandbox of this file's tests. It is set before the tests, and an import always sees the current value. */
export let platform: Awaited<ReturnType<typeof enterPlatform>>;

/**
 * Runs a sandbox during the tests of one file or one `describe`. Somebody is signed in, and all HTTP clients work in the
 * first workspace. What a test changes is still there in the next one.
 */
export function beginWithPlatform(options?: SandboxOptions) {
  beginWithSandbox(options);
  beforeAll(async () => {
    platform = await enterPlatform();
  });
}

/**
 * `beginWithPlatform`, but each test begins in the first workspace, with the initial demo data, a new session, an empty
 * store and no cached answers.
 */
export function beginAnew() {
  beginWithPlatform();
  beforeEach(async () => {
    platform.control.reset();
    await store.dispatch(logout());
    await store.dispatch(reset());
    await platform.signIn();
    platform.enter(platform.workspaceIds[0]);
  });
}
