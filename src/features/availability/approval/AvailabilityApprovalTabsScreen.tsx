import { Pressable, StyleSheet } from 'react-native';
import { ApprovalTabs } from '@/features/approvals/ApprovalTabs';
import { useIsPlanner } from '@/model/account/SessionContext';
import {
  AvailabilityApprovalListModalRoute,
  type AvailabilityApprovalListParams,
} from '@/routes/availability';
import type { ScreenProps } from '@/routes/main';
import { EmptyState } from '@/ui/display/EmptyState';
import { pressedRow } from '@/ui/pressedRow';
import { Screen } from '@/ui/Screen';
import { theme } from '@/ui/theme';
import { AvailabilityListItem } from '../display/AvailabilityListItem';
import { availabilityApprovals } from './availabilityApprovals';

type Props = ScreenProps<AvailabilityApprovalListParams, AvailabilityApprovalListModalRoute.List>;

/** What members have changed about when they can work, by what a manager said to it. */
export function AvailabilityApprovalTabsScreen({ navigation }: Props) {
  return (
    <Screen>
      <ApprovalTabs
        source={availabilityApprovals}
        canSearch={useIsPlanner()}
        renderRow={(availability) => (
          <Pressable
            role="button"
            onPress={() =>
              navigation.navigate(AvailabilityApprovalListModalRoute.Detail, {
                availabilityId: availability._id,
                availabilityType: availability.objectType,
              })
            }
            style={({ pressed }) => [styles.row, pressed && pressedRow]}
          >
            <AvailabilityListItem availability={availability} />
          </Pressable>
        )}
        renderEmpty={() => <EmptyState stats="availability" />}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 16, borderBottomWidth: 1, borderColor: theme.colors.grey[200] },
});
