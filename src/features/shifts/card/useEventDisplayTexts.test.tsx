import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { deserialize } from '@/http/deserialize';
import { queryClient } from '@/http/queryClient';
import { startI18n } from '@/i18n/i18n';
import { GetEventResponse } from '@/model/scheduling/event/GetEventResponse';
import { mapWholeEvents } from '@/model/scheduling/event/eventsService';
import { settingsService } from '@/session/company/settingsService';
import { useEventDisplayTexts } from './useEventDisplayTexts';

const getPrivacySettings = jest.spyOn(settingsService, 'getPrivacySettingsForDTSL');
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

function textsOf(given: object) {
  const events = [{ _id: 'e', startsAt: 0, endsAt: 1, ...given }];
  const members = [{ _id: 'ana', fName: 'Ana', lName: 'Roy' }];
  const [event] = mapWholeEvents(deserialize(GetEventResponse, { events, members }));
  const { result } = renderHook(() => useEventDisplayTexts(event), { wrapper });
  return { event: event!, result };
}

// Else the hook may hear of the answer later than the test.
notifyManager.setScheduler(queueMicrotask);

beforeAll(() => startI18n('en'));
afterEach(() => queryClient.clear());

it.each([
  [{ hideInvitations: { value: false } }, true],
  [{ hideInvitations: { value: true } }, false],
  [{}, false],
])('with the privacy settings %j an employee sees invitations: %s', async (settings, isShown) => {
  getPrivacySettings.mockResolvedValue(settings);
  const { result } = textsOf({ request: {}, teamId: 't', locationId: 'l', skillId: 's' });
  expect(result.current.showInvitations).toBe(false);
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(result.current.showInvitations).toBe(isShown);
});

it('tells who did what, as far as people are known', () => {
  const at = Date.UTC(2025, 5, 10, 12);
  const byAna = { updatedAt: at, updatedByMemberId: 'ana' };
  const validated = { status: 'validated', validatedAt: at, validatedByMemberId: 'ana' };
  const locked = { locked: true, lockedAt: at, lockedByMemberId: 'ana' };
  const linesOf = (given: object) => {
    const { event, result } = textsOf(given);
    return result.current.getLogInformation(event).map((line) => line.split(' on ')[0]);
  };
  expect(
    linesOf({
      ...byAna,
      createdAt: at,
      createdByMemberId: 'gone',
      approvalState: { status: 'refused' },
      approvalUpdatedAt: at,
      approvalUpdatedByMemberId: 'ana',
      clocking: { ...validated, ...locked },
    }),
  ).toEqual([
    'Updated by Ana Roy',
    'Shift refused by Ana Roy',
    'Time clock validated by Ana Roy',
    'Time clock locked by Ana Roy',
  ]);
  expect(linesOf({ clocking: { status: 'validated', locked: true } })).toEqual([
    'Time clock validated by the smart clocking',
  ]);
});
