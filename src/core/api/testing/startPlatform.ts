import { changeSettings, settings } from '@/platform/settings';
import { type SandboxOptions, startSandbox } from '../../../../sandbox/startSandbox';
import { instances } from '../clients';
import { platformFamily, searchFamily } from '../credentialFamilies';
import { installInterceptors } from '../interceptors';
import { instances as searchInstances } from '../search/searchClient';

/**
 * Starts a sandbox for the tests of one file. Somebody is signed in, and all HTTP clients work in the first workspace.
 */
export async function startPlatform(options?: SandboxOptions) {
  const { origin, control, stop } = await startSandbox(options);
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
    return (request?: string) => control.received({ request }).filter((one) => !earlier.has(one)).length;
  }

  const workspaceIds = [...control.world.workspaces.keys()] as [string, string, ...string[]];
  await signIn();
  enter(workspaceIds[0]);
  return { origin, control, stop, signIn, enter, leave, startCounting, workspaceIds };
}
