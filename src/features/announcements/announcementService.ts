/*
 * Joins the announcement endpoints to the functions that the screens call. What is built with
 * reading also carries a key, from which announcementKeys makes the lists that a new announcement
 * invalidates. Creating goes another way: its fields travel as one JSON part of a form, with the
 * files beside it.
 */
import { answeredWith } from '@/http/answeredWith';
import { reading } from '@/http/reading';
import { operation, send } from '@/http/service';
import {
  type AnnouncementBody,
  announcementEndpoints,
} from '@/model/scheduling/chat/announcementEndpoints';
import type { CreateChatPoll } from '@/model/scheduling/chat/ChatMessage';
import type { ChatRecipients } from '@/model/scheduling/chat/endpoints';
import { appendFile } from '@/platform/appendFile';
import type { PickedFile } from '@/platform/filePicker';
import { nameApart } from './nameApart';

const query = { includeRelationships: true };

export const announcementService = {
  get: reading(announcementEndpoints.get, (announcementId: string) =>
    send(announcementEndpoints.get, {
      params: { announcementId },
      query: { ...query, includeAllMembers: true },
    }),
  ),
  getMessages: reading(announcementEndpoints.getMessages, (announcementId: string) =>
    send(announcementEndpoints.getMessages, { params: { announcementId }, query }),
  ),
  getAll: reading(
    announcementEndpoints.getAll,
    async () => (await send(announcementEndpoints.getAll, { query })).announcements,
  ),
  /** The ids of those that the person has not seen. */
  getUnread: reading(announcementEndpoints.getUnread, () =>
    send(announcementEndpoints.getUnread, { query }),
  ),
  create(
    title: string,
    text: string,
    recipients: ChatRecipients,
    poll: CreateChatPoll | undefined,
    files: readonly PickedFile[],
  ) {
    // The recipients are spread last, so a field of theirs would win over one of the same name
    // before it.
    const data: AnnouncementBody = { message: text, customName: title, poll, ...recipients };
    const body = new FormData();
    // Stringifying drops undefined fields, so without a poll the data has no poll key at all.
    body.append('data', JSON.stringify(data));
    // getAttachment later asks for a file by room and name alone, so the names have to differ
    // here.
    for (const file of nameApart(files)) appendFile(body, 'files', file);
    return answeredWith('_id', send(announcementEndpoints.create, { body }));
  },
  /** Nobody can delete an announcement, only archive it. */
  delete: operation(announcementEndpoints.archive),
  /** The address of an attached file. */
  getAttachment: (chatRoomId: string, fileName: string) =>
    send(announcementEndpoints.getAttachmentUrl, { params: { chatRoomId }, query: { fileName } }),
};
