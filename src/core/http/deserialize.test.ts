/*
 * Pins down how deserialize builds class instances from JSON, using a small family of classes with
 * a nested list, a nested single record, a default value and getters.
 */
import { deserialize } from './deserialize';

class Wheel {
  size!: number;

  get isLarge(): boolean {
    return this.size > 20;
  }
}

class Vehicle {
  static nested = { wheels: Wheel, spare: Wheel };

  wheels!: Wheel[];
  spare?: Wheel;
  seats = 4;

  get wheelCount(): number {
    return this.wheels.length;
  }
}

/**
 * Van declares nothing, so its nested types and its getter are found only if inheritance is
 * followed.
 */
class Van extends Vehicle {}

it('turns records, lists and what is nested in them into their classes', () => {
  const [van] = deserialize(Van, [
    { wheels: [{ size: 22 }, { size: 16 }], spare: null, colour: 'red' },
  ]);
  expect(van).toBeInstanceOf(Van);
  expect(van?.wheels.map((wheel) => wheel.isLarge)).toEqual([true, false]);
  // Null is kept for a nested field, an undeclared field is copied, and seats keeps its initial 4
  // because the JSON does not mention it.
  expect(van).toMatchObject({ spare: null, colour: 'red', seats: 4 });
});

it('never overwrites what a class works out, inherited or not, nor its prototype', () => {
  // JSON.parse makes "__proto__" an ordinary own field, whereas an object literal would set the
  // prototype and leave nothing to test.
  const json = JSON.parse('{"wheels": [], "wheelCount": 9, "__proto__": {"seats": 1}}') as unknown;
  const van = deserialize(Van, json);
  // The empty wheels list gives 0; the 9 in the JSON is skipped.
  expect(van.wheelCount).toBe(0);
  expect(van).toBeInstanceOf(Van);
});

it('leaves the JSON as it was', () => {
  const json = { wheels: [{ size: 22 }] };
  // Popping from the result would shorten the source too if both shared one list.
  deserialize(Vehicle, json).wheels.pop();
  expect(json).toEqual({ wheels: [{ size: 22 }] });
  expect(json.wheels[0]).not.toBeInstanceOf(Wheel);
});

it.each([null, undefined, 'text'])('passes on %j', (value) => {
  expect(deserialize(Vehicle, value)).toBe(value);
});
