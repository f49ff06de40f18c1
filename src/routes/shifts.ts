/*
 * Describes the stack that shows one shift, whose screens mostly need no more than the shift's id.
 */
import type { ProfileParams } from './people';

/** The screens of one shift. */
export enum EventDetailModalRoute {
  Detail = 'EventDetail',
  Answers = 'EventAnswers',
  InviteMore = 'EventInviteMore',
  TaskInfo = 'EventTaskInfo',
  Assign = 'EventAssign',
  Member = 'EventMember',
  Swap = 'EventSwap',
}

export enum EventDetailInviteMoreRoute {
  Available = 'EventDetailInviteMoreAvailable',
  All = 'EventDetailInviteMoreAll',
}

export type OfShift = { eventId: string };
export type OfTask = OfShift & { taskEntryId: string };

/**
 * The profile screens are merged in, so a member's profile can lead on to them without leaving
 * this stack. Their strings begin with 'Settings' and those here with 'Event', which keeps the
 * merged keys apart.
 */
export type EventDetailParams = ProfileParams & {
  [EventDetailModalRoute.Detail]: OfShift;
  [EventDetailModalRoute.Answers]: OfShift;
  [EventDetailModalRoute.InviteMore]: OfShift;
  [EventDetailModalRoute.TaskInfo]: OfTask;
  [EventDetailModalRoute.Assign]: OfShift;
  [EventDetailModalRoute.Member]: { memberId: string };
  [EventDetailModalRoute.Swap]: OfShift;
};
