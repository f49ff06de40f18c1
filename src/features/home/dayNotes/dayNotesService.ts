import type { DateTime } from 'luxon';
import { send } from '@/http/service';
import { dayNoteEndpoints } from './endpoints';

export const dayNotesService = {
  getDayNotes: ({ year, month, day, zoneName }: DateTime) =>
    send(dayNoteEndpoints.getNotes, { query: { timeZone: zoneName ?? 'utc', year, month, day } }),
};

export const dayAttachmentsService = {
  get: async ({ year, month, day }: DateTime) =>
    // A day without any may have an empty answer.
    (await send(dayNoteEndpoints.getAttachments, { query: { year, month, day } })) || [],
};
