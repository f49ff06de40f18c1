/*
 * Checks that modules and feature flags stay off while the first requests fail, and turn on once a
 * later attempt is answered. The real providers run against the local service; only the sending is
 * replaced, by one mock that stands behind both the imported client and the one from the context.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { ApiContext, HttpClientContext } from '@/http/ApiContext';
import type { HttpClient } from '@/http/HttpClient';
import { queryClient } from '@/http/queryClient';
import { SessionContext } from '@/model/account/SessionContext';
import { Group, GroupFeatureFlag } from '@/model/organisation/Group';
import { World } from '../../../service/frame/World';
import { sendDirectly } from '../../../service/sendDirectly';
import {
  GroupFeatureFlagsContextProvider,
  useGroupFeatureFlag,
} from './GroupFeatureFlagsContextProvider';
import { GroupModulesProvider, useGroupModulesContext } from './GroupModulesProvider';

/**
 * Jest moves jest.mock above the imports and lets its factory use only outside variables whose
 * names begin with mock. The arrow function reads mockSend at the time of a call, since it may
 * have no value yet when the factory runs.
 */
const mockSend = jest.fn();
jest.mock('@/http/httpClients', () => ({
  httpClient: { send: (...call: unknown[]) => mockSend(...call) },
}));

// waitFor moves these clocks forward itself, so the waits before another attempt take no real
// time.
jest.useFakeTimers();

const loading = {
  isLoadingGroupModules: true,
  showExpenses: false,
  showQualifications: false,
  showRecruitmentModule: false,
  showTasksModule: false,
  showTimesheets: false,
};
const { PRESCREENING_QUESTIONS, REPORTS } = GroupFeatureFlag;

afterEach(() => queryClient.clear());

const useModulesAndFlags = () => ({
  modules: useGroupModulesContext(),
  flags: [useGroupFeatureFlag(PRESCREENING_QUESTIONS), useGroupFeatureFlag(REPORTS)],
});

function openBakery() {
  const currentGroup = Object.assign(new Group(), { _id: 'lafleur' });
  const wrapper = ({ children }: PropsWithChildren) => (
    <ApiContext value={{ apiUrl: 'http://service', basicToken: '' }}>
      <HttpClientContext value={{ httpClient: { send: mockSend } as unknown as HttpClient }}>
        <QueryClientProvider client={queryClient}>
          <SessionContext value={{ currentGroup }}>
            <GroupFeatureFlagsContextProvider>
              <GroupModulesProvider>{children}</GroupModulesProvider>
            </GroupFeatureFlagsContextProvider>
          </SessionContext>
        </QueryClientProvider>
      </HttpClientContext>
    </ApiContext>
  );
  return renderHook(useModulesAndFlags, { wrapper }).result;
}

it('offers what the company uses once the service has said so, also after a failure', async () => {
  // The two rejections are used up first; later calls fall through to the local service.
  mockSend
    .mockImplementation(sendDirectly(new World(), 'liam@lafleur.example'))
    .mockRejectedValueOnce(new Error('No network'))
    .mockRejectedValueOnce(new Error('No network'));
  const result = openBakery();
  await waitFor(() => expect(mockSend).toHaveBeenCalledTimes(2));
  expect(result.current).toEqual({ modules: loading, flags: [false, false] });

  const modules = {
    isLoadingGroupModules: false,
    showExpenses: true,
    showQualifications: true,
    showRecruitmentModule: false,
    showTasksModule: true,
    showTimesheets: true,
  };
  // REPORTS stays false after the answer too, which tells a flag that is off from one still
  // loading. The timeout is longer than the usual second because the answers come only after
  // another attempt.
  await waitFor(() => expect(result.current).toEqual({ modules, flags: [true, false] }), {
    timeout: 3000,
  });
});
