import type { FastifyReply, FastifyRequest } from 'fastify';

const allowedHeaders = /^(authorization|accept-language|content-type|x-journey|x-qor-[a-z-]+)$/;

/** Lets a page ask that stands on this computer, or where the service itself is reached. */
export async function allowOrigin(
  { headers, hostname, method }: FastifyRequest,
  reply: FastifyReply,
) {
  const { origin = '' } = headers;
  // A page without an origin of its own sends "null".
  if (!URL.canParse(origin)) return;
  if (!['localhost', '127.0.0.1', hostname].includes(new URL(origin).hostname)) return;
  reply.headers({
    'Access-Control-Allow-Origin': origin,
    'Access-Control-Allow-Credentials': 'true',
    Vary: 'Origin',
  });
  if (method !== 'OPTIONS') return;
  const asked = headers['access-control-request-headers']?.split(/, */) ?? [];
  return reply
    .headers({
      'Access-Control-Allow-Methods': 'GET, POST, PUT, PATCH, DELETE',
      'Access-Control-Allow-Headers': asked.filter((name) => allowedHeaders.test(name)).join(),
      'Access-Control-Max-Age': 600,
    })
    .code(204)
    .send();
}
