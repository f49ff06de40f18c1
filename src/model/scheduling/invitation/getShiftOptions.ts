import { currentLanguage, timeZone } from '@/http/locale';
import type { ScheduleEvent } from '../event/ScheduleEvent';
import type { ShiftOptions } from './endpoints';

/** What decides on who fits a stored shift. */
export const getShiftOptions = (event: ScheduleEvent): ShiftOptions => ({
  startsAt: event.startsAt,
  endsAt: event.endsAt,
  skillId: event.skillId,
  teamId: event.teamId,
  locationId: event.locationId,
  rrule: event.rrule,
  locale: currentLanguage,
  invitationRuleId: event.settings?.invitationRuleId,
  timeZone: event.timeZone ?? timeZone(),
  qualifications: event.qualifications,
});
