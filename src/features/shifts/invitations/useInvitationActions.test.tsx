import { NavigationContext } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { deserialize } from '@/http/deserialize';
import { startI18n } from '@/i18n/i18n';
import { SessionContext } from '@/model/account/SessionContext';
import { Member } from '@/model/organisation/Member';
import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import { mapWholeEvents } from '@/model/scheduling/event/eventsService';
import { GetEventResponse } from '@/model/scheduling/event/GetEventResponse';
import { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { findInvitations } from './findInvitations';
import { useInvitationActions } from './useInvitationActions';

const { OpenShift, Replacement, Swap } = EventRequestType;
const answers = [{ _id: 'a', memberId: 'ana' }];
const open = { request: { type: OpenShift, answers } };
const manager = { managedTeamIds: ['t'] };

beforeAll(() => startI18n('en'));

it.each<[isLed: boolean, string, viewer: object, shift: object]>([
  [true, 'a manager', manager, open],
  [false, 'a supervisor', { supervisedTeamIds: ['t'] }, open],
  [false, 'a manager, of a draft', manager, { ...open, isDraft: true }],
  [false, 'a manager, of a shift that is taken', manager, { initialRequestInfo: open.request }],
  [
    false,
    'a manager, of the swap before the present request',
    manager,
    { request: { type: Replacement }, initialRequestInfo: { type: Swap, answers } },
  ],
])('it is %j that an invitation can be changed by %s', (isLed, _, viewer, shift) => {
  const session = { currentMember: deserialize(Member, { _id: 'me', ...viewer }) };
  const wrapper = ({ children }: PropsWithChildren) => (
    <NavigationContext value={{} as never}>
      <SessionContext value={session as never}>{children}</SessionContext>
    </NavigationContext>
  );
  const events = [{ _id: 'e', ...shift }];
  const [event = new ScheduleEventWithRelations()] = mapWholeEvents(
    deserialize(GetEventResponse, { events, members: [{ _id: 'ana' }] }),
  );
  const { current } = renderHook(() => useInvitationActions(event, jest.fn()), { wrapper }).result;
  const options = findInvitations(event).map((one) => current.optionsFor(one).length);
  expect(options).toEqual([isLed ? 5 : 1]);
});
