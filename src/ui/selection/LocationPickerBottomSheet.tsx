import { useTranslation } from '@/i18n/useTranslation';
import type { SimplifiedLocation } from '@/model/organisation/Location';
import { sortByText } from '@/model/collections/sortByText';
import { type PickerProps, PickerSheet } from './PickerSheet';

interface Props extends PickerProps<SimplifiedLocation> {
  locations: readonly SimplifiedLocation[];
}

const nameOf = (location: SimplifiedLocation) => location.getName();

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
