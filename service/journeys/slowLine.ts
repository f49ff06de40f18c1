import { setTimeout } from 'node:timers/promises';
import type { FastifyInstance } from 'fastify';

const { SLOWEST_WAY_IN_MS } = process.env;

/**
 * With `SLOWEST_WAY_IN_MS=1500` what a journey's app asks and what it is answered travel as long as on a
 * slow line, and overtake each other.
 */
export function slowLine(app: FastifyInstance): void {
  if (!SLOWEST_WAY_IN_MS) return;
  const travel = async ({ headers }: { headers: Record<string, unknown> }) => {
    if (headers['x-journey']) await setTimeout(Math.random() ** 3 * Number(SLOWEST_WAY_IN_MS));
  };
  app.addHook('preHandler', travel);
  app.addHook('onSend', travel);
}
