import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { Location } from '@/model/organisation/Location';
import type { DevicePosition } from '@/platform/DevicePosition';
import { LocationMap } from '@/ui/map/LocationMap';
import { ClockingReasonForm } from './ClockingReasonForm';

interface Props {
  location?: Location;
  geoPosition?: DevicePosition;
  onExplain: (explanation: { reason: string }) => void;
}

/** Asks why somebody clocks away from the workplace. */
export function OutOfZonePage({ location, geoPosition, onExplain }: Props) {
  const { t } = useTranslation();
  const { latitude, longitude, accuracy } = geoPosition?.coords ?? {};
  return (
    <View style={styles.page}>
      <View style={styles.map}>
        <LocationMap
          location={location}
          position={{ latitude, longitude, accuracy: accuracy ?? undefined }}
        />
      </View>
      <ClockingReasonForm
        title={t('clocking:outofzone_justification')}
        onSubmit={(reason) => onExplain({ reason })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 20 },
  map: { height: 240, borderRadius: 12, overflow: 'hidden' },
});
