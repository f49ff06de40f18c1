import { operation } from '@/http/service';
import { i18n } from '@/i18n/i18n';
import { clockingEndpoints } from '@/model/scheduling/clocking/endpoints';
import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import { eventsService } from '@/model/scheduling/event/eventsService';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { keyPremiums } from '@/model/scheduling/premium/keyPremiums';
import { ScheduleEventCustomActionCode } from './ActionCode';
import type { EventCommandStep, StepAnswer } from './EventCommandStep';
import { nameOfAction } from './nameOfAction';
import { ScheduleEventWriteCommand } from './ScheduleEventWriteCommand';
import { skippedConfirmations } from './skippedConfirmations';

const validateClocking = operation(clockingEndpoints.validate);

/** Invites earlier whom the service would invite next. */
export class ScheduleEventInviteNextCommand extends ScheduleEventWriteCommand {
  readonly actionCode = EventActionCode.INVITE_NEXT;

  protected send() {
    return eventsService.inviteNext(this.eventId);
  }

  protected isDone(now: ScheduleEvent): boolean {
    // Not all lists tell of invitations.
    const { answers } = this.scheduleEvent.request ?? {};
    return !!answers && now.getAnswerCount() > answers.length;
  }
}

export class ScheduleEventCreateInvitationsCommand extends ScheduleEventWriteCommand {
  readonly actionCode = EventActionCode.CREATE_INVITATIONS;
  private readonly memberIds = this.extraParams.memberIds ?? [];
  protected override readonly scope = this.scheduleEvent.isOpen && this.mayChooseScope && {};
  protected override readonly confirmation = {
    message:
      this.memberIds.length === 1
        ? i18n.t('event:detail.actionConfirmation.inviteNow')
        : i18n.t('event:recurrence.descriptionSingle', {
            action: nameOfAction(this.actionCode),
            recurrence: i18n.t('event:recurrence.thisShift'),
          }),
  };

  protected send({ recurrenceRequest }: StepAnswer, now: ScheduleEvent) {
    // The shift tells nothing of the others in its series.
    const reachesFurther = recurrenceRequest?.all || recurrenceRequest?.andTheFollowing;
    const memberIds = reachesFurther ? this.memberIds : this.findUninvited(now);
    return eventsService.assignSubstitutes(this.eventId, memberIds, recurrenceRequest);
  }

  protected isDone(now: ScheduleEvent): boolean {
    return !this.findUninvited(now).length;
  }

  /** A colleague may have invited some of them meanwhile. Who has declined may be asked again. */
  private findUninvited(now: ScheduleEvent): string[] {
    return this.memberIds.filter((id) => now.getAnswerForMemberId(id)?.isRefused !== false);
  }
}

/** One invitation, which has been sent already. */
abstract class InvitationCommand extends ScheduleEventWriteCommand {
  protected readonly answerId = this.extraParams.answerId ?? '';

  protected override read(event: ScheduleEvent): unknown {
    return [super.read(event), this.invitationIn(event)?.status];
  }

  protected invitationIn({ request }: ScheduleEvent) {
    return request?.answers?.find(({ _id }) => _id === this.answerId);
  }
}

export class ScheduleEventResendInvitationCommand extends InvitationCommand {
  readonly actionCode = ScheduleEventCustomActionCode.RESEND_INVITATION;

  protected send() {
    return eventsService.resendInvitation(this.eventId, this.answerId);
  }

  protected isDone(now: ScheduleEvent): boolean {
    const invitation = this.invitationIn(now);
    return !!invitation && invitation.resentAt !== this.invitationIn(this.scheduleEvent)?.resentAt;
  }
}

export class ScheduleEventCancelInvitationCommand extends InvitationCommand {
  readonly actionCode = ScheduleEventCustomActionCode.CANCEL_INVITATION;

  protected send() {
    return eventsService.deleteInvitation(this.eventId, this.answerId);
  }

  protected isDone(now: ScheduleEvent): boolean {
    return !this.invitationIn(now);
  }
}

/** Gives the shift to somebody from the job portal. */
export class ScheduleEventAssignCandidateCommand extends ScheduleEventWriteCommand {
  readonly actionCode = this.scheduleEvent.memberId
    ? EventActionCode.REASSIGN
    : EventActionCode.ASSIGN_V2;
  protected override readonly scope = this.scheduleEvent.isRecurrent && {};
  private readonly memberIds = this.extraParams.memberId ? [this.extraParams.memberId] : [];

  protected send({ recurrenceRequest }: StepAnswer) {
    return eventsService.assign(this.eventId, { ...recurrenceRequest, memberIds: this.memberIds });
  }

  protected isDone(now: ScheduleEvent): boolean {
    return this.memberIds.some(
      (id) => now.getIsAssignedToMember(id) || now.getAnswerForMemberId(id)?.isAccepted,
    );
  }

  protected override onDone(): void {
    this.extraParams.callback?.();
  }
}

export class ScheduleEventClockingValidationCommand extends ScheduleEventWriteCommand {
  readonly actionCode = ScheduleEventCustomActionCode.CLOCKING_VALIDATION;
  private readonly isAsked = !skippedConfirmations.has(this.actionCode);

  override async execute(): Promise<EventCommandStep> {
    return this.isAsked ? this.confirm() : this.write();
  }

  protected send() {
    return validateClocking(this.eventId);
  }

  /** Approved is what was shown. */
  protected override read(event: ScheduleEvent): unknown {
    const { in: start, out: end, breakDurationInM, extraPaidTimeInM } = event.clocking ?? {};
    const hours = [start?.at, end?.at, breakDurationInM, extraPaidTimeInM];
    const premiums = keyPremiums(event.premiums).map(([key, { paidAmount }]) => [key, paidAmount]);
    // Not all lists tell of premiums.
    const areTold = this.scheduleEvent.premiums || this.scheduleEvent.isComplete;
    return [super.read(event), hours, areTold && premiums];
  }

  protected isDone({ isClockingValidated }: ScheduleEvent): boolean {
    return isClockingValidated;
  }

  /** Who has just asked for no more questions is through with the screen, too. */
  protected override onDone(): void {
    if (this.isAsked && skippedConfirmations.has(this.actionCode)) this.origin.closeScreen();
  }
}
