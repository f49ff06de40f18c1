/*
 * Checks which position, location and area a shift keeps when it goes to another team.
 */
import { deserialize } from '@/http/deserialize';
import { Location } from '@/model/organisation/Location';
import { Skill } from '@/model/organisation/Skill';
import { Team } from '@/model/organisation/Team';
import { chooseTeam } from './choosePlace';

const skills = deserialize(Skill, [{ _id: 'baker' }, { _id: 'driver' }, { _id: 'cashier' }]);
/**
 * There is no "market" here, so a team with "café" and "market" has just one location to offer,
 * and the shift gets it.
 */
const locations = deserialize(Location, [
  { _id: 'bakery', orderedSubLocationIds: ['ovens'] },
  { _id: 'café' },
]);

// The expected text holds the three ids with a space between them, and a missing one leaves its
// place empty. With no usable positions the baker still stays, because the ids of the team decide
// on that.
it.each<[string, string[], string[], string, Skill[]?]>([
  ['keeps what the team has', ['baker', 'driver'], ['bakery', 'café'], 'baker bakery ovens'],
  ['drops the rest', ['driver', 'cashier'], ['café', 'market'], ' café '],
  ['keeps what only others could choose', ['baker'], ['bakery'], 'baker bakery ovens', []],
  ['takes what is the only one', ['cashier'], [], 'cashier  '],
])('a new team %s', (_, skillIds, locationIds, expected, usable = skills) => {
  const team = deserialize(Team, { _id: 'team', skillIds, locationIds });
  const place = { skillId: 'baker', locationId: 'bakery', subLocationId: 'ovens' };
  const { skillId, locationId, subLocationId } = chooseTeam(place, team, {
    skills: usable,
    locations,
  });
  expect([skillId, locationId, subLocationId]).toEqual(expected.split(' '));
});
