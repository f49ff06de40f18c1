import { useCloseAfterAlert } from '@/features/shifts/events/useCloseAfterAlert';
import { useEvent } from '@/features/shifts/events/useEvent';
import { useLeaveDecided } from '@/features/shifts/events/useLeaveDecided';
import { useRead } from '@/http/useRead';
import type { ScreenProps } from '@/routes/main';
import {
  type ReplacementModalRoute,
  type ReplacementParams,
  ReplacementRequestAction,
} from '@/routes/staffing';
import { settingsService } from '@/session/company/settingsService';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { useCloseScreen } from '@/ui/useCloseScreen';
import { ReplacementForm } from './ReplacementForm';

/** Asks for somebody else to work a shift, or approves that an employee has asked. */
export function ReplacementScreen({
  route: { params },
}: ScreenProps<ReplacementParams, ReplacementModalRoute.CreateReplacement>) {
  const close = useCloseScreen();
  const isNew = params.action === ReplacementRequestAction.Create;
  const { event, answeredAt, error, refreshEvent } = useEvent({
    eventId: params.eventId,
    // A colleague may have decided a moment ago.
    ...(!isNew && { staleTime: 0 }),
    onError: useCloseAfterAlert(),
  });
  const { teamId, skillId, locationId, request } = event ?? {};
  const isUndecided = request?.isReplacement && !request.isApproved && !request.isRefused;
  useLeaveDecided({ eventId: params.eventId, answeredAt, isDecided: !isNew && !isUndecided });
  const { data: permissions, ...read } = useRead({
    ...settingsService.getPermissionsSettings.query({ teamId, skillId, locationId }),
    enabled: !!event,
  });
  // What a list knows of the shift would be sent back as all that there is.
  if (!event || !answeredAt) return <NotLoaded error={error} refresh={refreshEvent} />;
  if (!permissions) return <NotLoaded {...read} />;
  return <ReplacementForm event={event} permissions={permissions} isNew={isNew} onDone={close} />;
}
