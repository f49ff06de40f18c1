/*
 * Shows a clocked point on a map beside the shift's workplace, in a dialog driven by its coords:
 * the parent opens it by passing a point and closes it by clearing that point in onDismiss.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { Location } from '@/model/organisation/Location';
import type { ClockingResponseEntry } from '@/model/scheduling/clocking/GetClockingResponse';
import { LocationMap } from '@/ui/map/LocationMap';
import { Dialog } from '@/ui/overlay/Dialog';

export type ClockedPoint = Pick<ClockingResponseEntry, 'latitude' | 'longitude' | 'accuracy'>;

interface Props {
  /** The dialog shows while there are some. */
  coords?: ClockedPoint;
  /**
   * The map is drawn only when this is given; the dialog opens either way.
   */
  eventLocation?: Location;
  onDismiss: () => void;
}

/** Where the member stood when clocking, beside the workplace. */
export function EventDetailLocationMapDialog({ coords, eventLocation, onDismiss }: Props) {
  const { t } = useTranslation();
  // Comes after the hook, so that the hook runs on every render whether the dialog shows or not.
  if (!coords) return null;
  return (
    <Dialog
      visible
      title={t('event:detail.location')}
      primaryActionText={t('close')}
      confirmAction={onDismiss}
      onDismiss={onDismiss}
    >
      <View style={styles.map}>
        {eventLocation && <LocationMap location={eventLocation} position={coords} />}
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({ map: { height: 240, borderRadius: 8, overflow: 'hidden' } });
