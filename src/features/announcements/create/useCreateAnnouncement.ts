import { useRef } from 'react';
import { recipientsOf } from '@/features/messaging/recipientsOf';
import { queryClient } from '@/http/queryClient';
import { useCurrentMember } from '@/model/account/SessionContext';
import type { Announcement } from '@/model/scheduling/chat/Announcement';
import type { ChatPollAnswerOption, CreateChatPoll } from '@/model/scheduling/chat/ChatMessage';
import type { PickedFile } from '@/platform/filePicker';
import { useWrite } from '@/http/useWrite';
import type { TSLSelection } from '@/ui/selection/tslEntities';
import { listKeys } from '../announcementKeys';
import { announcementService } from '../announcementService';

export type PollOptions = Omit<CreateChatPoll, 'answers'>;

export type AnnouncementValues = {
  title: string;
  message: string;
  files: PickedFile[];
  pollOptions: PollOptions;
  /** Without any answer there is no poll. */
  pollValues: ChatPollAnswerOption[];
  /** Absent while nobody is chosen. */
  tsl?: TSLSelection;
};

/** Sends an announcement: once, also when an answer is lost on the way. */
export function useCreateAnnouncement(onDone: (created: Announcement) => void) {
  const ownId = useCurrentMember()?._id;
  const formerIds = useRef<string[]>([]);
  return useWrite({
    write({ title, message, files, pollOptions, pollValues, tsl }: AnnouncementValues) {
      const former =
        queryClient.getQueryData<Announcement[]>(announcementService.getAll.key()) ?? [];
      formerIds.current = former.map(({ _id }) => _id);
      // Nobody could tell what an empty one stands for.
      const answers = pollValues.filter(({ text }) => text.trim());
      const poll = answers.length ? { answers, ...pollOptions } : undefined;
      return announcementService.create(title, message, recipientsOf(tsl), poll, files);
    },
    async findAnswer({ title, message }) {
      const found = (await announcementService.getAll()).find(
        ({ _id, createdByMemberId, customName }) =>
          !formerIds.current.includes(_id) && createdByMemberId === ownId && customName === title,
      );
      if (!found) return undefined;
      const { messages } = await announcementService.getMessages(found._id);
      return messages.some((one) => one.message === message) ? found : undefined;
    },
    // Whoever changes it after a lost answer, such as whom it is for, sends another one.
    idOf: (values) => JSON.stringify(values),
    invalidates: listKeys,
    onDone,
  });
}
