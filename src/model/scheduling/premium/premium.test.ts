import { deserialize } from '@/http/deserialize';
import { SimplifiedTeam } from '@/model/organisation/Team';
import { OvertimeEntry } from './OvertimeEntry';
import { Premium } from './Premium';
import { premiumsRelationsMapper } from './premiumsRelationsMapper';

const premium = (json: object) => deserialize(Premium, json);

it('turns a rule into the line that a shift carries', () => {
  const json = { _id: 'p', memberIds: ['a', 'b'], teamIds: ['t'], calculationType: 'HOURS' };
  const line = premium(json).toEventPremium();
  expect(line).toMatchObject({ _id: 'p', membersIds: ['a', 'b'], canBeUpdated: true });
  expect(line).not.toHaveProperty('teamIds');
});

it('keeps all fields of a rule that is joined with its teams', () => {
  const [joined, other] = premiumsRelationsMapper.mapPremiumsWithRelations(
    [premium({ teamIds: ['x', 't'], hoursCalculationType: 'ALL' }), premium({})],
    deserialize(SimplifiedTeam, [{ _id: 't' }]),
  );
  expect(joined).toMatchObject({ teams: [{ _id: 't' }], hoursCalculationType: 'ALL' });
  expect(other).toMatchObject({ teams: undefined, hoursCalculationType: 'OVERLAP' });
});

it('reads the dates of an overtime entry', () => {
  const entry = deserialize(OvertimeEntry, { bankedAt: 0, updatedAt: 0, status: 'deleted' });
  expect(entry.bankedAtDateTime?.toMillis()).toBe(0);
  expect(entry.updatedAtDateTime).toBeUndefined();
  expect(entry.isDeleted).toBe(true);
});
