import { endpoint, type } from '@/http/endpoint';

/** Somebody's words for a day of the calendar. */
export type Note = {
  _id: string;
  note: string;
  createdByMember?: { fullName: string };
  dateTime: number;
};

/** Somebody's file for a day of the calendar. */
export type DayAttachment = {
  _id: string;
  fileName: string;
  fullPath: string;
  addedByMember?: { fullName: string };
  dateTime: number;
};

type Day = { year: number; month: number; day: number };

export const dayNoteEndpoints = {
  getNotes: endpoint('GET v1/groups/{groupId}/notes', {
    query: type<Day & { timeZone: string }>(),
    answer: [type<Note>()],
  }),
  getAttachments: endpoint('GET v1/groups/{groupId}/day-attachments', {
    query: type<Day>(),
    answer: [type<DayAttachment>()],
  }),
};
