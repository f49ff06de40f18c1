import { endpoint, type } from '@/http/endpoint';
import type { Failure, JourneyRequest } from './Journey';

export type WorldChanges = {
  advanceInMs?: number;
  minVersion?: string;
  suggestedVersion?: string;
  revokeSessions?: boolean;
  /** The bakery shows its people only to administrators. */
  hideMemberList?: boolean;
};

/** How the browser journeys, which run in processes of their own, steer their worlds. */
export const journeyEndpoints = {
  start: endpoint('POST journeys', { answer: type<{ journeyId: string }>() }),
  end: endpoint('DELETE journeys/{journeyId}', { answer: type<{ faults: string[] }>() }),
  change: endpoint('PATCH journeys/{journeyId}', {
    body: type<WorldChanges>(),
  }),
  getRequests: endpoint('GET journeys/{journeyId}/requests', {
    query: type<{ endpoint: string }>(),
    answer: [type<JourneyRequest>()],
  }),
  fail: endpoint('POST journeys/{journeyId}/failures', {
    body: type<Failure & { endpoint: string }>(),
  }),
  /** One of the bakery's people writes in a room of the chat. */
  write: endpoint('POST journeys/{journeyId}/messages', {
    body: type<{ roomId: string; person: string; texts: string[] }>(),
  }),
  hold: endpoint('PUT journeys/{journeyId}/hold', {
    body: type<{ endpoint: string; isHeld: boolean }>(),
  }),
};
