import { createKeyedStore } from '@/core/helpers/createKeyedStore';

/**
 * The addresses on this device of the files that were sent from it, by the platform's id. A sent picture is shown from
 * there until the platform's copy has loaded. Otherwise it would vanish for a moment.
 */
export const sentFiles = createKeyedStore<string | undefined>(undefined, 'session');
