import { platformName } from '@/platform/deviceInfo';
import { identity } from '@/platform/identity';
import type { Credentials } from '@/platform/identityTokens';
import { sharedCredentials, usesSharedCredentials } from './sharedCredentials';

const CANCELLED = ['user_cancelled', 'a0.session.user_cancelled'];
const MFA_REQUIRED =
  platformName === 'ios' ? ['mfa_required'] : ['mfa_required', 'a0.invalid_state.credential_manager_exception'];

function textMember(error: unknown, member: 'code' | 'message') {
  const value = (error as Record<string, unknown> | null | undefined)?.[member];
  return typeof value === 'string' ? value.toLowerCase() : undefined;
}

/** The identity service refuses to renew this session: the user has to sign in again. */
export const isSessionRefused = (error: unknown) => textMember(error, 'code') === 'invalid_grant';

/** The identity service has not answered a renewal in time. */
export const isRenewalUnanswered = (error: unknown) => textMember(error, 'code') === 'no_answer';

async function getOwnCredentials(force: boolean) {
  if (!force) return identity.getCredentials();
  try {
    return await identity.getCredentials(true);
  } catch (error) {
    if (!Auth.isMFARequiredCredentialsManagerError(error)) throw error;
    return identity.getCredentials();
  }
}

/** The credentials, also for code outside of React components, such as interceptors and the live connection. */
export const Auth = {
  async getCredentials(force = false): Promise<Credentials | undefined> {
    if (usesSharedCredentials()) return sharedCredentials.read();
    const credentials = await getOwnCredentials(force);
    sharedCredentials.store(credentials);
    return credentials;
  },

  async hasValidCredentials() {
    if (usesSharedCredentials()) return Boolean(await sharedCredentials.read());
    return identity.hasValidCredentials();
  },

  isUserCancelledAuthError: (error: unknown) => CANCELLED.includes(textMember(error, 'code') ?? ''),

  isMFARequiredCredentialsManagerError(error: unknown) {
    const code = textMember(error, 'code');
    if (code !== undefined) return MFA_REQUIRED.includes(code);
    return textMember(error, 'message') === 'multifactor authentication required';
  },
};
