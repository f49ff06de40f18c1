import { endpoint, type } from '@/http/endpoint';
import { SimplifiedMember } from '@/model/organisation/Member';

/** Somebody's words for a day of the calendar. */
export class Note {
  static nested = { createdByMember: SimplifiedMember };

  _id!: string;
  note!: string;
  createdByMember?: SimplifiedMember;
  dateTime!: number;
}

/** Somebody's file for a day of the calendar. */
export class DayAttachment {
  static nested = { addedByMember: SimplifiedMember };

  _id!: string;
  fileName!: string;
  fullPath!: string;
  addedByMember?: SimplifiedMember;
  dateTime!: number;
}

export type Day = { year: number; month: number; day: number };

export const dayNoteEndpoints = {
  getNotes: endpoint('GET v1/groups/{groupId}/notes', {
    query: type<Day & { timeZone: string }>(),
    answer: [Note],
  }),
  getAttachments: endpoint('GET v1/groups/{groupId}/day-attachments', {
    query: type<Day>(),
    answer: [DayAttachment],
  }),
};
