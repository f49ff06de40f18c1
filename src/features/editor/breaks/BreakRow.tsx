import { DateTime, type Duration } from 'luxon';
import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useBreakDurations } from '@/model/organisation/formatting/useDurations';
import { useLocalization } from '@/model/organisation/formatting/useLocalization';
import { isSameDate } from '@/model/time/dates';
import { getTimeOfDay } from '@/model/time/wallClock';
import { ChoiceTile } from '@/ui/controls/ChoiceTile';
import { ClockingField } from '@/ui/controls/ClockingField';
import { DatePicker } from '@/ui/controls/DatePicker';
import { IconButton } from '@/ui/IconButton';
import { FormRow } from '@/ui/layout/FormRow';
import { TileRow } from '@/ui/layout/TileRow';
import { theme } from '@/ui/theme';
import { toPickedTime } from '../fields/pickerDates';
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
  const { formatDuration, formatTime } = useLocalization();
  const { breakDurations } = useBreakDurations();
  const [isPicking, setIsPicking] = useState(false);
  const close = () => setIsPicking(false);
  const beginsAt = startInM == null ? undefined : startsAt.plus({ minutes: startInM });
  const bounds = isSameDate(startsAt, endsAt) && {
    minimumDate: toPickedTime(startsAt),
    maximumDate: toPickedTime(endsAt),
  };
  return (
    <FormRow emptyIcon>
      <TileRow>
        <ChoiceTile
          title={t('event:manageShift.breakTimeField')}
          sheetTitle={t('event:detail.break')}
          label={formatDuration(duration)}
          options={breakDurations}
          describe={(option) => formatDuration(option)}
          isMarked={(option) => option.toMillis() === duration.toMillis()}
          onChoose={onDurationChange}
        />
        <ClockingField
          title={`${t('event:manageShift.startField')} (${t('optional').toLowerCase()})`}
          label={beginsAt && formatTime(beginsAt)}
          onPress={() => setIsPicking(true)}
        />
      </TileRow>
      <IconButton
        icon="material-community/delete"
        label={`${t('delete')}: ${name}`}
        color={theme.colors.grey[600]}
        size={20}
        onPress={onDelete}
      />
      <DatePicker
        {...bounds}
        isVisible={isPicking}
        mode="time"
        date={toPickedTime(beginsAt ?? startsAt)}
        onConfirm={(date) => {
          close();
          const start = placeBreak({ startsAt, endsAt }, getTimeOfDay(DateTime.fromJSDate(date)));
          if (start !== undefined) onStartChange(start);
        }}
        onCancel={close}
      />
    </FormRow>
  );
}
