import { useTranslation } from '@/i18n/useTranslation';
import { openAppSettings } from '@/platform/appSettings';
import { PositionError } from '@/platform/DevicePosition';
import { readPositionAccess } from '@/platform/position';
import { useDialogsContext } from '@/http/DialogsContext';
import { useOpenSettings } from '@/session/useOpenSettings';
import { instanceOfGeoPosition, type PunchPlace } from './punchPlace';

/** Says what to do when the service does not take a punch from an unknown place. */
export function usePlaceAlert(): (place: PunchPlace) => void {
  const { t } = useTranslation();
  const { alert, confirm } = useDialogsContext();
  const openSettings = useOpenSettings();
  const look = {
    title: t('clocking:geoLocationRequired.title'),
    variant: 'warning',
    iconName: 'material/wrong-location',
  } as const;

  /** Some have allowed the app to know the position, but no more than the district. */
  async function leadToSettings() {
    const { accuracy } = await readPositionAccess();
    confirm(openSettings, {
      ...look,
      message: t(accuracy === 'Coarse' ? 'locservice.turn_on_precise' : 'locservice.turn_on'),
      okLabel: t('locservice.go_settings'),
      cancelLabel: t('locservice.turn_off'),
    });
  }

  return (place) => {
    const isOff = place && !instanceOfGeoPosition(place) && place.code !== PositionError.TIMEOUT;
    if (!isOff)
      alert(undefined, {
        ...look,
        message: t('clocking:geoLocationRequired.message'),
        okLabel: t('clocking:geoLocationRequired.okLabel'),
      });
    else if (openAppSettings) void leadToSettings();
    else alert(undefined, { ...look, message: t('locservice.turn_on') });
  };
}
