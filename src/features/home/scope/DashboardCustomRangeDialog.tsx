import { DateTime } from 'luxon';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { dateFormats } from '@/model/organisation/formatting/dateFormats';
import { useLocalization } from '@/model/organisation/formatting/useLocalization';
import { Button } from '@/ui/Button';
import { DatePicker } from '@/ui/controls/DatePicker';
import { SelectField } from '@/ui/controls/SelectField';
import { AlertBanner } from '@/ui/display/AlertBanner';
import { FormDialog, FormDialogActions, FormDialogContent } from '@/ui/overlay/FormDialog';
import { Text } from '@/ui/Text';
import { type ChosenRange, judgeRange, LONGEST_RANGE } from './judgeRange';

interface Props {
  isVisible: boolean;
  /** Gets the days only when they make a range. */
  onClose: (range?: Required<ChosenRange>) => void;
}

/** Asks for two days, anew each time. */
export function DashboardCustomRangeDialog({ isVisible, onClose }: Props) {
  const { t } = useTranslation();
  const { formatDate } = useLocalization();
  const [{ from, to }, setRange] = useState<ChosenRange>({});
  const [picking, setPicking] = useState<keyof ChosenRange>();
  const verdict = judgeRange({ from, to });

  const close = (range?: Required<ChosenRange>) => {
    setRange({});
    onClose(range);
  };
  const confirm = () => close(from && to && verdict === 'acceptable' ? { from, to } : undefined);
  const nameOf = (date?: DateTime) => date && formatDate(date, dateFormats.mediumWithWeekday);
  return (
    <FormDialog
      isVisible={isVisible}
      title={t('dashboard:selectCustomTimeRange.title')}
      onBackdropPress={confirm}
    >
      <FormDialogContent>
        <View style={styles.fields}>
          <SelectField
            title={t('expenses:create.date')}
            label={nameOf(from)}
            placeholder={t('common:selectDate')}
            onPress={() => setPicking('from')}
          />
          <SelectField
            title={t('expenses:create.date')}
            label={nameOf(to)}
            placeholder={t('common:selectDate')}
            onPress={() => setPicking('to')}
          />
          {verdict === 'inverted' && (
            <AlertBanner severity="error">
              <Text role="alert">{t('dashboard:selectCustomTimeRange.invalidRange')}</Text>
            </AlertBanner>
          )}
          {verdict === 'tooLong' && (
            <AlertBanner severity="error">
              <Text role="alert">
                {t('dashboard:selectCustomTimeRange.rangeTooLong', { days: LONGEST_RANGE })}
              </Text>
            </AlertBanner>
          )}
        </View>
        <DatePicker
          key={picking}
          isVisible={!!picking}
          date={(picking === 'from' ? from : to)?.toJSDate()}
          minimumDate={picking === 'to' ? from?.toJSDate() : undefined}
          maximumDate={picking === 'from' ? to?.toJSDate() : undefined}
          onConfirm={(date) => {
            if (picking) setRange({ from, to, [picking]: DateTime.fromJSDate(date) });
            setPicking(undefined);
          }}
          onCancel={() => setPicking(undefined)}
        />
      </FormDialogContent>
      <FormDialogActions>
        <Button variant="outlined" color="neutral" onPress={() => close()}>
          {t('common:cancel')}
        </Button>
        <Button disabled={verdict !== 'acceptable'} onPress={confirm}>
          {t('common:confirm')}
        </Button>
      </FormDialogActions>
    </FormDialog>
  );
}

const styles = StyleSheet.create({ fields: { gap: 12 } });
