import type { MultipartFile } from '@fastify/multipart';
import { FileUsageTypes } from '../../src/model/files';
import { toStoredFile } from '../data/storedFile';
import type { SandboxFile, WorkspaceData } from '../data/world';
import type { Endpoints } from '../server/api';
import { contentTypeOf } from '../server/files/contentType';
import { demoFile, fileAddress } from '../server/files/demoFile';
import { Refusal } from '../server/Refusal';

const USAGES = Object.values(FileUsageTypes);

/** The uploaded files, which are the form's parts with the name "files". */
async function readUploads(body: unknown): Promise<Pick<SandboxFile, 'name' | 'contentType' | 'bytes'>[]> {
  const form = (body ?? {}) as Record<string, MultipartFile | MultipartFile[]>;
  const others = Object.keys(form).filter((name) => name !== 'files');
  if (others.length) throw new Refusal(400, `Every part is named "files"; this upload has "${others.join('", "')}"`);
  const parts = [form.files ?? []].flat();
  if (!parts.length || parts.some((part) => part.type !== 'file'))
    throw new Refusal(400, 'The upload holds no file named "files"');
  return Promise.all(
    parts.map(async (part) => ({
      name: part.filename,
      contentType: part.mimetype === 'application/octet-stream' ? contentTypeOf(part.filename) : part.mimetype,
      bytes: await part.toBuffer(),
    })),
  );
}

export const files: Endpoints = (api) => {
  const keep = (workspace: WorkspaceData, file: Pick<SandboxFile, 'name' | 'contentType' | 'bytes'>) => {
    const id = api.world.nextId('file');
    const fileSizeBytes = typeof file.bytes === 'function' ? file.bytes().length : file.bytes.length;
    const fileUrl = fileAddress(id, file.name);
    workspace.files.set(id, { ...file, id, fileUrl, fileSizeBytes, createdAt: new Date().toISOString() });
    return id;
  };

  api.post('/v1/files', async ({ workspace, query, body }) => {
    query.oneOf('usageType', USAGES) ?? query.needed('usageType');
    const uploads = await readUploads(body);
    return { fileIds: uploads.map((upload) => keep(workspace, upload)) };
  });

  api.post('/v1/files/giphy', ({ workspace, fields }) => {
    fields.oneOf('usageType', USAGES);
    const id = fields.text('giphyId');
    const gif = demoFile({ id: `giphy-${id}`, name: 'animation.gif', createdAt: '' });
    return { fileIds: [keep(workspace, gif)] };
  });

  api.get('/v1/files', ({ workspace, query }) =>
    query.list('fileIds').map((id) => {
      const file = workspace.files.get(id);
      if (!file) throw new Refusal(404, `There is no file "${id}"`);
      return toStoredFile(file);
    }),
  );
};
