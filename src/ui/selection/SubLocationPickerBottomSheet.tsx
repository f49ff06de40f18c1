import { usePreferredLocales } from '@/model/organisation/usePreferredLocales';
import { useTranslation } from '@/i18n/useTranslation';
import { sortByText } from '@/model/collections/sortByText';
import type { SubLocation } from '@/model/organisation/SubLocation';
import { ChoiceSheet } from '../overlay/ChoiceSheet';

interface Props {
  visible: boolean;
  subLocations: readonly SubLocation[];
  selected?: SubLocation;
  valueChanged: (subLocation: SubLocation) => void;
  onDismiss: () => void;
}

export function SubLocationPickerBottomSheet({
  subLocations,
  selected,
  valueChanged,
  ...sheet
}: Props) {
  const { t, i18n } = useTranslation();
  const preferredLocales = usePreferredLocales();
  const label = (subLocation: SubLocation) =>
    subLocation.getAbbreviationOrName(i18n.language, preferredLocales);
  return (
    <ChoiceSheet
      {...sheet}
      title={t('tsl.sublocation')}
      options={sortByText(subLocations, label, i18n.language)}
      label={label}
      isMarked={({ _id }) => _id === selected?._id}
      onChoose={valueChanged}
    />
  );
}
