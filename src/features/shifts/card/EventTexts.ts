import type { DateTime } from 'luxon';
import { keep } from '@/model/keep';
import type { createLocalization } from '@/model/organisation/formatting/createLocalization';
import { dateFormats } from '@/model/organisation/formatting/dateFormats';
import { remember } from '@/model/remember';
import { formatEventHours, isEndKnown } from '@/model/scheduling/event/eventHours';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { isSameDate } from '@/model/time/dates';
import { minutesToDuration } from '@/model/time/instants';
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
    const text = isEndKnown(event) ? localization.formatDuration(event.duration) : '?';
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

  readonly getHours = remember((withStartWeekday: boolean, withEndWeekday: boolean) =>
    formatEventHours(this.event, this.localization.formatTime, withStartWeekday, withEndWeekday),
  );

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
