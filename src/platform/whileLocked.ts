import { AFTER_FIRST_UNLOCK } from 'expo-secure-store';

/**
 * Lets iOS read and store an item while the phone is locked, which it otherwise refuses. A session that was renewed at
 * such a moment would be lost, because the identity service accepts each refresh token only once.
 */
export const WHILE_LOCKED = { keychainAccessible: AFTER_FIRST_UNLOCK };
