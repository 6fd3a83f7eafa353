import { randomUUID } from 'node:crypto';
import type { MultipartFile } from '@fastify/multipart';
import { FileUsageTypes } from '../../src/model/files';
import { toStoredFile } from '../data/attachments';
import { fileAddress } from '../data/files/addGeneratedFile';
import { contentTypeOf } from '../data/files/contentTypeOf';
import { makeGif } from '../data/files/makeGif';
import type { WorkspaceData } from '../data/world';
import type { Endpoints } from '../server/api';
import { Refusal } from '../server/Refusal';
import { findFile } from './find';

type Upload = { name: string; contentType: string; bytes: Uint8Array };

const USAGES = Object.values(FileUsageTypes);

/** The uploaded files, which are the form's parts with the name "files". */
async function readUploads(body: unknown): Promise<Upload[]> {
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

function keep(workspace: WorkspaceData, file: Upload): string {
  // Not from `nextId`, which counts from the same number after a restart. Clients would then show a file of the same name
  // from before, which they still have in their cache.
  const id = `file-${randomUUID()}`;
  workspace.files.set(id, {
    ...file,
    id,
    fileUrl: fileAddress(id, file.name),
    fileSizeBytes: file.bytes.length,
    createdAt: new Date().toISOString(),
  });
  return id;
}

export const files: Endpoints = (api) => {
  api.post('/v1/files', async ({ workspace, query, body }) => {
    query.neededOneOf('usageType', USAGES);
    const uploads = await readUploads(body);
    return { fileIds: uploads.map((upload) => keep(workspace, upload)) };
  });

  api.post('/v1/files/giphy', ({ workspace, fields }) => {
    fields.oneOf('usageType', USAGES);
    // The sandbox has no access to the GIF service, so every id gives the same GIF.
    fields.text('giphyId');
    return { fileIds: [keep(workspace, { name: 'animation.gif', contentType: 'image/gif', bytes: makeGif() })] };
  });

  api.get('/v1/files', (call) => call.query.list('fileIds').map((id) => toStoredFile(findFile(call, id))));
};
