import type { Member } from '@/model/organisation/Member';
import type { EventAnswerWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';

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
type ToInvite = OfShift & { onInviteMore: (memberIds: string[]) => void };

export type EventDetailParams = {
  [EventDetailModalRoute.Detail]: OfShift;
  [EventDetailModalRoute.Answers]: ToInvite & {
    onPressMore: (invited: EventAnswerWithRelations | Member) => void;
    acceptSwapAction: (answerId: string, checkAffinity: boolean) => void;
  };
  [EventDetailModalRoute.InviteMore]: OfShift;
  [EventDetailModalRoute.TaskInfo]: OfTask;
  [EventDetailModalRoute.Assign]: OfShift;
  [EventDetailModalRoute.Member]: { memberId: string };
  [EventDetailModalRoute.Swap]: OfShift;
};
