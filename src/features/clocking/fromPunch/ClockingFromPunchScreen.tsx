import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useRead } from '@/http/useRead';
import { useTranslation } from '@/i18n/useTranslation';
import { useSubLocations } from '@/model/organisation/lists/useSubLocations';
import type { Skill } from '@/model/organisation/Skill';
import { type ClockingFromPunchParams, ClockingFromPunchRoute } from '@/routes/clocking';
import type { ScreenProps } from '@/routes/main';
import { FieldRow } from '@/ui/form/FieldRow';
import { FormSubmitContext } from '@/ui/form/FormSubmitContext';
import { isSameValue } from '@/ui/form/isSameValue';
import { TextField } from '@/ui/form/TextField';
import { useForm, useFormValue } from '@/ui/form/useForm';
import { Screen } from '@/ui/Screen';
import { Text } from '@/ui/Text';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { ConfirmButton } from '../ConfirmButton';
import { geolocationService } from '../geolocationService';
import { sendPunch } from '../punch/sendPunch';
import { useClock } from '../punch/useClock';
import { WorkplaceRows } from '../workplace/WorkplaceRows';
import { checkWorkplace } from '../workplace/checkWorkplace';
import { memberLocationsQuery, useUsualWorkplace } from '../workplace/workplaceLists';
import { type UnplannedShift, useCreateFromPunch } from './useCreateFromPunch';

type Props = ScreenProps<ClockingFromPunchParams, ClockingFromPunchRoute.FromPunch>;

const isPunchDisabled = ({ clockingSettings }: Skill) => !clockingSettings?.enabled;

const { FromPunch, CustomForm, Irregularity } = ClockingFromPunchRoute;

/** Starts a shift that nobody has planned, and clocks in on it. */
export default function ClockingFromPunchScreen({ navigation }: Props) {
  const { t } = useTranslation();
  const workplace = useUsualWorkplace();
  const { data: locations, isLoading: isLoadingLocations } = useRead(memberLocationsQuery);
  /** Is there already when the punch did not succeed: it is not created twice. */
  const created = useRef<{ values: UnplannedShift; shift: ScheduleEvent }>(undefined);

  const { clock, isClocking } = useClock({
    openForm: (form) => navigation.navigate(CustomForm, form),
    leaveForm: () => navigation.popTo(FromPunch),
    openIrregularity: (irregularity) => navigation.replace(Irregularity, irregularity),
  });
  const clockIn = (shift: ScheduleEvent, at: number) =>
    void clock('in', shift, async () => {
      const location = locations?.find(({ _id }) => _id === shift.locationId);
      const place = location?.geoLocationEnabled
        ? await geolocationService.getLocation()
        : undefined;
      return sendPunch({ kind: 'in', eventId: shift._id, at, place });
    });
  const { run: create, isRunning: isCreating } = useCreateFromPunch((shift, values) => {
    created.current = { values, shift };
    clockIn(shift, shift.startsAt);
  });

  const form = useForm<UnplannedShift>({
    initialValues: { ...workplace, note: '' },
    validate: checkWorkplace,
    onSubmit: (values) => {
      const known = created.current;
      return known && isSameValue(known.values, values)
        ? clockIn(known.shift, Date.now())
        : create(values);
    },
  });
  // An only sub-location that came after the shift would make another shift of the next attempt.
  const { isLoading: isLoadingAreas } = useSubLocations(useFormValue(form, 'locationId'));
  return (
    <Screen scroll style={styles.page}>
      <Text size={16} style={styles.header}>
        {t('clocking:fromPunch.header')}
      </Text>
      <FormSubmitContext value={form.submitForm}>
        <WorkplaceRows
          form={form}
          setting="emplCanCreateFromPunchEvent"
          getIsDisabled={isPunchDisabled}
        />
        <FieldRow form={form} name="note" icon="material-community/note-outline">
          <TextField multiline textAffix={t('note')} />
        </FieldRow>
      </FormSubmitContext>
      <ConfirmButton
        loading={isCreating || isClocking || isLoadingLocations || isLoadingAreas}
        onPress={form.submitForm}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { padding: 16 }, header: { marginBottom: 16 } });
