import { found } from './frame/Refusal';
import { World } from './frame/World';
import { Journey } from './journeys/Journey';

const everyday = new World();
const journeys = new Map<string, World>();

/** The world of a browser journey, or the one for everybody who just opens the app. */
export const worldOf = (journeyId: string | undefined): World =>
  journeyId === undefined ? everyday : found(journeys.get(journeyId));

/** The world whose people hold tokens that begin with its id. */
export const findWorld = (id = ''): World | undefined =>
  id === everyday.id ? everyday : journeys.get(id);

export const findJourney = (id = ''): Journey | undefined => journeys.get(id)?.journey;

export function startJourney(): World {
  const world = new World(new Journey());
  journeys.set(world.id, world);
  return world;
}

export function endJourney(id: string): void {
  findJourney(id)?.releaseAll();
  journeys.delete(id);
}
