import { StyleSheet } from 'react-native';
import { ApprovalTabs } from '@/features/approvals/ApprovalTabs';
import { useIsPlanner } from '@/model/account/SessionContext';
import {
  AvailabilityApprovalListModalRoute,
  type AvailabilityApprovalListParams,
} from '@/routes/availability';
import type { ScreenProps } from '@/routes/main';
import { EmptyState } from '@/ui/display/EmptyState';
import { PressableRow } from '@/ui/PressableRow';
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
          <PressableRow
            onPress={() =>
              navigation.navigate(AvailabilityApprovalListModalRoute.Detail, {
                availabilityId: availability._id,
                availabilityType: availability.objectType,
              })
            }
            style={styles.row}
          >
            <AvailabilityListItem availability={availability} />
          </PressableRow>
        )}
        renderEmpty={() => <EmptyState stats="availability" />}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 16, borderBottomWidth: 1, borderColor: theme.colors.grey[200] },
});
