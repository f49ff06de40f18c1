/*
 * Edits the unpaid break and the paid breaks of a shift, each kind under a heading with a button
 * to add one. The rows show the breaks as keepBreaks fits them to the current times, while changes
 * are applied to the values the form remembers. That difference lets a start come back after the
 * shift was shortened for a moment.
 */
import { StyleSheet } from 'react-native';
import { withChanges } from '@/http/withChanges';
import { useTranslation } from '@/i18n/useTranslation';
import { Break, BreakType } from '@/model/scheduling/event/Break';
import { minutesToDuration } from '@/model/time/instants';
import type { ScheduleSettings } from '@/session/company/settings';
import { Button } from '@/ui/Button';
import { useFormValue } from '@/ui/form/useForm';
import { FormRow } from '@/ui/layout/FormRow';
import { Text } from '@/ui/Text';
import type { EventForm } from '../values/EventManageFormValues';
import { BreakRow } from './BreakRow';
import { keepBreaks } from './placeBreak';

/**
 * Used where the company has set no default length for the kind of break.
 */
const DEFAULT_BREAK_DURATION_IN_M = 15;
/**
 * Limits adding only: a shift that already has more still shows them all.
 */
const MAX_PAID_BREAKS = 10;

interface Props {
  form: EventForm;
  scheduleSettings: ScheduleSettings;
}

/** The shift's breaks: one without pay at most, and several with. */
export function BreaksField({ form, scheduleSettings }: Props) {
  const { t } = useTranslation();
  const startsAt = useFormValue(form, 'startsAt');
  const endsAt = useFormValue(form, 'endsAt');
  const breakTime = useFormValue(form, 'breakTime');
  const breakPeriodStartInM = useFormValue(form, 'breakPeriodStartInM');
  const paidBreaks = useFormValue(form, 'paidBreaks');
  // Either default may be absent. The fallback is taken for null and undefined only, so a default
  // of 0 would be used as it is.
  const { defaultUnpaidBreakDurationInM: unpaid, defaultPaidBreakDurationInM: paid } =
    scheduleSettings;
  const times = { startsAt, endsAt };
  // For display only. In a shift from 09:00 to 17:00, a break at 420 minutes starts at 16:00; once
  // the end moves to 13:00 the shift lasts 240 minutes and the row shows no time, but the form
  // still holds 420. keepBreaks leaves the number and order of paid breaks alone, so an index in
  // its list fits the one in the form.
  const kept = keepBreaks({ breakPeriodStartInM, paidBreaks }, times);

  // Replaces the whole list, so callers must build it from paidBreaks and not from the fitted
  // copy, or the remembered starts would be lost.
  const setPaidBreaks = (breaks: Break[]) => form.setFieldValue('paidBreaks', breaks);
  // Finds the break by its place in the list. Changing only the length of a break whose start is
  // hidden at the moment leaves that start remembered.
  const changePaidBreak = (index: number, change: Partial<Break>) =>
    setPaidBreaks(
      paidBreaks.map((one, place) => (place === index ? withChanges(one, change) : one)),
    );
  // The two kinds keep their length differently: breakTime is a Duration, whereas a paid break has
  // a number of minutes, hence the conversion when its length changes. Deleting the unpaid break
  // clears its start as well; otherwise a break added later would take over the old time.
  return (
    <>
      <Header
        icon="material-community/silverware-fork-knife"
        title={t('event:manageShift.unpaidBreak')}
        isFull={!!breakTime}
        onAdd={() =>
          form.setFieldValue(
            'breakTime',
            minutesToDuration(unpaid?.value ?? DEFAULT_BREAK_DURATION_IN_M),
          )
        }
      />
      {breakTime && (
        <BreakRow
          {...times}
          name={t('event:manageShift.unpaidBreak')}
          duration={breakTime}
          startInM={kept.breakPeriodStartInM}
          onDurationChange={(duration) => form.setFieldValue('breakTime', duration)}
          onStartChange={(startInM) => form.setFieldValue('breakPeriodStartInM', startInM)}
          onDelete={() =>
            form.setFieldValues({ breakTime: undefined, breakPeriodStartInM: undefined })
          }
        />
      )}
      <Header
        icon="custom/free-breakfast"
        title={t('event:manageShift.paidBreaks')}
        isFull={paidBreaks.length >= MAX_PAID_BREAKS}
        onAdd={() =>
          setPaidBreaks([
            ...paidBreaks,
            Object.assign(new Break(), {
              type: BreakType.BREAK,
              duration: paid?.value ?? DEFAULT_BREAK_DURATION_IN_M,
              isPaying: false,
            }),
          ])
        }
      />
      {kept.paidBreaks.map((one, index) => (
        <BreakRow
          key={index}
          {...times}
          name={t('event:manageShift.paidBreaks')}
          duration={one.durationDuration}
          startInM={one.startInM}
          onDurationChange={(duration) =>
            changePaidBreak(index, { duration: duration.as('minutes') })
          }
          onStartChange={(startInM) => changePaidBreak(index, { startInM })}
          onDelete={() => setPaidBreaks(paidBreaks.filter((_, place) => place !== index))}
        />
      ))}
    </>
  );
}

/**
 * The props of the heading above each kind of break.
 */
interface HeaderProps {
  icon: string;
  title: string;
  /** There is no room for another one. */
  isFull: boolean;
  onAdd: () => void;
}

/**
 * The button reads the same under both headings, so its label adds the title to tell the two
 * apart.
 */
function Header({ icon, title, isFull, onAdd }: HeaderProps) {
  const { t } = useTranslation();
  return (
    <FormRow icon={icon} iconMarginEnd>
      <Text style={styles.title}>{title}</Text>
      <Button
        label={`${t('add')}: ${title}`}
        variant="text"
        color="primary"
        fullWidth={false}
        icon="material-community/plus"
        disabled={isFull}
        onPress={onAdd}
      >
        {t('add')}
      </Button>
    </FormRow>
  );
}

const styles = StyleSheet.create({ title: { flex: 1 } });
