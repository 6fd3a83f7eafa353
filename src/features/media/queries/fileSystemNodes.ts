import { smartQueryHookGenerator } from '@/core/api/query/queryHookGenerators';
import type { FileSystemNode } from '@/model/files';

/** All files and folders of the workspace's file library, in one flat list. */
export const { useQuery: useFileSystemNodeList } = smartQueryHookGenerator<
  FileSystemNode[],
  { types: FileSystemNode['type'][] }
>({ endpoint: 'GET /v1/file-system-nodes' });
