import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import { MainNavigatorRoute } from '@/routes/main';
import { EventDetailModalRoute } from '@/routes/shifts';
import { ReplacementRequestAction } from '@/routes/staffing';
import { ScheduleEventCustomActionCode } from './ActionCode';
import type { EventCommandStep } from './EventCommandStep';
import { openInShift } from './openInShift';
import { ScheduleEventBaseCommand } from './ScheduleEventBaseCommand';

/** Leaves everything else to a screen. */
abstract class OpeningCommand extends ScheduleEventBaseCommand {
  protected readonly navigation = this.origin.navigation;
  protected readonly params = { eventId: this.eventId };

  protected abstract open(): void;

  async execute(): Promise<undefined> {
    this.open();
  }
}

export class ScheduleEventAssignCommand extends OpeningCommand {
  readonly actionCode = EventActionCode.ASSIGN;

  protected open() {
    openInShift(this.navigation, EventDetailModalRoute.Assign, this.params);
  }
}

export class ScheduleEventRequestSwapCommand extends OpeningCommand {
  readonly actionCode = EventActionCode.REQUEST_SWAP;

  protected open() {
    openInShift(this.navigation, EventDetailModalRoute.Swap, this.params);
  }
}

export class ScheduleEventRequestReplacementCommand extends OpeningCommand {
  readonly actionCode = EventActionCode.REQUEST_REPLACEMENT;

  protected open() {
    const action = ReplacementRequestAction.Create;
    this.navigation.navigate(MainNavigatorRoute.Replacement, { ...this.params, action });
  }
}

export class ScheduleEventAnswerSwapCommand extends OpeningCommand {
  readonly actionCode = EventActionCode.ANSWER_SWAP;

  protected open() {
    this.navigation.navigate(MainNavigatorRoute.SwapRequest, this.params);
  }
}

export class ScheduleEventSwapFinalChoiceCommand extends OpeningCommand {
  readonly actionCode = EventActionCode.SWAP_FINAL_CHOICE;

  protected open() {
    this.navigation.navigate(MainNavigatorRoute.SwapRequestFinalChoice, this.params);
  }
}

export class ScheduleEventApproveSwapRequestCommand extends OpeningCommand {
  readonly actionCode: EventActionCode = EventActionCode.APPROVE_SWAP_REQUEST;

  protected open() {
    this.navigation.navigate(MainNavigatorRoute.SwapRequestApprove, this.params);
  }
}

export class ScheduleEventApproveSwapFinalChoiceCommand extends ScheduleEventApproveSwapRequestCommand {
  override readonly actionCode = EventActionCode.APPROVE_SWAP_FINAL_CHOICE;
}

export class ScheduleEventEditEventCommand extends OpeningCommand {
  readonly actionCode = EventActionCode.EDIT_EVENT;

  protected open() {
    this.navigation.navigate(MainNavigatorRoute.EventManage, this.params);
  }
}

export class ScheduleEventCreateLeaveRequestCommand extends OpeningCommand {
  readonly actionCode = EventActionCode.CREATE_LEAVE_REQUEST;

  protected open() {
    const { memberId, startsAtDateTime, endsAtDateTime } = this.scheduleEvent;
    this.navigation.navigate(MainNavigatorRoute.LeaveRequestCreate, {
      isCreating: true,
      forMemberId: memberId ?? undefined,
      fromDate: startsAtDateTime,
      toDate: endsAtDateTime,
    });
  }
}

export class ScheduleEventGoBackCommand extends OpeningCommand {
  readonly actionCode = ScheduleEventCustomActionCode.GO_BACK;

  protected open() {
    this.origin.closeScreen();
  }
}

/** What candidates see on the job portal is changed in a sheet. */
export class ScheduleEventEditMarketEventCommand extends ScheduleEventBaseCommand {
  readonly actionCode = EventActionCode.EDIT_MARKET_EVENT;

  async execute(): Promise<EventCommandStep> {
    const { scheduleEvent: event, actionCode } = this;
    return { type: 'editMarketEvent', event, actionCode };
  }
}
