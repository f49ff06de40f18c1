import { areas } from '../areas';
import { chatEvents } from '../chatSocket';
import { isBakery, memberIdOf } from '../data/bakery';
import { companiesOf } from '../data/companies';
import { roomsFor } from '../data/conversations';
import { write } from '../data/liveChat';
import { sessionsOf } from '../data/sessions';
import { versionsOf } from '../data/versions';
import { Viewer } from '../data/Viewer';
import { handle } from '../frame/handle';
import { found, Refusal } from '../frame/Refusal';
import { endJourney, startJourney, worldOf } from '../worlds';
import { journeyEndpoints } from './endpoints';

const anyone = true;

const journeyOf = ({ journeyId }: { journeyId: string }) => found(worldOf(journeyId).journey);

/** A journey that names an endpoint wrongly would wait for nothing. */
function knownEndpoint(endpoint: string): string {
  if (
    !chatEvents.includes(endpoint) &&
    !areas.some(({ method, path }) => `${method} ${path}` === endpoint)
  )
    throw new Refusal(400, `The service has no endpoint "${endpoint}"`);
  return endpoint;
}

export const journeyRoutes = [
  handle(journeyEndpoints.start, { anyone }, () => ({ journeyId: startJourney().id })),

  handle(journeyEndpoints.end, { anyone }, ({ params }) => {
    const { faults } = journeyOf(params);
    endJourney(params.journeyId);
    return { faults };
  }),

  handle(
    journeyEndpoints.change,
    {
      anyone,
      body: {
        'advanceInMs?': 'number',
        'minVersion?': 'string',
        'suggestedVersion?': 'string',
        'revokeSessions?': 'boolean',
        'hideMemberList?': 'boolean',
      },
    },
    ({ params, body: { advanceInMs, revokeSessions, hideMemberList, ...versions } }) => {
      const world = worldOf(params.journeyId);
      if (advanceInMs) world.advance(advanceInMs);
      for (const known of Object.values(versionsOf(world))) Object.assign(known, versions);
      if (revokeSessions) sessionsOf(world).revokeAll();
      if (hideMemberList !== undefined)
        Object.assign(found(companiesOf(world).find(isBakery)).group, { hideMemberList });
    },
  ),

  handle(
    journeyEndpoints.getRequests,
    { anyone, query: { endpoint: 'string' } },
    ({ params, query }) => {
      const endpoint = knownEndpoint(query.endpoint);
      return journeyOf(params).requests.filter((request) => request.endpoint === endpoint);
    },
  ),

  handle(
    journeyEndpoints.fail,
    {
      anyone,
      body: {
        endpoint: 'string',
        'status?': 'number',
        'body?': 'unknown',
        'times?': 'number',
        'hasActed?': 'boolean',
        'holdsNext?': 'boolean',
      },
    },
    ({ params, body: { endpoint, ...failure } }) =>
      journeyOf(params).fail(knownEndpoint(endpoint), failure),
  ),

  handle(
    journeyEndpoints.write,
    { anyone, body: { roomId: 'string', person: 'string', texts: ['string'] } },
    ({ params, body: { roomId, person, texts } }) => {
      const world = worldOf(params.journeyId);
      const company = found(companiesOf(world).find(isBakery));
      const member = found(company.members.find(({ _id }) => _id === memberIdOf(person)));
      const viewer = new Viewer({ world, company, member, language: 'en' });
      const room = found(roomsFor(viewer, false).find(({ _id }) => _id === roomId));
      for (const message of texts) write(viewer, room, member._id, { message });
    },
  ),

  handle(
    journeyEndpoints.hold,
    { anyone, body: { endpoint: 'string', isHeld: 'boolean' } },
    ({ params, body: { endpoint, isHeld } }) =>
      journeyOf(params)[isHeld ? 'hold' : 'release'](knownEndpoint(endpoint)),
  ),
];
