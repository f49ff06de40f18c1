/*
 * Lists the plan of a shift inside a section that opens: start and end first, then breaks, extra
 * paid minutes and premiums where there are some. The figures come from the event; the clocking
 * answer is only passed on to HoursSection for its header. Times are written in the time zone of
 * the event, and durations in the format of the localization hook.
 */
import { formatPremium } from '@/model/formatting/formatPremium';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import { useNameOf } from '@/model/organisation/useNameOf';
import type { GetClockingResponse } from '@/model/scheduling/clocking/GetClockingResponse';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { minutesToDuration } from '@/model/time/instants';
import { Text } from '@/ui/Text';
import { HoursRow, HoursRows, HoursValue } from './HoursRow';
import { HoursSection } from './HoursSection';
import { ClockingHeaderType } from './summarizeHours';
import { useShiftClock } from './useShiftClock';

interface Props {
  event: ScheduleEvent;
  clocking: GetClockingResponse;
}

/** What was planned. */
export function EventDetailScheduledSection({ event, clocking }: Props) {
  const { t } = useTranslation();
  const { formatDuration } = useLocalization();
  const nameOf = useNameOf();
  // Gives undefined for a missing time, and HoursValue then draws its label without a value.
  const writeTime = useShiftClock(event);
  const { settings, premiums } = event;
  // May be undefined or 0. The double negation below turns both into false, because a bare 0 left
  // over by && would be rendered as text outside a Text element, which React Native rejects. The
  // check on breakPeriodInM is written that way for the same reason.
  const extraMinutes = event.clocking?.extraPaidTimeInM;
  // Has to stay below the hooks, which must run in the same order on every render.
  if (event.fromPunch) return null;
  return (
    <HoursSection event={event} clocking={clocking} clockingType={ClockingHeaderType.Scheduled}>
      <HoursRows>
        <HoursRow icon="material/timer">
          <HoursValue label={t('event:detail.startShift')} value={writeTime(event.startsAt)} />
          <HoursValue
            label={t('event:detail.endShift')}
            value={event.hideEndsAt ? '-' : writeTime(event.endsAt)}
          />
        </HoursRow>
        {!!settings?.breakPeriodInM && settings.breakDuration && (
          <HoursRow icon="material/restaurant">
            <HoursValue
              label={t('event:detail.unpaidBreak')}
              value={formatDuration(settings.breakDuration)}
            />
          </HoursRow>
        )}
        {settings?.paidBreaks?.map(({ durationDuration }, place) => (
          <HoursRow key={place} icon="material-community/coffee-outline">
            <HoursValue
              label={t('event:detail.paidBreak')}
              value={formatDuration(durationDuration)}
            />
          </HoursRow>
        ))}
        {!!extraMinutes && (
          <HoursRow icon="material/pending-actions">
            <HoursValue
              label={t('event:detail.preparation')}
              value={formatDuration(minutesToDuration(extraMinutes))}
            />
          </HoursRow>
        )}
        {premiums?.map((premium, place) => (
          <HoursRow key={place} icon="custom/premium">
            <HoursValue label={nameOf(premium)}>
              <Text>{formatPremium(premium)}</Text>
            </HoursValue>
          </HoursRow>
        ))}
      </HoursRows>
    </HoursSection>
  );
}
