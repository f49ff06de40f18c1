import { recipientsOf } from '@/features/messaging/recipientsOf';
import { useCurrentMember } from '@/model/account/SessionContext';
import type { Announcement } from '@/model/scheduling/chat/Announcement';
import type { ChatPollAnswerOption, CreateChatPoll } from '@/model/scheduling/chat/ChatMessage';
import type { PickedFile } from '@/platform/filePicker';
import { isSameText } from '@/ui/form/isSameText';
import { useCreate } from '@/ui/form/useCreate';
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

/** `isFormer`: it went out though no answer came, and the form has been changed since. */
type Created = Announcement & { isFormer?: boolean };

/** Sends an announcement, which nobody can change or take back from others afterwards. */
export function useCreateAnnouncement(onDone: (created: Created) => void) {
  const ownId = useCurrentMember()?._id;
  return useCreate<AnnouncementValues, Created>({
    load: () => announcementService.getAll(),
    isFrom: ({ createdByMemberId, customName }, { title }) =>
      createdByMemberId === ownId && isSameText(customName, title),
    async write({ title, message, files, pollOptions, pollValues, tsl }, [made]) {
      if (made) return Object.assign(made, { isFormer: true });
      // Nobody could tell what an empty one stands for.
      const answers = pollValues.filter(({ text }) => text.trim());
      const poll = answers.length ? { answers, ...pollOptions } : undefined;
      return announcementService.create(title, message, recipientsOf(tsl), poll, files);
    },
    invalidates: listKeys,
    onDone: (created) => created && onDone(created),
  });
}
