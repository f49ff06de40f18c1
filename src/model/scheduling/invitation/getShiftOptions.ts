import { currentLanguage, timeZone } from '@/http/locale';
import type { ScheduleEvent } from '../event/ScheduleEvent';
import type { ShiftOptions } from './endpoints';

/** What decides on who fits a stored shift. The service calls null what it does not take as such. */
export const getShiftOptions = (event: ScheduleEvent): ShiftOptions => ({
  startsAt: event.startsAt,
  endsAt: event.endsAt,
  skillId: event.skillId,
  teamId: event.teamId,
  locationId: event.locationId ?? undefined,
  rrule: event.rrule ?? undefined,
  locale: currentLanguage,
  invitationRuleId: event.settings?.invitationRuleId ?? undefined,
  timeZone: event.timeZone ?? timeZone(),
  qualifications: event.qualifications ?? undefined,
});
