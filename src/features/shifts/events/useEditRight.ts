import { PermissionCode } from '@/model/account/PermissionRole';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { useShiftRight } from '@/session/company/useShiftRight';

/** Whether the signed-in member may edit a shift; `strict` as in `useShiftRight`. */
export function useEditRight() {
  const hasRight = useShiftRight();
  return ({ teamId }: Pick<ScheduleEvent, 'teamId'>, strict = false): boolean =>
    hasRight(PermissionCode.EDIT, teamId, strict);
}
