import { useTranslation } from '@/i18n/useTranslation';
import type { Location } from '@/model/organisation/Location';
import { sortByText } from '@/model/collections/sortByText';
import { type PickerProps, PickerSheet } from './PickerSheet';

interface Props extends PickerProps<Location> {
  locations: readonly Location[];
}

const nameOf = (location: Location) => location.getName();

export function LocationPickerBottomSheet({ locations, ...picker }: Props) {
  const { t, i18n } = useTranslation();
  return (
    <PickerSheet
      {...picker}
      title={t(picker.multiple ? 'tsl.location' : 'tsl.location_plural')}
      options={sortByText(locations, nameOf, i18n.language)}
      label={nameOf}
    />
  );
}
