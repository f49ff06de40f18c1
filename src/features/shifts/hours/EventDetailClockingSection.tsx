import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { EntryUpdate } from '@/model/scheduling/clocking/EventClockingEntry';
import type {
  ClockingResponseBreak,
  ClockingResponseEntry,
  GetClockingResponse,
} from '@/model/scheduling/clocking/GetClockingResponse';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { TextLink } from '@/ui/TextLink';
import { type ClockedPoint, EventDetailLocationMapDialog } from './EventDetailLocationMapDialog';
import { HoursRow, HoursRows, HoursValue } from './HoursRow';
import { HoursSection } from './HoursSection';
import { ClockingHeaderType } from './summarizeHours';
import { useShiftClock } from './useShiftClock';

interface Props {
  event: ScheduleEventWithRelations;
  clocking: GetClockingResponse;
}

/** What the member has punched, and where. */
export function EventDetailClockingSection({ event, clocking }: Props) {
  const { t } = useTranslation();
  const writeTime = useShiftClock(event);
  const [mapTarget, setMapTarget] = useState<ClockedPoint>();
  const { workedHours, breaks, paidBreaks } = clocking;
  const { in: start, out: end } = workedHours ?? {};
  const isLocated =
    !!event.location?.geoLocationEnabled &&
    (workedHours?.checkHasPosition() ||
      workedHours?.unknownClockInPosition() ||
      workedHours?.unknownClockOutPosition());

  const writeEnd = () => {
    if (end?.originalAt) return writeTime(end.originalAt);
    if (end?.at)
      return end.updatedBy === EntryUpdate.AUTO_PUNCH_OUT ? t('event:detail.autoPunchOut') : '-';
    return start?.at ? t('clocking:timerstatus_working') : '-';
  };
  const showPunch = (label: string, entry?: ClockingResponseEntry) => (
    <HoursValue
      label={label}
      value={writeTime(entry?.originalAt) ?? '-'}
      color={entry?.hexOriginalColor}
    />
  );
  const showBreaks = (
    taken: readonly ClockingResponseBreak[] | undefined,
    icon: string,
    label: string,
  ) =>
    taken?.map((one, place) => (
      <HoursRow key={icon + place} icon={icon}>
        {showPunch(label, one.in)}
        {showPunch(t('event:detail.endBreak'), one.out)}
      </HoursRow>
    ));
  return (
    <HoursSection event={event} clocking={clocking} clockingType={ClockingHeaderType.Clocking}>
      <HoursRows>
        <HoursRow icon="material/timer">
          <HoursValue
            label={t('event:detail.startClocking')}
            value={writeTime(start?.originalAt) ?? '-'}
            color={start?.hexOriginalColor}
            note={start?.note}
          />
          <HoursValue
            label={t('event:detail.endClocking')}
            value={writeEnd()}
            color={end?.hexOriginalColor}
            note={end?.note}
          />
        </HoursRow>
        {showBreaks(breaks?.breaksTaken, 'material/restaurant', t('event:detail.startUnpaidBreak'))}
        {showBreaks(
          paidBreaks?.breaksTaken,
          'custom/free-breakfast',
          t('event:detail.startPaidBreak'),
        )}
        {isLocated && (
          <HoursRow icon="material/location-on">
            <ClockedPlace label={t('event:detail.arrival')} entry={start} onOpen={setMapTarget} />
            {(end?.distance != null || !!end?.at) && (
              <ClockedPlace label={t('event:detail.leave')} entry={end} onOpen={setMapTarget} />
            )}
          </HoursRow>
        )}
      </HoursRows>
      <EventDetailLocationMapDialog
        coords={mapTarget}
        eventLocation={event.location}
        onDismiss={() => setMapTarget(undefined)}
      />
    </HoursSection>
  );
}

interface PlaceProps {
  label: string;
  entry?: ClockingResponseEntry;
  onOpen: (point: ClockedPoint) => void;
}

function ClockedPlace({ label, entry, onOpen }: PlaceProps) {
  const { t } = useTranslation();
  const { distance, distanceInKilometers, latitude, longitude, accuracy } = entry ?? {};
  if (distance == null)
    return (
      <HoursValue
        label={label}
        value={t('event:detail.unknownLocation')}
        color={entry?.hexZoneColor}
      />
    );
  const writeDistance = () => {
    if (distance > 1000)
      return t('event:detail.locTooFarKilometers', { value: distanceInKilometers });
    if (distance > 0) return t('event:detail.locTooFarMeters', { value: distance });
    return t('event:detail.locInZone');
  };
  return (
    <HoursValue
      label={label}
      value={writeDistance()}
      color={entry?.hexZoneColor}
      note={entry?.zoneReason}
    >
      <TextLink style={styles.link} onPress={() => onOpen({ latitude, longitude, accuracy })}>
        {t('event:detail.viewLocation')}
      </TextLink>
    </HoursValue>
  );
}

const styles = StyleSheet.create({ link: { paddingVertical: 12 } });
