import fastify, { type FastifyInstance, type FastifyReply, type FastifyRequest } from 'fastify';
import { areas } from './areas';
import { openChatSocket } from './chatSocket';
import { sessionsOf } from './data/sessions';
import { findFile } from './data/uploads';
import { drawInitials } from './drawInitials';
import { identityProvider } from './identity/identityProvider';
import { allowOrigin } from './frame/allowOrigin';
import type { Route } from './frame/handle';
import { languageOf } from './frame/languages';
import { found, Refusal } from './frame/Refusal';
import { journeyRoutes } from './journeys/routes';
import { slowLine } from './journeys/slowLine';
import { showHelp } from './showHelp';
import { findJourney, findWorld, worldOf } from './worlds';

/** In bytes. */
const UPLOAD_LIMIT = 60_000_000;

const journeyIdOf = ({ headers }: FastifyRequest) => headers['x-journey']?.toString();

function mount(app: FastifyInstance, { method, path, answer }: Route): void {
  app.route<{ Params: Record<string, string>; Querystring: Record<string, unknown> }>({
    method,
    url: `/${path.replace(/\{(\w+)\}/g, ':$1')}`,
    async handler(request, reply) {
      const { headers, params, query, body } = request;
      const world = worldOf(journeyIdOf(request));
      const failure = await world.journey?.receive({
        endpoint: `${method} ${path}`,
        path: request.url,
        query,
        body,
        bearer: sessionsOf(world).identify(headers.authorization).kind,
        headers,
      });
      const origin = `${request.protocol}://${request.host}`;
      const act = () => answer({ world, origin, headers, params, query, body });
      if (failure?.hasActed) await act();
      if (failure?.status) {
        const { status: errorCode, body: details } = failure;
        return reply.code(errorCode).send({ message: 'Out of order', errorCode, ...details });
      }
      if (failure) {
        reply.hijack();
        // A connection that only closes makes a browser ask again by itself.
        return request.raw.socket.end('broken');
      }
      const result = await act();
      if (result === undefined) return reply.code(204).send();
      // A long text would be encoded twice: to count its bytes, and to send them.
      return reply.type('application/json').send(Buffer.from(JSON.stringify(result)));
    },
  });
}

/** Every failure has the same body; its message is shown to the person as it is. */
function sendFailure(
  error: Error & { statusCode?: number },
  request: FastifyRequest,
  reply: FastifyReply,
) {
  if (!(error instanceof Refusal) && !error.statusCode) console.error(error);
  const refusal =
    error instanceof Refusal ? error : new Refusal(error.statusCode ?? 500, error.message);
  const { status, reason, errorCode, details } = refusal;
  if (typeof reason === 'string')
    findJourney(journeyIdOf(request))?.faults.push(`${request.method} ${request.url}: ${reason}`);
  const message = refusal.messageIn(languageOf(request.headers['accept-language']));
  return reply.code(status).send({ message, errorCode, ...details });
}

export function createService(): FastifyInstance {
  const app = fastify({
    forceCloseConnections: true,
    // The name of a file stands in its address, where a letter may take nine signs.
    routerOptions: { ignoreTrailingSlash: true, maxParamLength: 2500 },
  });
  app.addHook('onRequest', allowOrigin);
  slowLine(app);
  app.setErrorHandler(sendFailure);
  app.setNotFoundHandler(() => {
    throw new Refusal(404, 'The service has no such endpoint');
  });
  // A request without a body may still name a type.
  const parseJson = app.getDefaultJsonParser('error', 'error');
  app.removeContentTypeParser('application/json');
  app.addContentTypeParser<string>(
    'application/json',
    { parseAs: 'string' },
    (request, text, done) => (text ? parseJson(request, text, done) : done(null)),
  );

  app.addContentTypeParser<Buffer>(
    'multipart/form-data',
    { parseAs: 'buffer', bodyLimit: UPLOAD_LIMIT },
    ({ headers }: FastifyRequest, form: Buffer) =>
      new Response(new Uint8Array(form), {
        headers: { 'Content-Type': headers['content-type'] ?? '' },
      }).formData(),
  );

  app.get<{ Params: { name: string } }>('/pictures/:name', ({ params }, reply) =>
    reply.type('image/svg+xml').send(drawInitials(params.name)),
  );
  app.get<{ Params: { worldId: string; id: string } }>(
    '/files/:worldId/:id/:name',
    ({ params }, reply) => {
      const { type, bytes } = found(findFile(found(findWorld(params.worldId)), params.id));
      return reply.type(type || 'application/octet-stream').send(bytes);
    },
  );
  // Where the operator of a real service has the help centre and the tips.
  for (const path of ['/hc/:locale', '/:locale(^en$|^fr$|^es$)'])
    app.get<{ Params: { locale: string } }>(path, ({ params }, reply) =>
      reply.type('text/html; charset=utf-8').send(showHelp(params.locale)),
    );
  // A browser that shows one of the files asks for it.
  app.get('/favicon.ico', (_request, reply) => reply.code(204).send());
  app.register(identityProvider, { prefix: '/identity' });
  const chat = openChatSocket(app.server);
  app.addHook('preClose', async () => chat.disconnectSockets(true));
  for (const route of [...areas, ...journeyRoutes]) mount(app, route);
  return app;
}
