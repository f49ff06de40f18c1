import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { deserializeInPlace } from '@/core/http/deserialize';
import { eventsRelationsMapper } from '@/model/scheduling/event/eventsRelationsMapper';
import { GetEventResponse } from '@/model/scheduling/event/GetEventResponse';
import { createShiftsAnswer } from './shiftsAnswer';

/*
 * A large company's schedule: what it costs to make joined records of the answer, beside reading the
 * same text as plain objects.
 */
const SHIFTS = 5_000;
const LIMITS = { time: 3, memory: 1.5 };
const RUNS = 40;

setFlagsFromString('--expose-gc');
const collectGarbage = runInNewContext('gc') as () => void;

const text = JSON.stringify(createShiftsAnswer(SHIFTS));

const parse = () => JSON.parse(text) as unknown;

/** As the schedule does it, which keeps the answer beside the joined shifts. */
function read() {
  const answer = deserializeInPlace(GetEventResponse, parse());
  const events = eventsRelationsMapper.mapEventsWithRelations(answer, {
    linkedEvents: answer.linkedEvents,
    mapRequestRelations: true,
    mapClockingRelations: true,
  });
  return { answer, events };
}

/** In milliseconds. The fastest run is the one that nothing else on the machine disturbed. */
function measureTime(tasks: (() => unknown)[]): number[] {
  const fastest = tasks.map(() => Infinity);
  for (let run = 0; run < RUNS; run++)
    for (const [i, task] of tasks.entries()) {
      collectGarbage();
      const start = performance.now();
      task();
      fastest[i] = Math.min(fastest[i] ?? 0, performance.now() - start);
    }
  return fastest;
}

/** In megabytes. */
function measureMemory(task: () => unknown): number {
  collectGarbage();
  const before = process.memoryUsage().heapUsed;
  const kept = [task()];
  collectGarbage();
  const used = process.memoryUsage().heapUsed - before;
  // Read after the measure, so that nothing is thrown away before it.
  return kept.length && used / 1e6;
}

function report(measure: string, [plain = 0, records = 0]: number[], unit: string, limit: number) {
  const ratio = records / plain;
  const figures = `${plain.toFixed(1)} ${unit} plain, ${records.toFixed(1)} ${unit} as records`;
  console.log(`${measure}: ${ratio.toFixed(2)} × (limit ${limit} ×; ${figures})`);
  if (ratio > limit) process.exitCode = 1;
}

console.log(`${SHIFTS} shifts with their side lists, ${(text.length / 1e6).toFixed(1)} MB`);
report('time', measureTime([parse, read]), 'ms', LIMITS.time);
report('memory', [measureMemory(parse), measureMemory(read)], 'MB', LIMITS.memory);
