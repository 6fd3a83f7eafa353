/*
 * Reads the app's page once, writes the settings into its head and keeps it in memory, while other
 * files are read from the folder at each request. The settings script comes right after the
 * opening head tag, so it runs before the page's own scripts. The caller gets the origin and a
 * function that stops the server.
 */
import { readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join, normalize } from 'node:path';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.ico': 'image/x-icon',
};

/** Serves the built app with the given settings. Unknown addresses return the app's page, as on a published site. */
export async function serveBuild(folder: string, settings: Record<string, string>) {
  const index = (await readFile(join(folder, 'index.html'), 'utf8')).replace(
    '<head>',
    `<head><script>globalThis.corvalineSettings = ${JSON.stringify(settings)}</script>`,
  );

  const server = createServer(async (request, response) => {
    try {
      const path = normalize(decodeURIComponent(new URL(request.url ?? '/', 'http://app').pathname));
      const type = types[extname(path)];
      // A path without a listed extension, such as /inbox/12, gets the page with status 200, while
      // a missing /logo.png makes `readFile` throw and ends as 404. The path /index.html also
      // needs the copy in memory, as the file lacks the settings.
      const body = type && path !== '/index.html' ? await readFile(join(folder, path)) : index;
      response.setHeader('Content-Type', type ?? 'text/html; charset=utf-8');
      response.end(body);
    } catch {
      response.statusCode = 404;
      response.end();
    }
  });

  // Port 0 lets the system pick a free one, so the address can be read only after listening has
  // begun.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  return {
    origin: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    stop() {
      // Without this, connections that browsers keep open could hold the server up after `close`.
      server.closeAllConnections();
      server.close();
    },
  };
}
