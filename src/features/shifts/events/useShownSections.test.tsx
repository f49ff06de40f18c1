import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { deserialize } from '@/http/deserialize';
import { queryClient } from '@/http/queryClient';
import { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { settingsService } from '@/session/company/settingsService';
import { useShownSections } from './useShownSections';

const getPrivacySettings = jest.spyOn(settingsService, 'getPrivacySettingsForDTSL');
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

// Else the hook may hear of the answer later than the test.
notifyManager.setScheduler(queueMicrotask);

afterEach(() => queryClient.clear());

it.each([
  [{ hideInvitations: { value: false } }, true],
  [{ hideInvitations: { value: true } }, false],
  [{}, false],
])('with the privacy settings %j an employee sees invitations: %s', async (settings, isShown) => {
  getPrivacySettings.mockResolvedValue(settings);
  const place = { teamId: 't', locationId: 'l', skillId: 's' };
  const event = deserialize(ScheduleEvent, { request: {}, ...place });
  const { result } = renderHook(() => useShownSections(event), { wrapper });
  expect(result.current.showInvitations).toBe(false);
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(result.current.showInvitations).toBe(isShown);
});
