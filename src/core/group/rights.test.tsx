/*
 * Shows what a person may do by running the permission hooks against the local service's own data
 * and routes, without a network. openBakeryAs builds a fresh world, signs the person in, routes
 * mocked sends to the matching area and renders both hooks under the providers they need. The
 * cases then print the creation settings, the number of sends and a row of permission answers.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import type { Endpoint } from '@/core/http/endpoint';
import { queryClient } from '@/core/http/queryClient';
import { SessionContext } from '@/core/session/SessionContext';
import { deserialize } from '@/core/http/deserialize';
import { Group } from '@/model/organisation/Group';
import { Member } from '@/model/organisation/Member';
import { areas } from '../../../service/areas';
import { companiesOf } from '../../../service/data/companies';
import { permissionRolesOf } from '../../../service/data/permissionRoles';
import { sessionsOf } from '../../../service/data/sessions';
import { World } from '../../../service/frame/World';
import { PermissionCode, type PermissionRole, ResourceTypeCode } from './PermissionRole';
import { usePermissions } from './usePermissions';
import { userPermissionService } from './userPermissionService';
import {
  UserPermissionSettingsProvider,
  useUserPermissionSettings,
} from './UserPermissionSettingsProvider';

/**
 * Jest moves jest.mock calls to the top of the module and lets their factories refer to outside
 * variables only when the name starts with "mock".
 */
const mockSend = jest.fn();
jest.mock('@/core/http/httpClients', () => ({ httpClient: { send: mockSend } }));
// This id has to match the company that openBakeryAs looks up, or the requests and the session
// would speak of different companies.
jest.mock('@/core/http/tokenStore', () => ({ currentGroupId: async () => 'lafleur' }));

const { APPROVE, CREATE, EDIT, EDIT_FINANCE, VIEW_HR } = PermissionCode;
const { DATE_AVAILABILITY, EVENT, MEMBER, TEAM } = ResourceTypeCode;
const CAFE = 'team-old-port';
const BAKERY = 'team-bakery';
const KIOSK = 'team-station';

/** The rights of a person at the bakery, asked of the local service itself. */
async function openBakeryAs(person: string) {
  const world = new World();
  const company = companiesOf(world).find(({ group }) => group._id === 'lafleur');
  const member = company?.members.find(({ _id }) => _id === `lafleur-${person}`);
  if (!company || !member) throw new Error(`Nobody is called ${person}`);
  const { accessToken } = sessionsOf(world).open(member.accountId ?? '');
  const headers = { authorization: `Bearer ${accessToken}` };
  // The mock replaces send itself, so the path is still the unfilled template and can be compared
  // with a route's path directly. The call is spread last, so its own params, query or body win
  // over the defaults. The reset also drops earlier calls, which keeps the printed count to one
  // person.
  mockSend.mockReset().mockImplementation(({ method, path }: Endpoint, call) =>
    areas
      .find((route) => route.method === method && route.path === path)
      ?.answer({ world, origin: '', headers, query: {}, body: undefined, ...call }),
  );
  // The cache outlives a render, so without this a person could be given the answers fetched for
  // the one before.
  queryClient.clear();

  // Group and member go through deserialize because the raw records lack the getters and methods
  // of their classes.
  const session = {
    currentGroup: deserialize(Group, company.group),
    currentMember: deserialize(Member, member),
    permissions: permissionRolesOf(member) as PermissionRole[],
  };
  // The settings provider stands innermost, where it can reach both the query cache and the
  // session.
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={queryClient}>
      <SessionContext value={session}>
        <UserPermissionSettingsProvider>{children}</UserPermissionSettingsProvider>
      </SessionContext>
    </QueryClientProvider>
  );
  const { result } = renderHook(
    () => ({ permissions: usePermissions(), creation: useUserPermissionSettings() }),
    { wrapper },
  );
  // An empty async act lets promises that are already under way settle and their state updates
  // render, so result.current is read afterwards.
  await act(async () => {});
  return result.current;
}

it.each([
  ['olivia', { a: 1 }],
  ['genevieve', {}],
  ['marcus', {}],
  ['samira', {}],
  ['liam', {}],
])('%s', async (person, expected) => {
  const { permissions, creation } = await openBakeryAs(person);
  const may = permissions.getHasPermission;
  console.log(person, JSON.stringify(creation, null, 1), mockSend.mock.calls.length);
  // EDIT on EVENT is asked for two teams, so a right held at the bakery alone would print false
  // and then true in second and third place.
  console.log([may(CREATE, EVENT), may(EDIT, EVENT, [], [CAFE]), may(EDIT, EVENT, [], [BAKERY]), may(VIEW_HR, MEMBER, [], [CAFE]), may(EDIT_FINANCE, MEMBER, [], [CAFE]), may(APPROVE, DATE_AVAILABILITY), may(EDIT, TEAM, [], [CAFE])]);
});
