/*
 * Builds the Fastify server that routes are added to later. A request is logged first, then passes
 * the configured faults, body parsing and its handler; on the way out the answer passes the faults
 * again before the log entry is ended. Whatever a handler throws ends in the error handler, which
 * gives all errors the same body.
 */
import cors from '@fastify/cors';
import multipart from '@fastify/multipart';
import Fastify, { type FastifyError, type FastifyInstance } from 'fastify';
import type { Faults } from '../control/Faults';
import type { RequestLog } from '../control/RequestLog';
import { FILE_ORIGIN } from '../data/fileOrigin';
import { isOwnAddress } from '../identity/readSignInRequest';
import { errorBody } from './errorBody';
import { originOf } from './originOf';
import { Refusal } from './Refusal';

const LARGEST_UPLOAD = 100_000_000;

type Options = { log: RequestLog; faults: Faults; report: (line: string) => void };

/** The HTTP server without routes: CORS, the parsing of bodies, and errors. */
export async function createServer({ log, faults, report }: Options): Promise<FastifyInstance> {
  const server = Fastify({
    forceCloseConnections: true,
    bodyLimit: LARGEST_UPLOAD,
    routerOptions: { ignoreTrailingSlash: true },
  });
  await server.register(cors, {
    // Any other page that a developer has open could sign in and read what was typed and uploaded here.
    delegator: ({ headers, host }, answer) =>
      answer(null, {
        origin: isOwnAddress(headers.origin ?? '', host),
        methods: ['GET', 'HEAD', 'POST', 'PUT', 'PATCH', 'DELETE'],
        exposedHeaders: ['Content-Length', 'Content-Type', 'Content-Disposition'],
        maxAge: 600,
      }),
  });
  await server.register(multipart, { attachFieldsToBody: true, limits: { fileSize: LARGEST_UPLOAD } });

  // Requests with an empty body often have the content type JSON too, which must not be an error.
  server.addContentTypeParser('application/json', { parseAs: 'string' }, async (_request: unknown, body: string) => {
    // An empty body becomes `undefined`, which suits handlers that read no fields. Text that
    // cannot be parsed is answered with 400.
    try {
      return body ? JSON.parse(body) : undefined;
    } catch (error) {
      throw new Refusal(400, `The body is no JSON: ${error}`);
    }
  });
  server.addContentTypeParser(
    'application/x-www-form-urlencoded',
    { parseAs: 'string' },
    async (_request: unknown, body: string) => Object.fromEntries(new URLSearchParams(body)),
  );

  // The log entry begins before the faults, so a request that a fault answers is logged too.
  server.addHook('onRequest', async (request, reply) => {
    log.begin(request);
    return faults.meet(request, reply);
  });
  // The body is not parsed yet in `onRequest`, so it is kept here.
  server.addHook('preHandler', async (request) => log.keepBody(request));
  // The status is logged after the faults have had their turn, as they may change it. File
  // addresses are rewritten in text answers only; buffers pass unchanged, so `fileRoutes` rewrites
  // its HTML itself.
  server.addHook('onSend', async (request, reply, answer) => {
    const payload = await faults.meetAnswer(request, reply, answer);
    log.end(request, reply.statusCode);
    return typeof payload === 'string' ? payload.replaceAll(FILE_ORIGIN, originOf(request)) : payload;
  });

  server.setNotFoundHandler((request, reply) => {
    const name = `${request.method} ${request.url.split('?')[0]}`;
    report(`404: the sandbox has no ${name}`);
    return reply.status(404).send(errorBody(404, `The sandbox has no ${name}`));
  });
  server.setErrorHandler((error: FastifyError | Refusal, request, reply) => {
    if (error instanceof Refusal)
      return reply.status(error.status).send(errorBody(error.status, error.message, error.exceptionCode));
    // Fastify's own client errors all become 400, for example 413 for a body that is too large.
    // Errors without a status count as 500 and are reported with their stack.
    const status = error.statusCode && error.statusCode < 500 ? 400 : 500;
    if (status === 500) report(`500: ${request.method} ${request.url}\n${error.stack}`);
    return reply.status(status).send(errorBody(status, error.message));
  });
  return server;
}
