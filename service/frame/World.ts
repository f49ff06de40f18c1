import { randomUUID } from 'node:crypto';
import type { Journey } from '../journeys/Journey';
import { SECOND } from './durations';
import { Refusal } from './Refusal';

/** Everything that the service knows, apart from every other world: its people, its data, its clock. */
export class World {
  readonly id = randomUUID();
  private aheadInMs = 0;

  /** A browser journey can follow and disturb what happens in a world of its own. */
  constructor(readonly journey?: Journey) {}

  now(): number {
    return Date.now() + this.aheadInMs;
  }

  advance(ms: number): void {
    this.aheadInMs += ms;
  }

  /** People act by themselves while somebody looks on. Journeys decide what they do. */
  later(seconds: number, act: () => void): void {
    if (this.journey) return;
    const actIfPossible = () => {
      try {
        act();
      } catch (error) {
        if (!(error instanceof Refusal)) throw error;
      }
    };
    setTimeout(actIfPossible, seconds * SECOND).unref();
  }
}

/**
 * What one area keeps, made anew for each world: `export const shiftsOf = perWorld(createShifts)`,
 * then `shiftsOf(world)`.
 */
export function perWorld<T extends object>(create: (world: World) => T): (world: World) => T {
  const made = new WeakMap<World, T>();
  return (world) => {
    let data = made.get(world);
    if (!data) made.set(world, (data = create(world)));
    return data;
  };
}
