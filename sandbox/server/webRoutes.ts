/*
 * Answers web links with a small placeholder page, whose title is looked up by the part of the
 * path after `/web/`.
 */
import type { FastifyInstance } from 'fastify';

const titles: Record<string, string> = {
  imprint: 'Imprint',
  privacy: 'Privacy policy',
  terms: 'Terms of service',
  'language-request': 'Request a language',
};

const drawPage = (title: string) => `<!doctype html>
<html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<meta name="color-scheme" content="light dark"><link rel="icon" href="data:,"><title>${title} – Corvaline</title>
<body style="font: 16px/1.5 system-ui, sans-serif; max-width: 36em; margin: 48px auto; padding: 0 20px">
<h1>${title}</h1><p>This is the local platform. The real platform shows its own page at this address.</p></body></html>`;

/** The web pages that the app links to. */
export function webRoutes(server: FastifyInstance): void {
  // The wildcard does not match a bare `/web`, so that path has its own route, without the
  // parameter. It gets the general title, as does an unknown path such as `/web/other`.
  for (const path of ['/web', '/web/*'])
    server.get<{ Params: { '*'?: string } }>(path, ({ params }, reply) =>
      reply.type('text/html; charset=utf-8').send(drawPage(titles[params['*'] ?? ''] ?? 'Corvaline on the web')),
    );
}
