/*
 * Serves a file by its id, whichever workspace holds it, whole or as the byte range that the
 * client requests. The name in the path is not checked.
 */
import type { FastifyInstance } from 'fastify';
import { FILE_ORIGIN } from '../data/fileOrigin';
import type { World } from '../data/world';
import { originOf } from './originOf';
import { Refusal } from './Refusal';

/** The first and last byte that a Range header requests. Null: the whole file is sent. "beyond": the file is shorter. */
function readRange(header: string | undefined, length: number): [first: number, last: number] | 'beyond' | null {
  // For 1000 bytes, `bytes=0-99` gives [0, 99], `bytes=900-` gives [900, 999], `bytes=-200` gives
  // [800, 999] and `bytes=1000-` is beyond. Several ranges at once do not match, so the whole file
  // is sent.
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(header ?? '') ?? [];
  if (!from && !to) return null;
  const first = from ? Number(from) : Math.max(0, length - Number(to));
  const last = from && to ? Math.min(Number(to), length - 1) : length - 1;
  // A range that runs backwards, such as `bytes=5-2`, is ignored rather than answered with 416.
  if (from && to && Number(to) < first) return null;
  return first > last ? 'beyond' : [first, last];
}

/** Serves the files of the data. Their addresses work without a token, as on the real platform. */
export function fileRoutes(server: FastifyInstance, getWorld: () => World): void {
  server.get<{ Params: { id: string }; Querystring: Record<string, string> }>('/files/:id/:name', (request, reply) => {
    const { id } = request.params;
    const file = [...getWorld().workspaces.values()].map((one) => one.files.get(id)).find(Boolean);
    if (!file) throw new Refusal(404, `There is no file "${id}"`);
    const content = typeof file.bytes === 'function' ? file.bytes() : file.bytes;
    // A view of the same memory, without a copy. The offset matters when the content is part of a
    // larger buffer.
    let bytes = Buffer.from(content.buffer, content.byteOffset, content.byteLength);
    // Must happen before the range is read, because the replacement changes the length.
    if (file.contentType.startsWith('text/html'))
      bytes = Buffer.from(bytes.toString().replaceAll(FILE_ORIGIN, originOf(request)));

    const disposition = request.query.headerContentDisposition === 'attachment' ? 'attachment' : 'inline';
    reply.headers({
      'accept-ranges': 'bytes',
      'cache-control': 'private, max-age=3600',
      'content-disposition': `${disposition}; filename*=UTF-8''${encodeURIComponent(file.name)}`,
      'content-type': file.contentType,
      'x-content-type-options': 'nosniff',
    });
    const range = readRange(request.headers.range, bytes.length);
    if (!range) return reply.send(bytes);
    if (range === 'beyond') return reply.status(416).header('content-range', `bytes */${bytes.length}`).send();
    const [first, last] = range;
    reply.status(206).header('content-range', `bytes ${first}-${last}/${bytes.length}`);
    // `last` is inclusive, but the end of `subarray` is not.
    return reply.send(bytes.subarray(first, last + 1));
  });
}
