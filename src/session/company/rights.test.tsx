/*
 * Checks which rights a person gets from their roles and from the settings of the company. signIn
 * takes a member of the local service, builds the session from that same record and renders both
 * hooks under the real settings provider; the first table compares the outcome per person. The
 * last two tables call userPermissionService directly, for the rules on scopes and teams. Requests
 * go to one mock, so their number can be checked as well.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { deserialize } from '@/http/deserialize';
import { queryClient } from '@/http/queryClient';
import { SessionContext } from '@/model/account/SessionContext';
import { Group } from '@/model/organisation/Group';
import { Member } from '@/model/organisation/Member';
import { companiesOf } from '../../../service/data/companies';
import { permissionRolesOf } from '../../../service/data/permissionRoles';
import { found } from '../../../service/frame/Refusal';
import { World } from '../../../service/frame/World';
import { sendDirectly } from '../../../service/sendDirectly';
import {
  PermissionCode,
  type PermissionRole,
  ResourceTypeCode,
} from '@/model/account/PermissionRole';
import { usePermissions } from './usePermissions';
import { userPermissionService } from './userPermissionService';
import {
  UserPermissionSettingsProvider,
  useUserPermissionSettings,
} from './UserPermissionSettingsProvider';

const mockSend = jest.fn();
jest.mock('@/http/httpClients', () => ({
  httpClient: { send: (...call: unknown[]) => mockSend(...call) },
}));
// The factory gives currentGroupId alone; another export read from this module would be undefined
// here.
jest.mock('@/http/tokenStore', () => ({ currentGroupId: async () => 'lafleur' }));

const { APPROVE, CREATE, EDIT, VIEW_FINANCE } = PermissionCode;
const { DATE_AVAILABILITY, DAY_AVAILABILITY, EVENT, GROUP, MEMBER, TEAM } = ResourceTypeCode;
const BAKERY = 'team-bakery';
const CAFE = 'team-old-port';
const KIOSK = 'team-station';

// The query client outlives a test. Without clearing it, cached answers of one employee could
// serve the next row, whose count of requests would then come out too low.
afterEach(() => queryClient.clear());

/** What a person may do at the bakery of the local service, which answers as it does to the app. */
async function signIn(person: string, changes?: Partial<Member>) {
  const world = new World();
  const company = found(companiesOf(world).find(({ group }) => group._id === 'lafleur'));
  // Ids join company and person: 'liam' becomes 'lafleur-liam'.
  const member = found(company.members.find(({ _id }) => _id === `lafleur-${person}`));
  Object.assign(member, changes);
  mockSend.mockReset().mockImplementation(sendDirectly(world, member.email ?? ''));

  // Built after the changes were applied to the record, so that the roles and currentMember both
  // reflect them.
  const session = {
    currentGroup: deserialize(Group, company.group),
    currentMember: deserialize(Member, member),
    permissions: permissionRolesOf(member) as PermissionRole[],
  };
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={queryClient}>
      <SessionContext value={session}>
        <UserPermissionSettingsProvider>{children}</UserPermissionSettingsProvider>
      </SessionContext>
    </QueryClientProvider>
  );
  // Both hooks share one render, so rights and settings are read from the same moment.
  const { result } = renderHook(() => ({ ...usePermissions(), ...useUserPermissionSettings() }), {
    wrapper,
  });
  // Zero also holds where nothing was asked for, as with the owner, and the wait then ends at
  // once.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  // The screens hear of the last answer a moment after the cache.
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  return result;
}

/**
 * Expected for time entries, where the manager side carries an empty list even though creating is
 * allowed: canCreate has to be read there, not the length of teamIds. Shifts and leave name the
 * manager's teams, or 'ALL'.
 */
const manager = { canCreate: true, teamIds: [] as string[] };
const nobody = { canCreate: false, teamIds: [] as string[] };

// The three requests go with the employee side: they are expected in the rows where the person may
// create leave as an employee, and none for the owner or a manager of all their teams. genevieve
// is both, so her teams are split, the bakery under manager and the station under employee. The
// entries of may stand in the order of the rights object in the test, since arrays are compared in
// order.
it.each([
  {
    who: 'The owner',
    person: 'olivia',
    shifts: { manager: { canCreate: true, teamIds: 'ALL' }, employee: nobody },
    entries: { manager, employee: nobody },
    leave: { manager: { canCreate: true, teamIds: 'ALL' }, employee: { canCreate: false } },
    may: [
      'edit café shifts',
      'see café wages',
      'approve availabilities',
      'edit café',
      'edit group',
    ],
    requests: 0,
  },
  {
    who: 'A manager of all their teams',
    person: 'marcus',
    shifts: { manager: { canCreate: true, teamIds: [CAFE, KIOSK] }, employee: nobody },
    entries: { manager, employee: nobody },
    leave: {
      manager: { canCreate: true, teamIds: [CAFE, KIOSK] },
      employee: { canCreate: false },
    },
    may: ['edit café shifts', 'approve availabilities'],
    requests: 0,
  },
  {
    who: 'A manager who is an employee in another team',
    person: 'genevieve',
    changes: { teamIds: [BAKERY, KIOSK] },
    shifts: {
      manager: { canCreate: true, teamIds: [BAKERY] },
      employee: { canCreate: true, teamIds: [KIOSK] },
    },
    entries: { manager, employee: { canCreate: true, teamIds: [KIOSK] } },
    leave: { manager: { canCreate: true, teamIds: [BAKERY] }, employee: { canCreate: true } },
    may: ['approve availabilities'],
    requests: 3,
  },
  {
    who: 'A supervisor',
    person: 'samira',
    shifts: { manager: nobody, employee: nobody },
    entries: { manager: nobody, employee: { canCreate: true, teamIds: [CAFE] } },
    leave: { manager: nobody, employee: { canCreate: true } },
    may: ['edit café shifts', 'see café wages', 'approve availabilities', 'edit café'],
    requests: 3,
  },
  {
    who: 'An employee',
    person: 'liam',
    shifts: { manager: nobody, employee: nobody },
    entries: { manager: nobody, employee: { canCreate: true, teamIds: [CAFE] } },
    leave: { manager: nobody, employee: { canCreate: true } },
    may: [],
    requests: 3,
  },
  {
    who: 'A new employee without a team',
    person: 'liam',
    changes: { teamIds: [] },
    shifts: { manager: nobody, employee: nobody },
    entries: { manager: nobody, employee: nobody },
    leave: { manager: nobody, employee: { canCreate: true } },
    may: [],
    requests: 3,
  },
])('$who is offered what the roles and settings grant', async (expected) => {
  const { person, changes, shifts, entries, leave, may, requests } = expected;
  const { current } = await signIn(person, changes);
  expect(current.shiftPermissionSettings).toEqual(shifts);
  expect(current.timeEntryPermissionSettings).toEqual(entries);
  expect(current.leaveRequestPermissionSettings).toEqual(leave);
  // Counts this sign-in alone, because signIn resets the mock before it renders.
  expect(mockSend).toHaveBeenCalledTimes(requests);

  const { getHasPermission } = current;
  // The café questions name a team, the one on availabilities does not. So genevieve, who manages
  // the bakery, may approve availabilities but fails on the questions about the café. Editing is
  // asked apart from creating: samira may edit café shifts though her shift settings let her
  // create none.
  const rights = {
    'edit café shifts': getHasPermission(EDIT, EVENT, [], [CAFE]),
    'see café wages': getHasPermission(VIEW_FINANCE, MEMBER, [], [CAFE]),
    'approve availabilities': getHasPermission(APPROVE, [DAY_AVAILABILITY, DATE_AVAILABILITY]),
    'edit café': getHasPermission(EDIT, TEAM, [], [CAFE]),
    'edit group': getHasPermission(EDIT, GROUP),
  };
  expect(Object.keys(rights).filter((name) => rights[name as keyof typeof rights])).toEqual(may);
});

// No provider stands around the hook, so it runs on the defaults of its contexts.
it('grants nobody anything while no role list has come', () => {
  const { result } = renderHook(usePermissions);
  expect(result.current.hasLoadedPermissions).toBe(false);
  expect(result.current.getIsCurrentUserOrHasPermission('someone', EDIT, MEMBER)).toBe(false);
});

// The lists behave like paths: where both have an id at the same place, the two have to agree, and
// what one of them leaves out does not count against it. ['G', 'T', 'U'] thus reaches ['G'] but
// not ['G', 'V']. The word 'new' passes where 'T' stands in the scope, and a scope of null reaches
// ['G'] as well.
it.each([
  [['G'], ['G'], true],
  [['G', 'T'], ['G'], true],
  [['H'], ['G'], false],
  [['G', 'T', 'U'], ['G', 'new'], true],
  [['G', 'T', 'U'], ['G', 'V'], false],
  [['G'], ['G', 'T'], true],
  [['G'], [], true],
  [['G'], undefined, true],
  [null, ['G'], true],
])('a role for %j reaches %j: %s', (scope, askedIds, isInScope) => {
  expect(userPermissionService.isInScope(scope, askedIds)).toBe(isInScope);
});

// An empty list and undefined differ: [] asks about no team at all, which a role bound to 'T' does
// not cover, while undefined leaves teams out of the question. '*' covers the empty list too.
it.each([
  ['*', [], true],
  ['T', [], false],
  ['T', undefined, true],
  ['T', ['T'], true],
  ['T', ['U'], false],
])('a role of team %s counts for the teams %j: %s', (teamId, teamIds, counts) => {
  // Grants CREATE on EVENT alone, while the call below asks for EVENT and TEAM together. The rows
  // that expect true therefore also show that a right on one of the resource types is enough.
  const role: PermissionRole = {
    name: 'MANAGER',
    scope: ['G'],
    permissions: { resources: { EVENT: { access: [CREATE] } } },
    metadata: { teamId },
  };
  expect(
    userPermissionService.checkHasPermissions([role], CREATE, [EVENT, TEAM], ['G'], teamIds),
  ).toBe(counts);
});
