import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { Member } from '../Member';

/** The shifts at whose clocking somebody left a note, and who did. */
export class MemberClockingNotesResponse {
  static nested = { events: ScheduleEventWithRelations, members: Member };

  events: ScheduleEvent[] = [];
  members: Member[] = [];
}
