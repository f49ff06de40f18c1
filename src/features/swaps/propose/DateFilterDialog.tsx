import { DateTime } from 'luxon';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { CalendarDay } from '@/model/time/dates';
import { Button } from '@/ui/Button';
import { DayTile } from '@/ui/controls/DayTile';
import { Choice } from '@/ui/controls/Choice';
import { FormDialog, FormDialogActions, FormDialogContent } from '@/ui/overlay/FormDialog';
import { TileRow } from '@/ui/layout/TileRow';
import { DateFilterMode, type DateFilterValue, endOn, modeOf, startOn } from './dateFilter';

const { SINGLE, RANGE } = DateFilterMode;

interface Props {
  visible: boolean;
  title: string;
  value: DateFilterValue;
  /** Whose days are meant. */
  zone: DateTime['zone'];
  onEditValue: (value: DateFilterValue) => void;
  onDismiss: () => void;
}

/** What is chosen in each mode; it stays while the dialog is closed. */
type Choice = {
  value: DateFilterValue;
  mode: DateFilterMode;
  single: DateFilterValue;
  range: DateFilterValue;
};

function read(value: DateFilterValue): Choice {
  const mode = modeOf(value);
  return {
    value,
    mode,
    single: mode === SINGLE ? value : {},
    range: mode === RANGE ? value : {},
  };
}

/** Asks for a day, or for the first and the last of several. */
export function DateFilterDialog({ visible, title, value, zone, onEditValue, onDismiss }: Props) {
  const { t } = useTranslation();
  const [choice, setChoice] = useState<Choice>(() => read(value));
  if (choice.value !== value) setChoice(read(value));
  const { mode, single, range } = choice;
  const today = DateTime.now().setZone(zone);
  const chosen = mode === SINGLE ? single : range;
  const isComplete = mode !== DateFilterMode.ALL && modeOf(chosen) === mode;

  const change = (to: Partial<Choice>) => setChoice({ ...choice, ...to });
  const inZone = (day: CalendarDay) => DateTime.fromObject(day, { zone });
  return (
    <FormDialog isVisible={visible} title={title} onBackdropPress={onDismiss}>
      <FormDialogContent>
        <View role="radiogroup" style={styles.rows}>
          <Row
            label={t('common:fields.date')}
            isOn={mode === SINGLE}
            onPress={() => change({ mode: SINGLE })}
          >
            <DayTile
              title={t('common:fields.date')}
              day={single.startDate}
              earliest={today}
              onPick={(day) => change({ mode: SINGLE, single: { startDate: inZone(day) } })}
            />
          </Row>
          <Row
            label={`${t('common:fields.startDate')} - ${t('common:fields.endDate')}`}
            isOn={mode === RANGE}
            onPress={() => change({ mode: RANGE })}
          >
            <DayTile
              title={t('common:fields.startDate')}
              day={range.startDate}
              earliest={today}
              onPick={(day) => change({ mode: RANGE, range: startOn(inZone(day), range) })}
            />
            <DayTile
              title={t('common:fields.endDate')}
              day={range.endDate}
              earliest={today}
              onPick={(day) => change({ mode: RANGE, range: endOn(inZone(day), range) })}
            />
          </Row>
        </View>
      </FormDialogContent>
      <FormDialogActions>
        <Button variant="outlined" color="neutral" onPress={onDismiss}>
          {t('common:cancel')}
        </Button>
        <Button color="primary" disabled={!isComplete} onPress={() => onEditValue(chosen)}>
          {t('common:apply')}
        </Button>
      </FormDialogActions>
    </FormDialog>
  );
}

interface RowProps {
  label: string;
  isOn: boolean;
  onPress: () => void;
  children: ReactNode;
}

const Row = ({ label, isOn, onPress, children }: RowProps) => (
  <View style={styles.row}>
    <Choice kind="radio" label={label} status={isOn ? 'checked' : 'unchecked'} onPress={onPress} />
    <TileRow>{children}</TileRow>
  </View>
);

const styles = StyleSheet.create({
  rows: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
