import { useTranslation } from '@/i18n/useTranslation';
import {
  AvailabilityApprovalListModalRoute,
  type AvailabilityApprovalListParams,
} from '@/routes/availability';
import { createModalStack } from '@/ui/header/createModalStack';
import { closeButton } from '@/ui/header/HeaderBackButton';
import { BackButton } from '@/ui/header/useHeaderBarStyle';
import { theme } from '@/ui/theme';
import { AvailabilityApprovalTabsScreen } from './AvailabilityApprovalTabsScreen';
import AvailabilityDetailScreen from './AvailabilityDetailScreen';

const Stack = createModalStack<AvailabilityApprovalListParams>();

/** What waits for a manager: the list, or the one that a notification speaks of. */
export default function AvailabilityApprovalListModalScreen() {
  const { t } = useTranslation();
  return (
    <Stack.Navigator>
      <Stack.Screen
        name={AvailabilityApprovalListModalRoute.List}
        component={AvailabilityApprovalTabsScreen}
        options={{ title: t('dashboard:availabilityToApprove'), headerLeft: closeButton() }}
      />
      <Stack.Screen
        name={AvailabilityApprovalListModalRoute.Detail}
        component={AvailabilityDetailScreen}
        options={{
          title: t('availability:detail.title'),
          headerLeft: () => <BackButton color={theme.colors.white} />,
        }}
      />
    </Stack.Navigator>
  );
}
