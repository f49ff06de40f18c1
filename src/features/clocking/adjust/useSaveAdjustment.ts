import { DateTime } from 'luxon';
import { keysOfEvent } from '@/features/shifts/events/eventKeys';
import { loadShift } from '@/features/shifts/events/eventQuery';
import { writeUpdate } from '@/features/shifts/events/writeUpdate';
import { ChangedByOthersError } from '@/http/ChangedByOthersError';
import { queryClient } from '@/http/queryClient';
import { PermissionCode, ResourceTypeCode } from '@/model/account/PermissionRole';
import { useLocalization } from '@/model/formatting/useLocalization';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { usePermissions } from '@/session/company/usePermissions';
import { useChange } from '@/ui/form/useChange';
import { clockingService } from '../clockingService';
import { readCorrection, toCorrection } from './adjustedHours';
import type { useAdjustment } from './useAdjustment';
import { adjustmentQuery } from './workOut';

export const isOver = ({ clocking, endsAt }: ScheduleEvent, now: DateTime) =>
  !!clocking?.out?.at || endsAt <= now.toMillis();

/** Saves the corrected hours of a shift, and what they pay. */
export function useSaveAdjustment(
  { _id: eventId }: ScheduleEvent,
  { adjustment, seen, typed, giveWay }: ReturnType<typeof useAdjustment>,
  onDone: () => void,
) {
  const { formatDateAndTime } = useLocalization();
  const canEditPremiums = usePermissions().getHasPermission(
    PermissionCode.EDIT_FINANCE,
    ResourceTypeCode.EVENT,
  );
  const { run, isRunning } = useChange({
    seen,
    load: () => loadShift(eventId),
    read: readCorrection,
    together: Object.keys(seen),
    async send(_, current) {
      const { hours, clocking } = await queryClient.fetchQuery({
        ...adjustmentQuery(current, adjustment, canEditPremiums),
        retry: false,
      });
      const { startsAt, ...others } = toCorrection(hours);
      // Those without an id are told apart by what they say: none of them is left out.
      const premiums = clocking.premiums?.filter(({ _id, canBeUpdated }) => canBeUpdated || !_id);
      return clockingService.normalize(eventId, {
        dryRun: false,
        startsAt,
        ...(isOver(current, DateTime.now()) && {
          ...others,
          premiums: canEditPremiums ? premiums : undefined,
        }),
      });
    },
    describe({ clockingWithRelations: { updatedByMember, updatedAtDateTime } = {} }) {
      return writeUpdate({ by: updatedByMember, at: updatedAtDateTime }, formatDateAndTime);
    },
    invalidates: keysOfEvent(eventId),
    onDone,
  });
  return {
    isRunning,
    async save() {
      const failure = await run(typed);
      if (failure instanceof ChangedByOthersError) giveWay(failure.theirs);
    },
  };
}
