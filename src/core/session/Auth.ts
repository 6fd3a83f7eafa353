import { platformName } from '@/platform/deviceInfo';
import { identity } from '@/platform/identity';
import type { Credentials } from '@/platform/identityClient';
import { sharedSecureStore } from '@/platform/sharedSecureStore';
import { isShare } from './shareMode';

export const SHARED_CREDENTIALS_KEY = 'shared-extension-credentials';

const CANCELLED = ['user_cancelled', 'a0.session.user_cancelled'];
const MFA_REQUIRED =
  platformName === 'ios' ? ['mfa_required'] : ['mfa_required', 'a0.invalid_state.credential_manager_exception'];

/** The share extension of iOS has no credentials of its own: the main app leaves a copy in the shared keychain. */
const readsSharedCredentials = () => isShare && platformName === 'ios';

function textMember(error: unknown, member: 'code' | 'message') {
  const value = (error as Record<string, unknown> | null | undefined)?.[member];
  return typeof value === 'string' ? value.toLowerCase() : undefined;
}

/** The identity service renews this sign-in no more. */
export const isSessionRefused = (error: unknown) => textMember(error, 'code') === 'invalid_grant';

/** The credentials for everybody outside screens: interceptors, headers, the live connection. */
export const Auth = {
  async getCredentials(force = false): Promise<Credentials | undefined> {
    if (readsSharedCredentials()) {
      const stored = await sharedSecureStore.get(SHARED_CREDENTIALS_KEY);
      return stored ? (JSON.parse(stored) as Credentials) : undefined;
    }
    if (!force) return identity.getCredentials();
    try {
      return await identity.getCredentials(true);
    } catch (error) {
      if (!Auth.isMFARequiredCredentialsManagerError(error)) throw error;
      return identity.getCredentials();
    }
  },

  async hasValidCredentials() {
    if (readsSharedCredentials()) return Boolean(await sharedSecureStore.get(SHARED_CREDENTIALS_KEY));
    return identity.hasValidCredentials();
  },

  isUserCancelledAuthError: (error: unknown) => CANCELLED.includes(textMember(error, 'code') ?? ''),

  isMFARequiredCredentialsManagerError(error: unknown) {
    const code = textMember(error, 'code');
    if (code !== undefined) return MFA_REQUIRED.includes(code);
    return textMember(error, 'message') === 'multifactor authentication required';
  },
};
