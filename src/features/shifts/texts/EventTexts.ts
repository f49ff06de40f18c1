import type { DateTime } from 'luxon';
import { i18n } from '@/i18n/i18n';
import { keep } from '@/model/keep';
import type { createLocalization } from '@/model/formatting/createLocalization';
import { dateFormats } from '@/model/formatting/dateFormats';
import { remember } from '@/model/remember';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { isSameDate } from '@/model/time/dates';
import { minutesToDuration } from '@/model/time/instants';
import { rRuleToText } from '@/model/time/recurrence/rRuleToText';
import { formatWeekDayName } from '@/model/time/weekdays';
import { getLockedByText, getLogInformation, getValidatedByText } from './eventHistory';
import { getDisplayStatusText, getMarketStatusText } from './statusTexts';

/** What is written about a shift. Long lists ask again and again: each text is worked out once. */
export class EventTexts {
  constructor(
    private readonly event: ScheduleEventWithRelations,
    private readonly localization: ReturnType<typeof createLocalization>,
  ) {}

  get date(): string {
    const { formatDate } = this.localization;
    return keep(this, 'date', formatDate(this.event.startsAtDateTime, dateFormats.fullWithWeekday));
  }

  /** "(8h)" */
  get duration(): string {
    const { event, localization } = this;
    const text = event.isEndKnown ? localization.formatDuration(event.duration) : '?';
    return keep(this, 'duration', `(${text})`);
  }

  get paidBreaks(): string {
    const { formatDuration } = this.localization;
    const text = formatDuration(this.event.getPaidBreakDuration(), 'shortMinutes');
    return keep(this, 'paidBreaks', text);
  }

  get unpaidBreak(): string {
    const breakDuration = minutesToDuration(this.event.settings?.breakPeriodInM ?? 0);
    const { formatDuration } = this.localization;
    return keep(this, 'unpaidBreak', formatDuration(breakDuration, 'shortMinutes'));
  }

  get status(): string | undefined {
    const { formatDuration } = this.localization;
    return keep(this, 'status', getDisplayStatusText(this.event, formatDuration));
  }

  get marketStatus(): string | undefined {
    return keep(this, 'marketStatus', getMarketStatusText(this.event));
  }

  /** "Every week on Monday" */
  get recurrence(): string | undefined {
    const rule = this.event.getRecurrenceRule();
    return rule ? rRuleToText(rule, i18n.language) : undefined;
  }

  get validatedBy(): string | undefined {
    return getValidatedByText(this.event, this.localization.formatDateAndTime);
  }

  get lockedBy(): string | undefined {
    return getLockedByText(this.event, this.localization.formatDateAndTime);
  }

  /** Who did what with the shift, and when. */
  get history(): string[] {
    return getLogInformation(this.event, this.localization.formatDateAndTime);
  }

  /** "22:00 - Tue 6:00", as clocks show it where the shift is. */
  readonly getHours = remember((withStartWeekday: boolean, withEndWeekday: boolean) => {
    const { startsAtDateTime, endsAtDateTime } = this.event;
    const write = (time: DateTime, withWeekday: boolean) =>
      (withWeekday ? `${formatWeekDayName('short', i18n.language, time.weekday - 1)} ` : '') +
      this.localization.formatTime(time);
    const end = this.event.isEndKnown ? write(endsAtDateTime, withEndWeekday) : '?';
    return `${write(startsAtDateTime, withStartWeekday)} - ${end}`;
  });

  /** "Night care - Nurse - Harbour" */
  readonly getPlace = remember((withTeam: boolean, withSubLocation: boolean) => {
    const { team, skill, location, subLocation } = this.event;
    const { getLocalizedValue } = this.localization;
    return [
      withTeam && getLocalizedValue(team?.names),
      skill?.abbrev || getLocalizedValue(skill?.names),
      location?.getAbbreviationOrName(),
      withSubLocation && (subLocation?.abbrev || getLocalizedValue(subLocation?.names)),
    ]
      .filter(Boolean)
      .join(' - ');
  });

  /** Without a day it starts, and ends, on the one that is shown. */
  startsOn(day: DateTime | undefined): boolean {
    return !day || isSameDate(this.event.startsAtDateTime, day);
  }

  /** A shift until midnight ends on the day that it closes. */
  endsOn(day: DateTime | undefined): boolean {
    return !day || !this.lastSecond.isValid || isSameDate(this.lastSecond, day);
  }

  private get lastSecond(): DateTime {
    return keep(this, 'lastSecond', this.event.endsAtDateTime.minus({ seconds: 1 }));
  }
}
