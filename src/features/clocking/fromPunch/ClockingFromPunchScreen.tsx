import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useShowCreated } from '@/features/shifts/events/useShowCreated';
import { useRead } from '@/http/useRead';
import { useTranslation } from '@/i18n/useTranslation';
import { useSubLocations } from '@/model/organisation/lists/useSubLocations';
import type { Location } from '@/model/organisation/Location';
import type { Skill } from '@/model/organisation/Skill';
import { ClockInIssueType } from '@/model/scheduling/clocking/ClockingProblem';
import type { DevicePosition } from '@/platform/DevicePosition';
import { type ClockingFromPunchParams, ClockingFromPunchRoute } from '@/routes/clocking';
import type { ScreenProps } from '@/routes/main';
import { FieldRow } from '@/ui/form/FieldRow';
import { FormSubmitContext } from '@/ui/form/FormSubmitContext';
import { isSameValue } from '@/ui/form/isSameValue';
import { TextField } from '@/ui/form/TextField';
import { useForm, useFormState, useFormValue } from '@/ui/form/useForm';
import { ClosedByButtons } from '@/ui/header/ClosedByButtons';
import { Screen } from '@/ui/Screen';
import { Text } from '@/ui/Text';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { ConfirmButton } from '../ConfirmButton';
import { geolocationService } from '../geolocationService';
import { judgePlace } from '../home/judgePlace';
import { idOfIssue } from '../punch/issues';
import { instanceOfGeoPosition, type PunchPlace } from '../punch/punchPlace';
import { sendPunch } from '../punch/sendPunch';
import { LONGEST_WAIT, useClock } from '../punch/useClock';
import { usePlaceAlert } from '../punch/usePlaceAlert';
import { WorkplaceRows } from '../workplace/WorkplaceRows';
import { checkWorkplace } from '../workplace/checkWorkplace';
import { memberLocationsQuery, useUsualWorkplace } from '../workplace/workplaceLists';
import { type UnplannedShift, useCreateFromPunch } from './useCreateFromPunch';

type Props = ScreenProps<ClockingFromPunchParams, ClockingFromPunchRoute.FromPunch>;

const isPunchDisabled = ({ clockingSettings }: Skill) => !clockingSettings?.enabled;

const isOutside = (location: Location, place: PunchPlace): place is DevicePosition =>
  instanceOfGeoPosition(place) &&
  judgePlace(location, { position: place, fixes: 1, isSettled: true }) === 'outside';

const { FromPunch, CustomForm, Irregularity, OutOfZone } = ClockingFromPunchRoute;

/** Starts a shift that nobody has planned, and clocks in on it. */
export default function ClockingFromPunchScreen({ navigation }: Props) {
  const { t } = useTranslation();
  const workplace = useUsualWorkplace();
  const { data: locations, isLoading: isLoadingLocations } = useRead(memberLocationsQuery);
  const showPlaceAlert = usePlaceAlert();
  const showCreated = useShowCreated();
  const place = useRef<PunchPlace>(undefined);
  /** Whether somebody without a position was told what to do about it. */
  const isTold = useRef(false);
  const excuse = useRef<{ reason: string }>(undefined);
  /** Is there already when the punch did not succeed. */
  const created = useRef<{ values: UnplannedShift; shift: ScheduleEvent }>(undefined);

  const { clock, isClocking } = useClock({
    openForm: (form) => navigation.navigate(CustomForm, form),
    leaveForm: () => navigation.popTo(FromPunch),
    openIrregularity: (irregularity) => navigation.replace(Irregularity, irregularity),
  });
  function clockIn(shift: ScheduleEvent, at: number) {
    const issueId = idOfIssue({ event: shift, type: ClockInIssueType.GEO_LOCATION });
    const explanations = excuse.current && { [issueId]: excuse.current };
    const punch = {
      kind: 'in',
      eventId: shift._id,
      at,
      place: place.current,
      explanations,
    } as const;
    return clock('in', shift, () => sendPunch(punch));
  }
  const { run: create, isRunning: isCreating } = useCreateFromPunch((shift, values) => {
    created.current = { values, shift };
    void clockIn(shift, shift.startsAt);
  });
  function begin(values: UnplannedShift) {
    const known = created.current;
    if (!known) return create(values);
    if (!isSameValue(known.values, values)) showCreated(known.shift);
    // Not waited for: it never ends for whoever goes back from its questions, and the form would stay busy.
    void clockIn(known.shift, Date.now());
    return undefined;
  }

  const form = useForm<UnplannedShift>({
    initialValues: { ...workplace, note: '' },
    validate: checkWorkplace,
    onSubmit: async (values) => {
      const location = locations?.find(({ _id }) => _id === values.locationId);
      if (!location?.geoLocationEnabled) {
        place.current = undefined;
        return begin(values);
      }
      const found = await geolocationService.getLocation();
      if (!navigation.isFocused()) return undefined;
      place.current = found;
      // Whoever would rather not say why, or where, is not absent from a shift that they never began.
      if (!instanceOfGeoPosition(found) && !isTold.current) {
        isTold.current = true;
        return showPlaceAlert(found);
      }
      if (excuse.current || !isOutside(location, found)) return begin(values);
      const askedAt = Date.now();
      return navigation.navigate(OutOfZone, {
        location,
        geoPosition: found,
        onExplain: (explanation) => {
          navigation.popTo(FromPunch);
          // By then the person may be at the workplace, for a shift that is planned.
          if (Date.now() > askedAt + LONGEST_WAIT) return;
          excuse.current = explanation;
          void begin(values);
        },
      });
    },
  });
  const { isSubmitting } = useFormState(form);
  // An only sub-location that came after the shift would make another shift of the next attempt.
  const { isLoading: isLoadingAreas } = useSubLocations(useFormValue(form, 'locationId'));
  return (
    <Screen scroll isBusy={isCreating} style={styles.page}>
      <ClosedByButtons />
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
        loading={isSubmitting || isCreating || isClocking || isLoadingLocations || isLoadingAreas}
        onPress={form.submitForm}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { padding: 16 }, header: { marginBottom: 16 } });
