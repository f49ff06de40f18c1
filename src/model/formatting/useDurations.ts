import { Duration } from 'luxon';
import { useClientConfig } from '@/model/account/SessionContext';

const toDurations = (minutes: readonly number[] | null | undefined) =>
  (minutes ?? []).map((length) => Duration.fromObject({ minutes: length }));

/** The lengths of a break that the service offers. */
export function useBreakDurations(): { breakDurations: Duration[] } {
  const config = useClientConfig();
  return { breakDurations: toDurations(config?.breakPeriodsInM) };
}

/** How long invitations may go to preferred people first; -1 stands for "no such time". */
export function usePriorityDurations(): { priorityDurations: Duration[] } {
  const config = useClientConfig();
  const minutes = config?.prefInvitationDurationsInM?.filter((length) => length !== -1);
  return { priorityDurations: toDurations(minutes) };
}
