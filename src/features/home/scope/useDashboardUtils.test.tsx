/*
 * Runs useDashboardUtils inside a session and a workspace, with the clock held still. One test
 * varies the member's rights and looks at the request body; the other moves the clock and compares
 * keys, which change with the day but not with the hour.
 */
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { deserialize } from '@/http/deserialize';
import { SessionContext } from '@/model/account/SessionContext';
import { Member } from '@/model/organisation/Member';
import { DEFAULT_WORKSPACE } from '@/session/company/Workspace';
import { WorkspaceContext } from '@/session/company/WorkspaceProvider';
import { WorkspaceStore } from '@/session/company/WorkspaceStore';
import { useDashboardUtils } from './useDashboardUtils';

/**
 * Both settings that depend on a role are on in every case, so a flag absent from a body was
 * dropped because of the role.
 */
const store = new WorkspaceStore(async () => undefined);
store.load({
  ...DEFAULT_WORKSPACE,
  dashboardView: { settings: { showDrafts: true, hideDeclinedShifts: true } },
});

/**
 * Mounts the hook anew on each call, so the fake clock can be moved between two calls.
 */
const read = (rights: object) => {
  const currentMember = deserialize(Member, { _id: 'ana', ...rights });
  const wrapper = ({ children }: PropsWithChildren) => (
    <SessionContext value={{ currentMember }}>
      <WorkspaceContext value={store}>{children}</WorkspaceContext>
    </SessionContext>
  );
  return renderHook(() => useDashboardUtils(), { wrapper }).result;
};

// Months count from 0: this is 5 January.
beforeEach(() => jest.useFakeTimers({ now: new Date(2027, 0, 5, 10, 15) }));
afterEach(() => jest.useRealTimers());

it.each([
  ['a manager', { managedTeamIds: ['kitchen'] }, { includeDrafts: true }],
  ['a supervisor', { supervisedTeamIds: ['kitchen'] }, {}],
  ['an employee', {}, { hideDeclinedShifts: true }],
])('sends for %s only what they can set', (_, rights, payload) => {
  // Seven days on from 5 January is the 12th, up to its last millisecond. The supervisor is
  // neither manager nor employee here and sends no flag.
  expect(read(rights).current.getBody()).toEqual({
    fromDate: +new Date(2027, 0, 5, 10, 15),
    toDate: +new Date(2027, 0, 12, 23, 59, 59, 999),
    ...payload,
  });
});

it('keeps the answers of a day together, though each is asked for from its own moment', () => {
  const before = read({}).current;
  jest.setSystemTime(new Date(2027, 0, 5, 18, 30));
  const after = read({}).current;
  expect(after.key).toEqual(before.key);
  expect(after.getBody().fromDate).toBe(+new Date(2027, 0, 5, 18, 30));
  jest.setSystemTime(new Date(2027, 0, 6, 6, 0));
  expect(read({}).current.key).not.toEqual(before.key);
});
