import type { Endpoints } from '../server/api';

export const fileLibrary: Endpoints = (api) => {
  api.get('/v1/file-system-nodes', ({ workspace, query }) => {
    const types = query.listOf('types', ['FILE', 'DIRECTORY']);
    return [...workspace.library.values()]
      .filter((node) => types.length === 0 || types.includes(node.type))
      .map((node) => {
        const file = workspace.files.get(node.fileId ?? '');
        if (!file) return node;
        const { fileUrl, contentType, blurhash = null } = file;
        return {
          ...node,
          fileUrl,
          contentType,
          thumbnailUrl: contentType.startsWith('image/') ? fileUrl : null,
          blurhash,
        };
      });
  });
};
