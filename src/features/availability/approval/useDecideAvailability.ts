import { announceApproval } from '@/features/approvals/announceApproval';
import { isAsShown } from '@/features/approvals/isAsShown';
import { isGone } from '@/http/isGone';
import { useAvailabilitiesApi } from '@/model/scheduling/availability/AvailabilitiesApi';
import { isDateAvailability } from '@/model/scheduling/availability/AvailabilityType';
import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import { useWrite } from '@/http/useWrite';
import { availabilityListKeys, keysOfAvailability } from '../availabilityKeys';
import type { AnyAvailability } from '../useAvailability';
import {
  useDateAvailabilityActions,
  useWeekDayAvailabilityActions,
} from '../useAvailabilityActions';

export type Decision = 'approve' | 'refuse' | 'delete';

const outcomes = { approve: ApprovalStatus.APPROVED, refuse: ApprovalStatus.REFUSED };

interface Options {
  availability: AnyAvailability;
  /** Somebody has changed it meanwhile: nothing was sent. */
  onOutdated: () => void;
  onDone: () => void;
}

/** Approves, refuses or deletes what the person was shown, unless it says something else by now. */
export function useDecideAvailability({ availability, onOutdated, onDone }: Options) {
  const { _id: id } = availability;
  const api = useAvailabilitiesApi();
  const dates = useDateAvailabilityActions(id);
  const weekDays = useWeekDayAvailabilityActions(id);
  const actions = isDateAvailability(availability)
    ? {
        load: () => api.getDateAvailability(id),
        approve: dates.approveDateAvailability,
        refuse: dates.declineDateAvailability,
        delete: dates.deleteDateAvailability,
      }
    : {
        load: () => api.getWeekDayAvailability(id),
        approve: weekDays.approveWeekDayAvailability,
        refuse: weekDays.declineWeekDayAvailability,
        delete: weekDays.deleteWeekDayAvailability,
      };

  return useWrite<[Decision, string, AnyAvailability], { isOutdated: boolean }>({
    async write(decision, reason, shown) {
      if (!isAsShown(await actions.load(), shown)) return { isOutdated: true };
      await actions[decision]({ reason });
      return { isOutdated: false };
    },
    async findAnswer(decision) {
      if (decision === 'delete') return (await isGone(actions.load())) && { isOutdated: false };
      const { approval } = await actions.load();
      return approval?.status === outcomes[decision] ? { isOutdated: false } : undefined;
    },
    invalidates: (decision) =>
      // What is deleted cannot be asked for again.
      decision === 'delete' ? availabilityListKeys : keysOfAvailability,
    onDone({ isOutdated }, decision) {
      if (isOutdated) return onOutdated();
      if (decision !== 'delete') announceApproval(outcomes[decision]);
      onDone();
    },
  });
}
