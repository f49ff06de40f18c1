import { deserialize, deserializeInPlace } from './deserialize';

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

class Van extends Vehicle {}

describe.each([
  ['a copy', deserialize],
  ['the JSON itself', deserializeInPlace],
])('made from %s, a record', (_, make) => {
  const read = (json: string) => make(Van, JSON.parse(json)) as Van;

  it('is of its class with all that is nested in it', () => {
    const van = read('{"wheels": [{"size": 22}, {"size": 16}], "spare": null, "colour": "red"}');
    expect(van).toBeInstanceOf(Van);
    expect(van.wheels.map((wheel) => wheel.isLarge)).toEqual([true, false]);
    expect(van).toMatchObject({ spare: undefined, colour: 'red', seats: 4 });
    expect(make(Wheel, [{ size: 22 }])).toMatchObject([{ isLarge: true }]);
  });

  it('has the defaults of its class for what is null', () => {
    expect(read('{"wheels": [], "seats": null}').seats).toBe(4);
  });

  it('works out what its class does, whatever the JSON says', () => {
    const van = read('{"wheels": [], "wheelCount": 9, "seats": 2, "__proto__": {"seats": 1}}');
    expect(van).toBeInstanceOf(Van);
    expect(van).toMatchObject({ wheelCount: 0, seats: 2 });
    expect(make(Wheel, { size: 22, isLarge: false })).toMatchObject({ isLarge: true });
  });
});

it('looks like any other in a list, where nested ones are made when they are read', () => {
  const json = { wheels: [], spare: { size: 22 } };
  const [van, other] = deserialize(Van, [json, json]) as [Van, Van];
  expect(van).toEqual(other);
  expect(van).not.toEqual(deserialize(Van, { ...json, spare: { size: 16 } }));
  expect(JSON.stringify(van)).toBe(JSON.stringify({ ...json, seats: 4 }));
  expect(Object.assign({}, van).spare).toBe(van.spare);
  expect(Object.assign({}, van.spare)).toEqual({ size: 22 });
  expect(van.spare).toBeInstanceOf(Wheel);
  expect(van.spare?.isLarge).toBe(true);
  if (van.spare) van.spare.size = 16;
  expect(van.spare).toMatchObject({ size: 16, isLarge: false });
});

it('leaves the JSON as it was', () => {
  const json = { wheels: [{ size: 22 }] };
  deserialize(Vehicle, json).wheels.pop();
  expect(json).toEqual({ wheels: [{ size: 22 }] });
  expect(json.wheels[0]).not.toBeInstanceOf(Wheel);
});

it.each([null, undefined, 'text'])('passes on %j', (value) => {
  expect(deserialize(Vehicle, value)).toBe(value);
});
