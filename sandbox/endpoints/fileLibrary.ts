/*
 * Lists the nodes of the file library, adding address, content type and preview to those that have
 * a stored file.
 */
import { toPreview } from '../data/attachments';
import type { Endpoints } from '../server/api';

export const fileLibrary: Endpoints = (api) => {
  api.get('/v1/file-system-nodes', ({ workspace, query }) => {
    // Without any "types" in the query, nodes of every type are listed.
    const types = query.listOf('types', ['FILE', 'DIRECTORY']);
    return [...workspace.library.values()]
      .filter((node) => types.length === 0 || types.includes(node.type))
      .map((node) => {
        const file = workspace.files.get(node.fileId ?? '');
        // Nodes without a stored file are returned as they are.
        if (!file) return node;
        return { ...node, fileUrl: file.fileUrl, contentType: file.contentType, ...toPreview(file) };
      });
  });
};
