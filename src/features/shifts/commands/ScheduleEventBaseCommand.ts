import type { NavigationProp } from '@react-navigation/native';
import { queryClient } from '@/http/queryClient';
import { i18n } from '@/i18n/i18n';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import type { MainParams } from '@/routes/main';
import { keysOfEvent } from '../events/eventKeys';
import type { ActionCode } from './ActionCode';
import type { EventCommandStep } from './EventCommandStep';

/** What some actions have to be told; each reads only its own. */
export type EventCommandExtraParams = {
  /** On whose behalf the answer is given, or who gets the shift. */
  memberId?: string;
  answerId?: string;
  /** Who is invited. */
  memberIds?: string[];
  /** Asks first what stands against the swap. */
  checkAffinity?: boolean;
  /** Runs once it is done. */
  callback?: () => void;
  /** The shifts offered in a swap. */
  selectedEventIds?: string[];
  /** The offered shift that was picked. */
  selectedEventId?: string;
};

/** Who acts, and from where. */
export type CommandOrigin = {
  /** Of the screen that has started the command. */
  navigation: NavigationProp<MainParams>;
  closeScreen: () => void;
  currentMemberId: string;
  /** Whether the person may decide about whole series of the shift's team. */
  userCanChangeRecurrence: boolean;
  extraParams: EventCommandExtraParams;
};

/** One action on one shift, as the person saw it. It is made for one press. */
export abstract class ScheduleEventBaseCommand {
  abstract readonly actionCode: ActionCode;

  constructor(
    readonly scheduleEvent: ScheduleEventWithRelations,
    readonly origin: CommandOrigin,
  ) {}

  protected get eventId(): string {
    return this.scheduleEvent._id;
  }

  protected get extraParams(): EventCommandExtraParams {
    return this.origin.extraParams;
  }

  /** Does what needs no service, or tells what to ask or to send first. */
  abstract execute(): Promise<EventCommandStep | undefined>;

  refreshEvent(): void {
    for (const queryKey of keysOfEvent(this.eventId))
      void queryClient.invalidateQueries({ queryKey });
  }

  /** For a shift that is not as its button supposed. */
  protected refuse(): never {
    throw new Error(i18n.t('unexpectedError'));
  }
}
