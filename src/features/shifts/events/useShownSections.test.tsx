import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { deserialize } from '@/http/deserialize';
import { queryClient } from '@/http/queryClient';
import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { settingsService } from '@/session/company/settingsService';
import { useShownSections } from './useShownSections';

const privacyQuery = jest.spyOn(settingsService.getPrivacySettingsForDTSL, 'query');
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

const swap = { type: EventRequestType.Swap };

// Else the hook may hear of the answer later than the test.
notifyManager.setScheduler(queueMicrotask);

afterEach(() => queryClient.clear());

it.each([
  [{ hideInvitations: { value: false } }, { request: {} }, true],
  [{ hideInvitations: { value: true } }, { request: {} }, false],
  [{}, { request: {} }, false],
  // Their offers stand elsewhere.
  [{ hideInvitations: { value: false } }, { request: swap }, false],
  [{ hideInvitations: { value: false } }, { initialRequestInfo: swap }, false],
  [{ hideInvitations: { value: false } }, { request: {}, initialRequestInfo: swap }, true],
])(
  'with privacy %j an employee sees who was invited to %j: %s',
  async (settings, shift, isShown) => {
    privacyQuery.mockReturnValue({ queryKey: ['privacy'], queryFn: async () => settings });
    const place = { teamId: 't', locationId: 'l', skillId: 's' };
    const event = deserialize(ScheduleEvent, { ...shift, ...place });
    const { result } = renderHook(() => useShownSections(event), { wrapper });
    expect(result.current.showInvitations).toBe(false);
    await waitFor(() => expect(queryClient.isFetching()).toBe(0));
    expect(result.current.showInvitations).toBe(isShown);
  },
);
