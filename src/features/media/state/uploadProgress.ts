import { createKeyedStore } from '@/core/helpers/createKeyedStore';

/** How much of a file has been sent, from 0 to 1, by the id of its `LocalAttachment`. Nothing while none is under way. */
export const uploadProgress = createKeyedStore<number | undefined>(undefined, 'session');
