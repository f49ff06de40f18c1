import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocations } from '@/model/organisation/lists/useLocations';
import type { SimplifiedLocation } from '@/model/organisation/Location';
import { sortByText } from '@/model/collections/sortByText';
import { ProfileActionButton } from '@/ui/layout/ProfileActionButton';
import { RowGroup } from '@/ui/layout/RowGroup';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import type { Editing } from '@/ui/overlay/EditDialog';
import { useMemberField } from '../../fields/useEditInPlace';
import { useMemberContext } from '../../MemberContext';
import { useProfileRights } from '../useProfileRights';
import { FutureChangeHeader } from './FutureChangeHeader';
import { MemberRecordsSheet } from './MemberRecordsSheet';

const nameOf = (location: SimplifiedLocation) => location.getName();

export function MemberLocations() {
  const { t } = useTranslation();
  const { locations, futureLocations } = useMemberContext().member;
  const { canEditHr } = useProfileRights();
  const { open, dialog } = useMemberField('locationIds');
  return (
    <>
      <RowGroup
        title={
          <FutureChangeHeader
            title={t('tsl.location_plural')}
            change="futureLocations"
            names={futureLocations?.map(nameOf)}
          />
        }
      >
        {locations.map((location) => (
          <LocationRow key={location._id} location={location} />
        ))}
        {canEditHr && <ProfileActionButton title={t('settings:changeLocations')} onPress={open} />}
      </RowGroup>
      {canEditHr && <MemberLocationsSheet {...dialog} />}
    </>
  );
}

const LocationRow = ({ location }: { location: SimplifiedLocation }) => (
  <View style={styles.row}>
    <Text size={17}>{nameOf(location)}</Text>
    {!!location.locData?.address && (
      <Text size={12} color={theme.colors.grey[700]}>
        {location.locData.address}
      </Text>
    )}
  </View>
);

function MemberLocationsSheet(sheet: Editing<string[]>) {
  const { t, i18n } = useTranslation();
  const { locations, ...read } = useLocations({ enabled: sheet.visible });
  return (
    <MemberRecordsSheet
      {...sheet}
      title={t('tsl.location_plural')}
      items={sortByText(locations, nameOf, i18n.language)}
      label={nameOf}
      read={read}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    justifyContent: 'center',
    gap: 2,
    minHeight: 52,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: theme.colors.white,
  },
});
