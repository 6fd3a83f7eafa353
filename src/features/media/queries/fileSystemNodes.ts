import { smartQueryHookGenerator } from '@/core/api/query/queryHookGenerators';
import type { FileSystemNode } from '@/model/files';

/** The workspace's file library: all its files and folders in one list. */
export const { useQuery: useFileSystemNodeList } = smartQueryHookGenerator<
  FileSystemNode[],
  { types: FileSystemNode['type'][] }
>({ endpoint: 'GET /v1/file-system-nodes' });
