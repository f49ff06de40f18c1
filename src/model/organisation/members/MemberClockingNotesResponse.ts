import { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { Member } from '../Member';

/** The shifts at whose clocking somebody left a note, and who did. */
export class MemberClockingNotesResponse {
  static nested = { events: ScheduleEvent, members: Member };

  events!: ScheduleEvent[];
  members!: Member[];
}
