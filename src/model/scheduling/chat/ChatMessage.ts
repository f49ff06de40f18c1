import type { DateTime } from 'luxon';
import { keep } from '@/model/keep';
import { readInstant } from '@/model/time/instants';

export enum ChatMessageType {
  ANNOUNCEMENT = 'ANNOUNCEMENT',
  MESSAGE = 'MESSAGE',
  POLL = 'POLL',
  ATTACHMENT = 'ATTACHMENT',
}

/** Whether an announcement carries a poll. */
export enum ChatPollOptions {
  NONE = 'NONE',
  POLL = 'POLL',
}

export type ChatPollAnswerOption = { _id: string; text: string };

/** What one member chose. */
export type ChatPollAnswer = { memberId: string; answerId: string; answeredAt: number };

export type ChatPoll = {
  answers: ChatPollAnswerOption[];
  /** Employees may see the results. */
  showAnswers?: boolean;
  /** Employees may see who chose what. */
  showAnswerMembers?: boolean;
};

/** The same as it is sent with a new announcement. */
export type CreateChatPoll = {
  answers: ChatPollAnswerOption[];
  canSeeAnswers: boolean;
  canSeeAnswerMembers: boolean;
};

export class ChatMessage {
  _id!: string;
  type = ChatMessageType.MESSAGE;
  /** May be empty for a file. */
  message?: string;
  createdAt!: number;
  memberId!: string;
  memberName!: string;
  /** The room or the announcement. */
  chatRoomId!: string;
  attachmentName?: string;
  attachmentPath?: string;
  /** A ready link to the attached file. */
  signedUrl?: string;
  poll?: ChatPoll;

  get createdAtDateTime(): DateTime {
    return keep(this, 'createdAtDateTime', readInstant(this.createdAt));
  }
}
