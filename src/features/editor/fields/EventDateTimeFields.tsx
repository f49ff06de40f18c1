/*
 * Lets a member pick the day, start and end of a shift. Each pick becomes a complete pair of start
 * and end, worked out from the current one, and goes through `change`, which also adapts the rule
 * of repetition and writes everything to the form at once. The end may still be missing, which the
 * form holds as an invalid time.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { dateFormats } from '@/model/formatting/dateFormats';
import { useLocalization } from '@/model/formatting/useLocalization';
import { lengthBetweenTimes } from '@/model/time/instants';
import { endAt, moveToDay, startAt } from '@/model/time/timeSpan';
import { DayTile } from '@/ui/controls/DayTile';
import { TimeTile } from '@/ui/controls/TimeTile';
import { FieldRow } from '@/ui/form/FieldRow';
import { useFormValue } from '@/ui/form/useForm';
import { TileRow } from '@/ui/layout/TileRow';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import type { EventForm } from '../values/EventManageFormValues';

interface Props {
  form: EventForm;
  /** The shift is one of a stored series. */
  isOfSeries: boolean;
}

/** When the shift is, as clocks show it where it takes place. */
export function EventDateTimeFields({ form, isOfSeries }: Props) {
  const { t } = useTranslation();
  const { formatDuration } = useLocalization();
  const startsAt = useFormValue(form, 'startsAt');
  const endsAt = useFormValue(form, 'endsAt');
  // Decides whether an end and a length are shown; without one the end tile proposes the start.
  const hasEnd = endsAt.isValid;
  // An invalid time would spoil whatever is calculated from it, so a missing end is taken to be
  // the start. Picking a day therefore fills in the end as well.
  const times = { startsAt, endsAt: hasEnd ? endsAt : startsAt };

  // Takes start and end together, so that no pick can store one without the other.
  function change(next: typeof times) {
    // The rule is read from the form at the time of the pick, as this component does not follow
    // it. It is moved from the old start to the new one, for which `startsAt` must still be the
    // value before the change.
    const { rrule } = form.getState().values;
    // The rule of a stored series is not about this shift alone.
    const moved = isOfSeries || !rrule ? rrule : rrule.startOn(next.startsAt, startsAt);
    form.setFieldValues({ ...next, rrule: moved });
  }
  function start(minutes: number) {
    // A span that is left without any length gets its end set anew from the same minutes.
    const moved = startAt(times, minutes);
    // From a time to the same one is a whole day.
    change(moved.endsAt > moved.startsAt ? moved : endAt(moved, minutes));
  }
  return (
    <>
      <FieldRow form={form} name="startsAt" icon="custom/calendar">
        <DayTile
          title={t('fields.date')}
          day={startsAt}
          format={dateFormats.full}
          onPick={(day) => change(moveToDay(times, day))}
        />
      </FieldRow>
      <FieldRow form={form} name="endsAt" icon="material-community/timer-outline">
        <TileRow>
          <TimeTile title={t('fields.startTime')} time={startsAt} onPick={start} />
          <TimeTile
            title={t('fields.endTime')}
            time={hasEnd ? endsAt : undefined}
            proposed={startsAt}
            endAdornment={
              hasEnd && (
                <Text size={12} weight="medium" color={theme.colors.grey[700]}>
                  {formatDuration(lengthBetweenTimes(startsAt, endsAt), 'shortTime')}
                </Text>
              )
            }
            onPick={(minutes) => change(endAt(times, minutes))}
          />
        </TileRow>
      </FieldRow>
    </>
  );
}
