import { memberEndpoints, type MemberChanges } from '@/model/organisation/members/endpoints';
import { memberIdOf } from './data/bakery';
import { World } from './frame/World';
import { sendDirectly } from './sendDirectly';

const give = (world: World, giver: string, person: string, body: MemberChanges) =>
  sendDirectly(world, `${giver}@lafleur.example`)(memberEndpoints.update, {
    params: { groupId: 'lafleur', memberId: memberIdOf(person) },
    body,
  });

test.each<[giver: string, person: string, changes: MemberChanges, isAllowed: boolean]>([
  ['andres', 'liam', { isAdmin: true }, true],
  ['andres', 'olivia', { isAdmin: false }, false],
  ['samira', 'diego', { managedTeamIds: ['team-old-port'] }, true],
  ['samira', 'marcus', { managedTeamIds: ['team-station'] }, true],
  ['samira', 'marcus', { managedTeamIds: ['team-old-port'] }, false],
  ['samira', 'samira', { isAdmin: true }, false],
  ['genevieve', 'chloe', { managedTeamIds: ['team-bakery'] }, false],
])('%s gives %s a role: %j', async (giver, person, changes, isAllowed) => {
  const answer = give(new World(), giver, person, changes);
  if (isAllowed) await expect(answer).resolves.toMatchObject(changes);
  else await expect(answer).rejects.toMatchObject({ status: 403 });
});
