import type { DateTime } from 'luxon';
import { timeZone } from '@/http/locale';
import { send } from '@/http/service';
import { dayNoteEndpoints } from './endpoints';

export const dayNotesService = {
  getDayNotes: (year: number, month: number, day: number) =>
    send(dayNoteEndpoints.getNotes, { query: { timeZone: timeZone(), year, month, day } }),
};

export const dayAttachmentsService = {
  get: async ({ year, month, day }: DateTime) =>
    // A day without any may have an empty answer.
    (await send(dayNoteEndpoints.getAttachments, { query: { year, month, day } })) || [],
};
