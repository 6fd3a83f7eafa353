import { smartQueryHookGenerator } from '@/core/api/query/queryHookGenerators';
import type { StoredFile } from '@/model/files';

/** Loads the data of uploaded files by their ids. */
export const { fetchFn: fetchFiles } = smartQueryHookGenerator<StoredFile[], { fileIds: string[] }>({
  endpoint: 'GET /v1/files',
});
