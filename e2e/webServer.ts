import { readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import path from 'node:path';
import { buildFolder } from './buildApp';

const contentTypes: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html',
  '.ico': 'image/x-icon',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
};

const textTypes = new Set(['.html', '.js', '.json']);

/** Development builds use this address for the local back end. */
const builtAddress = 'http://127.0.0.1:4010';

/** Serves the built app on a free port and makes it use the given back end. */
export const startWebServer = async (backendUrl: string, folder = buildFolder) => {
  const read = async (file: string) => {
    const content = await readFile(file);
    return textTypes.has(path.extname(file))
      ? content.toString('utf8').replaceAll(builtAddress, backendUrl)
      : content;
  };
  const files = new Map<string, ReturnType<typeof read>>();

  const server = createServer(async (request, response) => {
    const { pathname } = new URL(request.url ?? '/', 'http://localhost');
    const asked = path.join(folder, path.normalize(decodeURIComponent(pathname)));
    const file = path.extname(asked) ? asked : path.join(folder, 'index.html');
    const content = files.get(file) ?? read(file);
    files.set(file, content);
    try {
      const body = await content;
      response.writeHead(200, {
        'content-type': contentTypes[path.extname(file)] ?? 'application/octet-stream',
      });
      response.end(body);
    } catch {
      response.writeHead(404).end();
    }
  });
  await new Promise<void>((resolve) => {
    server.listen(0, '127.0.0.1', resolve);
  });
  const { port } = server.address() as AddressInfo;
  return {
    url: `http://127.0.0.1:${port}`,
    close: () =>
      new Promise<void>((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
};
