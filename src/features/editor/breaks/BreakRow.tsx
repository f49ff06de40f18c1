/*
 * Shows one break as a row with its length, its optional start and a delete button. The row holds
 * no state: changes go to the callbacks, and the parent passes the new values back in. A picked
 * time of day is turned into minutes after the start of the shift by placeBreak, and a time
 * outside the shift raises an alert instead of a change.
 */
import type { DateTime, Duration } from 'luxon';
import { useDialogsContext } from '@/http/DialogsContext';
import { useTranslation } from '@/i18n/useTranslation';
import { useBreakDurations } from '@/model/formatting/useDurations';
import { useLocalization } from '@/model/formatting/useLocalization';
import { getTimeOfDay } from '@/model/time/wallClock';
import { LengthTile } from '@/ui/controls/LengthTile';
import { TimeTile } from '@/ui/controls/TimeTile';
import { IconButton } from '@/ui/IconButton';
import { FormRow } from '@/ui/layout/FormRow';
import { TileRow } from '@/ui/layout/TileRow';
import { theme } from '@/ui/theme';
import { placeBreak } from './placeBreak';

interface Props {
  /** What kind of break it is. */
  name: string;
  /** Of the shift. */
  startsAt: DateTime;
  endsAt: DateTime;
  duration: Duration;
  /** Minutes after the shift's start; absent where the break may be at any time. */
  startInM: number | undefined;
  onDurationChange: (duration: Duration) => void;
  onStartChange: (startInM: number) => void;
  onDelete: () => void;
}

/** How long a break of a shift is, and perhaps when. */
export function BreakRow({
  name,
  startsAt,
  endsAt,
  duration,
  startInM,
  onDurationChange,
  onStartChange,
  onDelete,
}: Props) {
  const { t } = useTranslation();
  const { formatTime } = useLocalization();
  const { alert } = useDialogsContext();
  const { breakDurations } = useBreakDurations();
  // Zero is a real offset, a break right at the start, so only null and undefined count as no
  // time. With a shift from 22:00, an offset of 240 shows as 02:00.
  const beginsAt = startInM == null ? undefined : startsAt.plus({ minutes: startInM });
  return (
    <FormRow emptyIcon>
      <TileRow>
        <LengthTile
          title={t('event:manageShift.breakTimeField')}
          sheetTitle={t('event:detail.break')}
          length={duration}
          options={breakDurations}
          onChoose={onDurationChange}
        />
        <TimeTile
          title={`${t('event:manageShift.startField')} (${t('optional').toLowerCase()})`}
          time={beginsAt}
          proposed={startsAt}
          onPick={(minutes) => {
            // The picker gives minutes since midnight, whereas the form keeps minutes since the
            // start of the shift: for a shift from 09:00, 750 (12:30) becomes 210.
            const start = placeBreak({ startsAt, endsAt }, minutes);
            // Compared with undefined because 0 is a valid result and must be saved.
            if (start !== undefined) return onStartChange(start);
            // Picks the limit to name. For 09:00 to 17:00, 08:00 is told the earliest time and
            // 17:30 the latest. In a shift from 22:00 to 06:00, 07:00 also counts as too early, as
            // only times of day are compared.
            const message =
              minutes < getTimeOfDay(startsAt)
                ? t('validationErrors.min', { min: formatTime(startsAt) })
                : t('validationErrors.max', { max: formatTime(endsAt) });
            alert(undefined, { message, variant: 'error' });
          }}
        />
      </TileRow>
      <IconButton
        icon="material-community/delete"
        label={`${t('delete')}: ${name}`}
        color={theme.colors.grey[600]}
        size={20}
        onPress={onDelete}
      />
    </FormRow>
  );
}
