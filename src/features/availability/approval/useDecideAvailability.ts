import { announceApproval } from '@/features/approvals/announceApproval';
import { useDecision } from '@/features/approvals/useDecision';
import { useAvailabilitiesApi } from '@/model/scheduling/availability/AvailabilitiesApi';
import {
  isDateAvailability,
  isDayAvailability,
} from '@/model/scheduling/availability/AvailabilityType';
import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import { isSameText } from '@/ui/form/isSameText';
import { availabilityListKeys, keysOfAvailability } from '../availabilityKeys';
import { availabilityLimits } from '../availabilityLimits';
import type { AnyAvailability } from '../useAvailability';
import { useWriteDecision } from '../useWriteDecision';
import { readWeeks } from '../edit/editWeeks';
import {
  useDateAvailabilityActions,
  useWeekDayAvailabilityActions,
} from '../useAvailabilityActions';

export type Decision = 'approve' | 'refuse' | 'delete';

const outcomes = { approve: ApprovalStatus.APPROVED, refuse: ApprovalStatus.REFUSED };

/** What people decide on: all that was entered, and whether somebody has decided already. */
const readAvailability = (availability: AnyAvailability): unknown[] => [
  availability.approval?.status,
  availability.fromDate,
  availability.toDate,
  availability.note,
  ...(isDayAvailability(availability)
    ? [
        readWeeks(availability.weeks),
        availability.allowReplacementsOutsideAvailabilities,
        availability.preferredTeamIds,
        availability.preferredSkillIds,
        availability.preferredLocationIds,
        ...availabilityLimits.map(({ name }) => availability[name]),
      ]
    : [availability.available]),
];

/** Approves, refuses or deletes what somebody has entered. */
export function useDecideAvailability(
  availability: AnyAvailability,
  mayDecide: (decision: Decision) => boolean,
  onDone: () => void,
) {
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
  return useDecision<AnyAvailability, Decision>({
    request: availability,
    mayDecide,
    load: actions.load,
    read: readAvailability,
    describe: useWriteDecision(),
    isDone: (now, decision, reason) =>
      decision === 'delete'
        ? !now
        : now?.approval?.status === outcomes[decision] &&
          (decision === 'approve' || isSameText(now.approval.reason ?? '', reason)),
    send: (decision, reason) => actions[decision]({ reason }),
    // What is deleted cannot be asked for again.
    invalidates: (decision) => (decision === 'delete' ? availabilityListKeys : keysOfAvailability),
    invalidatesOnFailure: keysOfAvailability,
    onDone(decision) {
      if (decision !== 'delete') announceApproval(outcomes[decision]);
      onDone();
    },
  });
}
