import { NavigationContext } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react-native';
import type { ContextType, PropsWithChildren } from 'react';
import { ApiContext, HttpClientProvider } from '@/http/ApiContext';
import { Client } from '@/http/Client';
import { deserialize } from '@/http/deserialize';
import type { Endpoint } from '@/http/endpoint';
import { HttpError } from '@/http/HttpError';
import { queryClient } from '@/http/queryClient';
import type { PermissionRole } from '@/model/account/PermissionRole';
import { SessionContext } from '@/model/account/SessionContext';
import { Group } from '@/model/organisation/Group';
import { Member } from '@/model/organisation/Member';
import { storage } from '@/startup/storage';
import { companiesOf } from './data/companies';
import { permissionRolesOf } from './data/permissionRoles';
import { found } from './frame/Refusal';
import type { World } from './frame/World';
import { sendDirectly } from './sendDirectly';

/** What gets through: nothing, only questions, or all but the answers to what is to be changed. */
export type Line = 'up' | 'down' | 'unsent' | 'unheard';

/** The bakery, for what is kept about it. */
export const bakeryIn = (world: World) => ({
  world,
  company: found(companiesOf(world).find(({ group }) => group._id === 'lafleur')),
});

/** The one screen, which is in front. */
const navigation = {
  addListener: () => () => {},
  isFocused: () => true,
  getParent: () => undefined,
} as Partial<ContextType<typeof NavigationContext>> as ContextType<typeof NavigationContext>;

/** For tests: a hook as a screen of somebody at the bakery uses it, and the line between it and the service. */
export function openHook<Result>(use: () => Result, world: World, person = 'liam') {
  const { company } = bakeryIn(world);
  const member = found(company.members.find(({ _id }) => _id === `lafleur-${person}`));
  const ask = sendDirectly(world, member.email ?? '');
  const line = { is: 'up' as Line };
  jest.spyOn(Client.prototype, 'send').mockImplementation(async (endpoint, call) => {
    const { body } = call as { body?: { dryRun?: boolean } };
    const isQuestion =
      endpoint.method === 'GET' ||
      /\/(get|applicable|affinities)$/.test(endpoint.path) ||
      !!body?.dryRun;
    if (line.is === 'down' || (line.is === 'unsent' && !isQuestion)) throw new HttpError('');
    const answer = await ask(endpoint as Endpoint, call as object);
    if (line.is === 'unheard' && !isQuestion) throw new HttpError('');
    return answer as never;
  });
  const stored: Record<string, string> = { groupId: company.group._id, memberId: member._id };
  jest.spyOn(storage, 'getString').mockImplementation((key) => stored[key]);
  const session = {
    currentGroup: deserialize(Group, company.group),
    currentMember: deserialize(Member, member),
    permissions: permissionRolesOf(member) as PermissionRole[],
  };
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={queryClient}>
      <ApiContext value={{ apiUrl: 'https://api', basicToken: '' }}>
        <HttpClientProvider>
          <SessionContext value={session}>
            <NavigationContext value={navigation}>{children}</NavigationContext>
          </SessionContext>
        </HttpClientProvider>
      </ApiContext>
    </QueryClientProvider>
  );
  return { ...renderHook(use, { wrapper }), line };
}
