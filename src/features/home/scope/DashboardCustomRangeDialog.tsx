import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { dateFormats } from '@/model/formatting/dateFormats';
import { Button } from '@/ui/Button';
import { DayTile } from '@/ui/controls/DayTile';
import { AlertBanner } from '@/ui/display/AlertBanner';
import { FormDialog, FormDialogActions, FormDialogContent } from '@/ui/overlay/FormDialog';
import { LiveText } from '@/ui/LiveText';
import { useToday } from '@/ui/useNow';
import { type ChosenRange, judgeRange, LONGEST_RANGE } from './judgeRange';

interface Props {
  isVisible: boolean;
  /** Gets the days only when they make a range. */
  onClose: (range?: Required<ChosenRange>) => void;
}

/** Asks for two days, anew each time. */
export function DashboardCustomRangeDialog({ isVisible, onClose }: Props) {
  const { t } = useTranslation();
  const [{ from, to }, setRange] = useState<ChosenRange>({});
  const today = useToday();
  const verdict = judgeRange({ from, to });

  const close = (range?: Required<ChosenRange>) => {
    setRange({});
    onClose(range);
  };
  const confirm = () => close(from && to && verdict === 'acceptable' ? { from, to } : undefined);
  const tile = {
    hasArrow: true,
    placeholder: t('common:selectDate'),
    format: dateFormats.mediumWithWeekday,
  };
  return (
    <FormDialog
      isVisible={isVisible}
      title={t('dashboard:selectCustomTimeRange.title')}
      onBackdropPress={confirm}
    >
      <FormDialogContent>
        <View style={styles.fields}>
          <DayTile
            {...tile}
            title={t('common:fields.startDate')}
            day={from}
            latest={to}
            onPick={(day) => setRange({ from: today.set(day), to })}
          />
          <DayTile
            {...tile}
            title={t('common:fields.endDate')}
            day={to}
            earliest={from}
            onPick={(day) => setRange({ from, to: today.set(day) })}
          />
          {verdict === 'inverted' && (
            <AlertBanner severity="error">
              <LiveText role="alert">{t('dashboard:selectCustomTimeRange.invalidRange')}</LiveText>
            </AlertBanner>
          )}
          {verdict === 'tooLong' && (
            <AlertBanner severity="error">
              <LiveText role="alert">
                {t('dashboard:selectCustomTimeRange.rangeTooLong', { days: LONGEST_RANGE })}
              </LiveText>
            </AlertBanner>
          )}
        </View>
      </FormDialogContent>
      <FormDialogActions>
        <Button variant="outlined" color="neutral" onPress={() => close()}>
          {t('common:cancel')}
        </Button>
        <Button color="primary" disabled={verdict !== 'acceptable'} onPress={confirm}>
          {t('common:confirm')}
        </Button>
      </FormDialogActions>
    </FormDialog>
  );
}

const styles = StyleSheet.create({ fields: { gap: 12 } });
