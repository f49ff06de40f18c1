import type { Member } from '@/model/organisation/Member';
import type { ScheduleEventWithRelations } from './ScheduleEventWithRelations';

export type ScheduleEventAvatarNormalViewModel = { kind: 'normal'; content: Member; badge: string };

/** Nobody has the shift: how many it wants. */
export type ScheduleEventAvatarOpenViewModel = { kind: 'open'; content: string };

/** Somebody takes over from somebody else. */
export type ScheduleEventAvatarSplitViewModel = {
  kind: 'split';
  /** Who has the shift now, or how many it wants. */
  leftContent: Member | string;
  rightContent: Member;
};

/** What the avatar of a shift shows in the schedule. */
export class ScheduleEventAvatarViewModel {
  constructor(
    private readonly event: ScheduleEventWithRelations,
    private readonly groupSettings: { employeesCanSeeOpenShiftCount: boolean },
    private readonly currentMember: Member | undefined,
  ) {}

  /** Whom the request of the shift is about. */
  get requestMember(): Member | undefined {
    const { event } = this;
    return event.request?.isApproved ? event.member : event.initialRequestInfoWithRelations?.member;
  }

  get replacedSelf(): boolean {
    return !this.event.hasReplacementRequest && this.requestMember?._id === this.event.memberId;
  }

  get assignedMember(): Member | undefined {
    return this.event.member;
  }

  get openShiftCount(): string {
    const { event, currentMember } = this;
    const count = event.getShiftCount();
    if (!event.request || !event.isOpen || event.hasSwapRequest || count <= 1) return '?';
    if (currentMember?.isManager || currentMember?.isAdmin)
      return `${event.getInterestedAnswersCount()}/${count}`;
    return this.groupSettings.employeesCanSeeOpenShiftCount ? String(count) : '?';
  }

  get badge(): string | undefined {
    return this.assignedMember?.nameInitials;
  }

  get avatarViewModel():
    | ScheduleEventAvatarNormalViewModel
    | ScheduleEventAvatarOpenViewModel
    | ScheduleEventAvatarSplitViewModel {
    const { assignedMember, requestMember, openShiftCount } = this;
    if (requestMember && !(this.replacedSelf && assignedMember)) {
      const isSomebodyElse = requestMember._id !== this.event.memberId;
      return {
        kind: 'split',
        leftContent: (isSomebodyElse && assignedMember) || openShiftCount,
        rightContent: requestMember,
      };
    }
    return assignedMember
      ? { kind: 'normal', content: assignedMember, badge: assignedMember.nameInitials }
      : { kind: 'open', content: openShiftCount };
  }

  /** The member has not joined with an account yet. */
  get showJoinWarning(): boolean {
    return !!this.assignedMember && !this.assignedMember.hasAccount;
  }
}
