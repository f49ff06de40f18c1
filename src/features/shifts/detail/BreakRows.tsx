import type { DateTime, Duration } from 'luxon';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { minutesToDuration } from '@/model/time/instants';
import { formatDurationToShort } from '@/model/time/shortFormats';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { InfoRow } from './InfoRow';

/** The time beside the work: breaks, and what is paid for getting ready. */
export function BreakRows({ event }: { event: ScheduleEvent }) {
  const { t, i18n } = useTranslation();
  const { formatDuration, formatTime } = useLocalization();
  const { clocking, hasUnpaidBreaks, settings, startsAtDateTime } = event;
  const paidBreaks = settings?.paidBreaks ?? [];
  const [onlyBreak, ...others] = paidBreaks;

  const write = (name: string, duration: Duration, at?: DateTime) =>
    [
      `${name} ${t('of')} ${formatDurationToShort(duration, i18n.language)}`,
      at && `(${formatTime(at)})`,
    ]
      .filter(Boolean)
      .join(' ');
  const writePaid = (one: (typeof paidBreaks)[number]) =>
    write(
      t('event:detail.paidBreak'),
      one.durationDuration,
      one.getStartsAtDateTime(startsAtDateTime),
    );
  return (
    <>
      {settings?.breakDuration && hasUnpaidBreaks && (
        <InfoRow
          leftIcon="material-community/silverware-fork-knife"
          title={write(
            t('event:detail.unpaidBreak'),
            settings.breakDuration,
            settings.breakPeriodStartInM
              ? settings.getBreakPeriodStartAtDateTime(startsAtDateTime)
              : undefined,
          )}
        />
      )}
      {onlyBreak && (
        <InfoRow
          leftIcon="custom/free-breakfast"
          title={others.length ? t('event:manageShift.paidBreaks') : writePaid(onlyBreak)}
        >
          {others.length > 0 &&
            paidBreaks.map((one, place) => (
              <Text key={place} color={theme.colors.grey[700]}>
                {writePaid(one)}
              </Text>
            ))}
        </InfoRow>
      )}
      {!!clocking?.extraPaidTimeInM && (
        <InfoRow
          leftIcon="custom/preparation-time"
          title={`${t('event:detail.paidPreparationTime')} ${t('of')} ${formatDuration(
            minutesToDuration(clocking.extraPaidTimeInM),
          )}`}
        />
      )}
    </>
  );
}
