import { reading } from '@/http/reading';
import { send } from '@/http/service';
import { type Day, dayNoteEndpoints } from './endpoints';

/** What people have left for everybody on a day. */
export const dayNotesService = {
  getNotes: reading(dayNoteEndpoints.getNotes, (day: Day, timeZone: string) =>
    send(dayNoteEndpoints.getNotes, { query: { timeZone, ...day } }),
  ),
  getAttachments: reading(
    dayNoteEndpoints.getAttachments,
    async (day: Day) =>
      // A day without any may have an empty answer.
      (await send(dayNoteEndpoints.getAttachments, { query: day })) || [],
  ),
};
