import { StyleSheet, View } from 'react-native';
import { useCloseAfterAlert } from '@/features/shifts/events/useCloseAfterAlert';
import { useFailure } from '@/http/useFailure';
import { useTranslation } from '@/i18n/useTranslation';
import { PermissionCode, ResourceTypeCode } from '@/model/account/PermissionRole';
import { useClientConfig } from '@/model/account/SessionContext';
import { useLocalization } from '@/model/formatting/useLocalization';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { keyPremiums } from '@/model/scheduling/premium/keyPremiums';
import { lengthBetweenTimes, minutesToDuration } from '@/model/time/instants';
import { usePermissions } from '@/session/company/usePermissions';
import { useShowError } from '@/http/useShowError';
import { LabeledSwitch } from '@/ui/controls/LabeledSwitch';
import { TimeTile } from '@/ui/controls/TimeTile';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { HeaderCheck } from '@/ui/header/HeaderCheck';
import { Screen } from '@/ui/Screen';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useCloseSaved } from '@/ui/useCloseSaved';
import { useNow } from '@/ui/useNow';
import { AdjustClockingSummary } from './AdjustClockingSummary';
import { arriveAt, leaveAt } from './adjustedHours';
import { ComparisonRow } from './ComparisonRow';
import { MinutesTile } from './MinutesTile';
import { PremiumAmountField } from './PremiumAmountField';
import { useAdjustment } from './useAdjustment';
import { isOver, useSaveAdjustment } from './useSaveAdjustment';

const PREPARATION_TIME_CHOICES = [0, 5, 10, 15, 30, 45, 60, 120];

const { grey, white } = theme.colors;

/** Corrects what a shift pays, and shows at once what comes of it. */
export function AdjustClockingForm({ event }: { event: ScheduleEvent }) {
  const { t } = useTranslation();
  const closeAfterAlert = useCloseAfterAlert();
  const showError = useShowError();
  const { formatDuration, formatTime } = useLocalization();
  const { breakPeriodsInM } = useClientConfig() ?? {};
  const { getHasPermission } = usePermissions();
  const canEditPremiums = getHasPermission(PermissionCode.EDIT_FINANCE, ResourceTypeCode.EVENT);
  const now = useNow();
  const adjustment = useAdjustment(event, canEditPremiums);
  const { preview, shown, hours, change } = adjustment;
  const { clocking, settings } = event;
  const shiftIsOver = isOver(event, now);

  useFailure(preview, (failure) => {
    if (shown) return;
    showError(failure);
    closeAfterAlert();
  });

  const { save: send, isRunning } = useSaveAdjustment(event, adjustment, useCloseSaved());

  if (!shown) return <NotLoaded {...preview} />;
  const save = () => {
    // What is saved is what was shown: where nothing could be, the reason is.
    if (preview.data) return void send();
    showError(preview.error);
    void preview.refresh();
  };
  const writeLength = (minutes = 0) => formatDuration(minutesToDuration(minutes));
  const notYet = t('clocking:adjustClocking.fieldDisabledDescription');
  const amounts = new Map(keyPremiums(shown.premiums));
  const breakChoices = breakPeriodsInM ?? [];
  return (
    <Screen scroll isBusy={isRunning} backgroundColor={grey[100]} style={styles.page}>
      <HeaderCheck
        label={t('save')}
        loading={isRunning || (!preview.data && !preview.error)}
        onPress={save}
      />
      <View style={styles.plan}>
        <LabeledSwitch
          value={adjustment.adjustment.applySchedule}
          onValueChange={adjustment.toggleApplySchedule}
        >
          {t('clocking:adjustClocking.applyScheduledInfo')}
        </LabeledSwitch>
      </View>
      <ComparisonRow
        icon="material-community/timer-outline"
        title={t('clocking:adjustClocking.plannedArrivalTime')}
        label={formatTime(event.startsAtDateTime)}
      >
        <TimeTile
          title={t('clocking:adjustClocking.arrivalTime')}
          time={hours.inAt}
          onPick={(minutes) => change(arriveAt(hours, minutes, event.startsAtDateTime))}
        />
      </ComparisonRow>
      {shiftIsOver ? (
        <>
          <ComparisonRow
            icon="material-community/silverware-fork-knife"
            title={t('clocking:adjustClocking.unpaidBreaks')}
            label={writeLength(clocking?.getBreakDurationInM())}
          >
            <MinutesTile
              title={t('clocking:adjustClocking.unpaidBreaks')}
              minutes={hours.breakTime}
              choices={breakChoices}
              onChange={(breakTime) => change({ breakTime })}
            />
          </ComparisonRow>
          <ComparisonRow
            icon="custom/free-breakfast"
            title={t('clocking:adjustClocking.paidBreaks')}
            label={writeLength(clocking?.getExpectedPaidBreakDurationInM())}
          >
            <MinutesTile
              title={t('clocking:adjustClocking.paidBreaks')}
              minutes={hours.paidBreakTime}
              choices={breakChoices}
              onChange={(paidBreakTime) => change({ paidBreakTime })}
            />
          </ComparisonRow>
        </>
      ) : (
        <ComparisonRow
          icon="custom/free-breakfast"
          title={t('clocking:adjustClocking.breakTime')}
          label={notYet}
        />
      )}
      {canEditPremiums &&
        keyPremiums(event.premiums).map(([key, premium]) => (
          <PremiumAmountField
            key={key}
            premium={premium}
            amount={amounts.get(key)?.paidAmount}
            shiftIsOver={shiftIsOver}
            isToCome={!preview.data}
            onChange={(amount) => adjustment.changePremium(key, amount)}
          />
        ))}
      <ComparisonRow
        icon="material-community/timer-outline"
        title={t(
          shiftIsOver
            ? 'clocking:adjustClocking.plannedPreparationTime'
            : 'clocking:adjustClocking.preparationTime',
        )}
        label={shiftIsOver ? writeLength(settings?.extraPaidTimeInM) : notYet}
      >
        {shiftIsOver && (
          <MinutesTile
            title={t('clocking:adjustClocking.preparationTime')}
            minutes={hours.extraPaidTime}
            choices={PREPARATION_TIME_CHOICES}
            onChange={(extraPaidTime) => change({ extraPaidTime })}
          />
        )}
      </ComparisonRow>
      <ComparisonRow
        icon="material-community/timer-outline"
        title={t(
          shiftIsOver
            ? 'clocking:adjustClocking.plannedDepartureTime'
            : 'clocking:adjustClocking.departureTime',
        )}
        label={shiftIsOver ? formatTime(event.endsAtDateTime) : notYet}
      >
        {shiftIsOver && (
          <TimeTile
            title={t('clocking:adjustClocking.departureTime')}
            time={hours.outAt}
            proposed={now.setZone(hours.inAt.zone)}
            onPick={(minutes) => change(leaveAt(hours, minutes))}
          />
        )}
      </ComparisonRow>
      {shiftIsOver && hours.outAt && (
        <Text size={12} color={grey[700]} style={styles.length}>
          {`(${formatDuration(lengthBetweenTimes(hours.inAt, hours.outAt))})`}
        </Text>
      )}
      {shiftIsOver && (
        <AdjustClockingSummary event={event} preview={shown} isOutdated={!preview.data} />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12, padding: 16 },
  length: { marginTop: -8, textAlign: 'right' },
  plan: { paddingHorizontal: 12, borderRadius: 8, backgroundColor: white },
});
