import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { AvailabilityType } from '@/model/scheduling/availability/AvailabilityType';
import type { WeekDayAvailabilityWithRelations } from '@/model/scheduling/availability/WeekDayAvailability';
import { AvailabilityModalRoute, type AvailabilityParams } from '@/routes/availability';
import { BottomSheet } from '@/ui/overlay/BottomSheet';
import { PressableRow } from '@/ui/PressableRow';
import { theme } from '@/ui/theme';
import { AvailabilityListItem } from '../display/AvailabilityListItem';

interface Props {
  visible: boolean;
  /** In the order in which they begin. */
  dayAvailabilities: readonly WeekDayAvailabilityWithRelations[];
  onDismiss: () => void;
}

/** The weekly availabilities of a member that are still to come. */
export function AvailabilityDatesBottomSheet({ visible, dayAvailabilities, onDismiss }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation<NativeStackNavigationProp<AvailabilityParams>>();
  return (
    <BottomSheet visible={visible} title={t('availability:upcomingChanges')} onDismiss={onDismiss}>
      {dayAvailabilities.map((availability) => (
        <PressableRow
          key={availability._id}
          onPress={() => {
            onDismiss();
            navigation.navigate(AvailabilityModalRoute.Detail, {
              availabilityId: availability._id,
              availabilityType: AvailabilityType.DayAvailability,
            });
          }}
          style={styles.row}
        >
          <AvailabilityListItem availability={availability} />
        </PressableRow>
      ))}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  row: { borderTopWidth: 1, borderColor: theme.colors.grey[200] },
});
