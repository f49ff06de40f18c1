import { deserialize } from '@/core/http/deserialize';
import { OvertimeEntry } from './OvertimeEntry';
import { Premium } from './Premium';

it('turns a rule into the line that a shift carries', () => {
  const json = { _id: 'p', memberIds: ['a', 'b'], teamIds: ['t'], calculationType: 'HOURS' };
  const line = deserialize(Premium, json).toEventPremium();
  expect(line).toMatchObject({ _id: 'p', membersIds: ['a', 'b'], canBeUpdated: true });
  expect(line).not.toHaveProperty('teamIds');
});

it('reads the dates of an overtime entry', () => {
  const entry = deserialize(OvertimeEntry, { bankedAt: 0, updatedAt: 0, status: 'deleted' });
  expect(entry.bankedAtDateTime?.toMillis()).toBe(0);
  expect(entry.updatedAtDateTime).toBeUndefined();
  expect(entry.isDeleted).toBe(true);
});
