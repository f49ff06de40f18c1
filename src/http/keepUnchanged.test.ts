import { DateTime } from 'luxon';
import { deserialize } from './deserialize';
import { queryClient } from './queryClient';

class Engine {
  power!: number;
}

class Car {
  static nested = { engine: Engine };

  _id!: string;
  engine?: Engine;
  doors?: number;
}

class CarWithOwner extends Car {
  owner?: object;
}

const cars = (...json: object[]) => deserialize(Car, json);

/** What the cache holds once both answers have come, one after the other. */
function answerTwice<T>(first: T, second: T): T {
  queryClient.clear();
  queryClient.setQueryData(['answer'], first);
  queryClient.setQueryData(['answer'], second);
  return queryClient.getQueryData(['answer']) as T;
}

afterAll(() => queryClient.clear());

const july = (day: number) => DateTime.utc(2025, 7, day);

it.each<[string, () => unknown]>([
  ['a record', () => cars({ _id: 'a', engine: { power: 5 } })[0]],
  ['a list in plain JSON', () => ({ cars: cars({ _id: 'a' }), total: 1, next: null })],
  ['a record joined with another', () => Object.assign(new CarWithOwner(), { owner: { a: [1] } })],
  ['a day', () => ({ day: july(1), length: july(2).diff(july(1)) })],
])('stays the same object when it says the same: %s', (_, make) => {
  const first = make();
  expect(answerTwice(first, make())).toBe(first);
});

it.each<[string, unknown, unknown]>([
  ['a value', cars({ _id: 'a', doors: 3 }), cars({ _id: 'a', doors: 5 })],
  ['a field less', cars({ _id: 'a', doors: 3 }), cars({ _id: 'a' })],
  ['a field more', cars({ _id: 'a' }), cars({ _id: 'a', doors: 3 })],
  ['another field', cars({ _id: 'a' }), cars({ doors: 3 })],
  ['nothing any more', { car: cars({})[0] }, { car: null }],
  ['an item less', [1, 2], [1]],
  [
    'the items in another order',
    cars({ _id: 'a' }, { _id: 'b' }),
    cars({ _id: 'b' }, { _id: 'a' }),
  ],
  ['a record of another class', [Object.assign(new Car(), { _id: 'a' })], [{ _id: 'a' }]],
  ['another day', [july(1)], [july(2)]],
  ['what has no fields to compare', [new Map([[1, 1]])], [new Map([[1, 2]])]],
  ['a date of the platform', [new Date(1)], [new Date(2)]],
])('is taken from the next answer: %s', (_, first, second) => {
  const copy = JSON.stringify(second);
  const result = answerTwice(first, second);
  expect(result).toBe(second);
  expect(JSON.stringify(result)).toBe(copy);
});

it('keeps everything around what has changed, wherever it stands now', () => {
  const engine = { power: 5 };
  const [a, b, c] = cars({ _id: 'a' }, { _id: 'b', engine, doors: 3 }, { _id: 'c' });
  const result = answerTwice(
    [a, b, c],
    cars({ _id: 'new' }, { _id: 'b', engine, doors: 5 }, { _id: 'c' }, { _id: 'a' }),
  );
  expect(result.map((car) => car?._id)).toEqual(['new', 'b', 'c', 'a']);
  expect(result[1]).not.toBe(b);
  expect(result[1]?.engine).toBe(b?.engine);
  expect(result[2]).toBe(c);
  expect(result[3]).toBe(a);
});

it('uses a known record once, also where the next list names it twice', () => {
  const [known] = cars({ _id: 'a' });
  const [first, second] = answerTwice<unknown[]>([known], cars({ _id: 'a' }, { _id: 'a' }));
  expect(first).toBe(known);
  expect(second).not.toBe(known);
});
