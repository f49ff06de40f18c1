import { readFile } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import fastify, { type FastifyInstance } from 'fastify';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.ico': 'image/x-icon',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.woff2': 'font/woff2',
};
const alreadySmall = new Set(['.png', '.jpg', '.woff2']);
/** The bundler puts the hash of a file's content into its name. */
const hashed = /[.-][0-9a-f]{32}\./;

const pack = promisify(gzip);

/** Serves the built web app as a good host does: packed, and kept by the browser where a name allows it. */
export function createSite(folder: string): FastifyInstance {
  const app = fastify({ forceCloseConnections: true });
  const packed = new Map<string, Buffer>();

  app.get<{ Params: { '*': string } }>('/*', async ({ params, headers }, reply) => {
    const path = normalize(`/${params['*']}`);
    const file = extname(path) ? path : '/index.html';
    const type = extname(file);
    const content = await readFile(join(folder, file)).catch(() => undefined);
    if (!content) return reply.code(404).send();

    const isHashed = hashed.test(file);
    reply
      .type(types[type] ?? 'application/octet-stream')
      .header('Cache-Control', isHashed ? 'public, max-age=31536000, immutable' : 'no-cache');
    if (alreadySmall.has(type) || !headers['accept-encoding']?.includes('gzip')) return content;

    const small = packed.get(file) ?? (await pack(content));
    if (isHashed) packed.set(file, small);
    return reply.headers({ 'Content-Encoding': 'gzip', Vary: 'Accept-Encoding' }).send(small);
  });
  return app;
}
