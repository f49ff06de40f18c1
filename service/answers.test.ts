/*
 * Asks the service for each of its readings as an owner, a manager and an employee, and checks
 * that the app could use what comes back. `inspect` walks through the values, getters included, to
 * find invalid dates and NaN, while `findUnknownIds` looks for ids without their records. The last
 * test compares the readings with the service's endpoints, so that a new list cannot go unread.
 */
import { DateTime, Duration } from 'luxon';
import { readTimesheet } from '@/model/scheduling/timesheet/readTimesheet';
import { timesheetEndpoints } from '@/model/scheduling/timesheet/endpoints';
import { areas } from './areas';
import { companiesOf } from './data/companies';
import { shiftsOf } from './data/shifts/shifts';
import { found } from './frame/Refusal';
import { World } from './frame/World';
import { sendDirectly } from './sendDirectly';
import { createReadings } from './readings';

/**
 * One world serves all the tests, so whatever a reading changes in it is there for the next.
 */
const world = new World();
const company = found(companiesOf(world).find(({ group }) => group._id === 'lafleur'));
const readings = createReadings(world.now(), shiftsOf({ world, company }));
const nameOf = ({ method, path }: { method: string; path: string }) => `${method} ${path}`;

const people = [
  ['owner', sendDirectly(world, 'olivia@lafleur.example')],
  ['manager', sendDirectly(world, 'marcus@lafleur.example')],
  ['employee', sendDirectly(world, 'liam@lafleur.example')],
] as const;

/** Goes through a record with all that it works out itself, which fails where a field is missing. */
function inspect(value: unknown, path: string): void {
  // Plain values end the walk here; NaN is caught one level up, where its field's name is known.
  if (typeof value !== 'object' || value === null) return;
  // These are checked by their own flag and not entered, as their getters would lead the walk into
  // the library.
  if (value instanceof DateTime || value instanceof Duration) {
    if (!value.isValid) throw new Error(`${path} is invalid`);
    return;
  }
  if (Array.isArray(value)) {
    for (const [index, item] of value.entries()) inspect(item, `${path}[${index}]`);
    return;
  }
  // Object.keys gives only own fields. The loop below adds the getters of each class up to
  // Object.prototype, so inherited ones are worked out too.
  const names = new Set(Object.keys(value));
  for (
    let proto = Object.getPrototypeOf(value) as object;
    proto !== Object.prototype;
    proto = Object.getPrototypeOf(proto) as object
  )
    for (const [name, { get }] of Object.entries(Object.getOwnPropertyDescriptors(proto)))
      if (get) names.add(name);
  for (const name of names) {
    // Reading a getter runs it, so one that throws over a missing field fails the test here.
    const part = (value as Record<string, unknown>)[name];
    if (Number.isNaN(part)) throw new Error(`${path}.${name} is not a number`);
    inspect(part, `${path}.${name}`);
  }
}

/**
 * Which field names point into which list: `toMemberId` is looked up in `members`. The [^b] keeps
 * `subLocationId` out of `locations`.
 */
const sideLists = {
  members: /^(m|.*M)emberIds?$/,
  teams: /^(t|.*T)eamIds?$/,
  skills: /^(s|.*S)killIds?$/,
  locations: /^(l|.*[^b]L)ocationIds?$/,
  subLocations: /^subLocationId$/,
};

/** The ids that an answer names without the record that it should bring for them. */
function findUnknownIds(answer: object): string[] {
  // The round trip through JSON leaves what would really be sent: undefined fields vanish and
  // dates become text. Records under `included` are then looked up like those at the top.
  const { included, ...rest } = JSON.parse(JSON.stringify(answer)) as Record<string, unknown>;
  const lists = { ...rest, ...(included as object) } as Record<string, { _id: string }[]>;
  const unknown: string[] = [];
  const check = (value: unknown): void => {
    if (typeof value !== 'object' || value === null) return;
    for (const [field, part] of Object.entries(value)) {
      // People stand in an answer with the ids of their own teams, which it need not explain.
      if (/member$|manager$/i.test(field) || field in sideLists) continue;
      for (const [name, pattern] of Object.entries(sideLists)) {
        const list = lists[name];
        // A list that the answer does not bring at all is not missed; only one that is there has
        // to be complete.
        if (!Array.isArray(list) || !pattern.test(field) || !part) continue;
        const stem = field.replace(/Id$/, '');
        if (stem in value || `${stem}Name` in value) continue;
        for (const id of [part].flat())
          if (!list.some(({ _id }) => _id === id)) unknown.push(`${field} ${String(id)}`);
      }
      check(part);
    }
  };
  check(rest);
  return unknown;
}

describe.each(people)('the %s', (who, send) => {
  it.each(readings.map((reading) => [nameOf(reading.endpoint), reading] as const))(
    'reads %s',
    async (_, { endpoint, call, isConfidential }) => {
      const asking = send(endpoint, call);
      // For a confidential reading, the refusal is itself the right answer to an employee, and
      // there is nothing further to inspect.
      if (isConfidential && who === 'employee') return expect(asking).rejects.toThrow();
      const answer = await asking;
      const isTimesheet = endpoint === timesheetEndpoints.getGrouped;
      // The grouped timesheet goes through the app's own reader first, so its computed values are
      // inspected too. The ids are still checked in the raw answer.
      const record = isTimesheet ? readTimesheet(answer as never) : answer;
      inspect(record, 'answer');
      if (typeof answer === 'object' && answer) expect(findUnknownIds(answer)).toEqual([]);
    },
  );
});

it('leaves out no list of the service', () => {
  const asked = readings.map(({ endpoint }) => nameOf(endpoint));
  // Lists are known by their form: a POST under a {groupId} whose path ends in /get.
  const lists = areas.map(nameOf).filter((name) => /^POST .*\{groupId\}.*\/get$/.test(name));
  expect(lists.filter((name) => !asked.includes(name))).toEqual([]);
});
