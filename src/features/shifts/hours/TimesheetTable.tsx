/*
 * Builds the table of paid hours from the clocking answer: worked time, breaks, preparation time
 * and premiums, each group left out when the answer lacks it. The event's own clocking record adds
 * what is needed to warn about places and to tell of corrections. Cells that can be pressed get
 * their hint and handler from explain, which puts a title and a text into state. That state mounts
 * the info dialog, and dismissing the dialog clears it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TextKey } from '@/i18n/TextKey';
import { formatPremium } from '@/model/formatting/formatPremium';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import { useNameOf } from '@/model/organisation/useNameOf';
import {
  EntryUpdate,
  type EventClockingEntry,
} from '@/model/scheduling/clocking/EventClockingEntry';
import type {
  ClockingResponseEntry,
  GetClockingResponse,
} from '@/model/scheduling/clocking/GetClockingResponse';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { EventDetailInfoDialog, type Explanation } from './EventDetailInfoDialog';
import { TableCell, TableRow } from './TableRow';
import { useShiftClock } from './useShiftClock';

interface Props {
  event: ScheduleEvent;
  clocking: GetClockingResponse;
}

/**
 * Marks the totals that can be pressed for an explanation.
 */
const HELP = 'material-community/help-circle-outline';

/** What the service has changed by its own rules; what people have entered needs no explanation. */
const corrections: Partial<Record<EntryUpdate, TextKey>> = {
  [EntryUpdate.ROUNDING]: 'event:detail.updatedByTypes.rounding',
  [EntryUpdate.AUTO_ADJUSTMENT]: 'event:detail.updatedByTypes.autoAdjustment',
  [EntryUpdate.AUTO_PUNCH_OUT]: 'event:detail.updatedByTypes.autoPunchOut',
};

/** What will be paid, line by line; some figures explain themselves when they are pressed. */
export function TimesheetTable({ event, clocking }: Props) {
  const { t } = useTranslation();
  const { formatDuration, formatMoney } = useLocalization();
  const nameOf = useNameOf();
  // Gives undefined for a missing time, and for 0 as well. The worked-time cells turn that into a
  // dash, while the cells of a timed break stay empty.
  const writeTime = useShiftClock(event);
  // One slot serves the whole table, so a new explanation replaces the last.
  const [explanation, setExplanation] = useState<Explanation>();
  const { workedHours, breaks, paidBreaks, preparationTime, premiums } = clocking;
  // May be undefined, in which case no warnings about places and no corrections appear.
  const punched = event.clocking;

  // Returns props to be spread into a TableCell; a cell that gets none cannot be pressed.
  const explain = (title: string, info: string) => ({
    hint: title,
    onPress: () => setExplanation({ title, info }),
  });
  // A note goes first: when a time has a note and its punch was out of the zone, a press shows the
  // note and the cell has no alert icon.
  const explainTime = (paid?: ClockingResponseEntry, entry?: EventClockingEntry) => {
    if (paid?.note) return explain(t('note'), paid.note);
    // Only an explicit false counts as outside; a missing entry or an unknown zone gives no
    // warning.
    if (entry?.inZone !== false) return undefined;
    return {
      ...explain(t('event:detail.irregularity'), t('event:text.IRREGULAR_LOCATION')),
      endIcon: 'material-community/alert-circle-outline',
    };
  };
  // Collects one line for each end of the shift that the service has changed. A rounded start with
  // an end entered by hand gives a single line; if neither was corrected the list is empty, and
  // the total cannot be pressed. The const assertions keep each pair a tuple, so that title and
  // entry have their own types.
  const corrected = [
    [t('event:detail.startCorrection'), punched?.in] as const,
    [t('event:detail.leaveCorrection'), punched?.out] as const,
  ].flatMap(([title, entry]) => {
    // An update that is not in corrections has no name here, and flatMap drops the empty list
    // returned for it.
    const name = entry?.updatedBy && corrections[entry.updatedBy];
    return name ? `${title}: ${t(name)}` : [];
  });
  // A break with only a duration shows dashes without colours for its times, and its total
  // explains the adjustment. Rows that have no times use an empty cell and a merged one, so the
  // two read as one blank field; a premium without a paid amount merges the third cell too. The
  // worked total gives up its colour when the shift has a consecutiveShiftParentId, as
  // summarizeHours does. The double negation before the preparation time keeps a 0 from being
  // rendered as loose text.
  return (
    <View style={styles.table}>
      <TableRow>
        <TableCell bold>{t('event:detail.arrival')}</TableCell>
        <TableCell bold>{t('event:detail.leave')}</TableCell>
        <TableCell bold>{t('event:detail.total')}</TableCell>
      </TableRow>
      {workedHours && (
        <TableRow icon="material/timer" label={t('event:detail.workedTime')}>
          <TableCell color={workedHours.in?.hexColor} {...explainTime(workedHours.in, punched?.in)}>
            {writeTime(workedHours.in?.at) ?? '-'}
          </TableCell>
          <TableCell
            color={workedHours.out?.hexColor}
            {...explainTime(workedHours.out, punched?.out)}
          >
            {writeTime(workedHours.out?.at) ?? '-'}
          </TableCell>
          <TableCell
            color={punched?.consecutiveShiftParentId ? undefined : workedHours.total?.hexColor}
            {...(corrected.length > 0 && {
              ...explain(t('event:detail.corrections'), corrected.join('\n')),
              startIcon: HELP,
            })}
          >
            {workedHours.total && formatDuration(workedHours.total.valueDuration)}
          </TableCell>
        </TableRow>
      )}
      {breaks?.breaksTaken.map((one, place) => (
        <TableRow key={place} icon="material/restaurant" label={t('event:detail.unpaidBreak')}>
          <TableCell color={one.durationOnly ? undefined : one.in?.hexColor}>
            {one.durationOnly ? '-' : writeTime(one.in?.at)}
          </TableCell>
          <TableCell color={one.durationOnly ? undefined : one.out?.hexColor}>
            {one.durationOnly ? '-' : writeTime(one.out?.at)}
          </TableCell>
          <TableCell
            color={breaks.total?.hexColor}
            {...(one.durationOnly && {
              ...explain(
                t('event:detail.adjustment'),
                t('event:text.IRREGULAR_AUTO_UNPAID_BREAK_AJUSTEMENT'),
              ),
              startIcon: HELP,
            })}
          >
            {one.duration && formatDuration(one.duration)}
          </TableCell>
        </TableRow>
      ))}
      {paidBreaks?.breaksTaken.map((one, place) => (
        <TableRow key={place} icon="custom/free-breakfast" label={t('event:detail.paidBreak')}>
          <TableCell color={one.in?.hexColor}>{writeTime(one.in?.at)}</TableCell>
          <TableCell color={one.out?.hexColor}>{writeTime(one.out?.at)}</TableCell>
          <TableCell color={paidBreaks.total?.hexColor}>
            {one.duration && formatDuration(one.duration)}
          </TableCell>
        </TableRow>
      ))}
      {!!preparationTime?.total?.value && (
        <TableRow icon="custom/monetization" label={t('event:detail.paidPreparationTime')}>
          <TableCell />
          <TableCell merged />
          <TableCell color={preparationTime.total.hexColor}>
            {formatDuration(preparationTime.total.valueDuration)}
          </TableCell>
        </TableRow>
      )}
      {premiums?.map((premium, place) => (
        <TableRow
          key={place}
          icon="custom/premium"
          label={nameOf(premium)}
          detail={<Text style={styles.amount}>{formatPremium(premium)}</Text>}
        >
          <TableCell />
          <TableCell merged />
          <TableCell merged={!premium.paidAmount}>
            {premium.paidAmount ? formatMoney(premium.paidAmount) : undefined}
          </TableCell>
        </TableRow>
      ))}
      {explanation && (
        <EventDetailInfoDialog {...explanation} onDismiss={() => setExplanation(undefined)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  table: { borderBottomWidth: 1, borderColor: theme.colors.grey[300] },
  amount: { fontSize: 10, color: theme.colors.grey[700] },
});
