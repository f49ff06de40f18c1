import type { ReactNode } from 'react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DayHeading } from '@/features/shifts/card/DayHeading';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import { dateFormats } from '@/model/formatting/dateFormats';
import { useLocalization } from '@/model/formatting/useLocalization';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { useDialogsContext } from '@/http/DialogsContext';
import { EmptyState } from '@/ui/display/EmptyState';
import { FormField } from '@/ui/form/FormField';
import { StayingOpen } from '@/ui/form/StayingOpen';
import { TextField } from '@/ui/form/TextField';
import { useForm, useFormValue } from '@/ui/form/useForm';
import { HeaderCheck } from '@/ui/header/HeaderCheck';
import { IconButton } from '@/ui/IconButton';
import { LongList } from '@/ui/list/LongList';
import { Screen } from '@/ui/Screen';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useCloseScreen } from '@/ui/useCloseScreen';
import { useTypedSearch } from '@/ui/useSearched';
import { SwapShiftCard } from '../SwapShiftCard';
import { toPeriod } from './dateFilter';
import { listByDay } from './listByDay';
import { SwapEventCheckboxItem, type SwapValues } from './SwapEventCheckboxItem';
import { SwapFilters, type SwapSearch } from './SwapFilters';
import { useEventsToSwap } from './useEventsToSwap';
import { usePostSwap } from './usePostSwap';

const { grey, white } = theme.colors;
const initialValues: SwapValues = { reason: '', withEventIds: [] };

/** Offers a shift in exchange for one of the colleagues' that the member ticks. */
export function EventSwapContent({ event }: { event: ScheduleEventWithRelations }) {
  const { t } = useTranslation();
  const { formatDate } = useLocalization();
  const { alert } = useDialogsContext();
  const member = useCurrentMember();
  const { zone } = event.startsAtDateTime;
  const { postSwap, isPosting } = usePostSwap(event, useCloseScreen());
  const form = useForm<SwapValues>({
    initialValues,
    validate: ({ withEventIds }) =>
      withEventIds.length ? {} : { withEventIds: t('event:swap.formError') },
    onSubmit: postSwap,
  });

  const [search, setSearch] = useState<SwapSearch>({ text: '', dates: {} });
  const { eventsToSwap, read } = useEventsToSwap(
    event._id,
    { q: useTypedSearch(search.text), ...toPeriod(search.dates) },
    useFormValue(form, 'withEventIds'),
  );
  const nameOf = (day: typeof event.startsAtDateTime) =>
    formatDate(day, dateFormats.fullWithWeekday);
  return (
    <Screen>
      <HeaderCheck
        label={t('event:recurrence.action.REQUEST_SWAP')}
        loading={isPosting}
        onPress={() => void form.submitForm()}
      />
      {isPosting && <StayingOpen />}
      <LongList
        data={eventsToSwap && listByDay(eventsToSwap, zone)}
        read={read}
        keyOf={({ day, event: offered }) => offered?._id ?? `${day.toMillis()}`}
        typeOf={({ event: offered }) => (offered ? 'event' : 'day')}
        isSticky={({ event: offered }) => !offered}
        renderRow={({ day, event: offered }) =>
          offered ? (
            <SwapEventCheckboxItem event={offered} form={form} />
          ) : (
            <View style={styles.day}>
              <DayHeading>{nameOf(day)}</DayHeading>
            </View>
          )
        }
        hasLowFields
        header={
          <>
            <Band>{`${t('event:swap.swapShift')}:`}</Band>
            <View style={styles.own}>
              <Text weight="bold">{nameOf(event.startsAtDateTime)}</Text>
              <SwapShiftCard event={event} showName={event.memberId !== member?._id} />
              <FormField form={form} name="reason">
                <TextField
                  multiline
                  textAffix={`${t('common:fields.reason')} (${t('common:optional').toLowerCase()})`}
                  placeholder={t('event:swap.reasonPlaceholder')}
                  extraProps={{ autoCorrect: false, spellCheck: false }}
                />
              </FormField>
            </View>
            <Band
              action={
                <IconButton
                  icon="material-community/information-outline"
                  label={t('event:swap.infoTitle')}
                  onPress={() =>
                    alert(undefined, {
                      title: t('event:swap.infoTitle'),
                      message: t('event:swap.infoContent'),
                      variant: 'info',
                    })
                  }
                />
              }
            >
              {t('event:swap.suggested')}
            </Band>
            <SwapFilters search={search} zone={zone} onChange={setSearch} />
          </>
        }
        empty={
          <EmptyState
            stats="swap"
            title={t('event:swap.noResultTitle')}
            subtitle={t('event:swap.noResult')}
          />
        }
      />
      <FormField form={form} name="withEventIds" errorStyle={styles.missing}>
        {null}
      </FormField>
    </Screen>
  );
}

interface BandProps {
  children: string;
  action?: ReactNode;
}

const Band = ({ children, action }: BandProps) => (
  <View style={styles.band}>
    <Text role="heading" weight="bold" style={styles.title}>
      {children}
    </Text>
    {action}
  </View>
);

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingStart: 16,
    paddingEnd: 8,
    backgroundColor: grey[100],
  },
  title: { flex: 1 },
  own: { gap: 10, padding: 16 },
  // Shifts scroll away below it.
  day: { backgroundColor: white },
  missing: { padding: 16, marginTop: 0, textAlign: 'center' },
});
