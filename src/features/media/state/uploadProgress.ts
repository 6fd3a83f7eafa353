import { createKeyedStore } from '@/core/helpers/createKeyedStore';

/**
 * The uploaded part of a file, from 0 to 1, by the id of its `LocalAttachment`. `undefined` while it is not uploading.
 */
export const uploadProgress = createKeyedStore<number | undefined>(undefined, 'session');
