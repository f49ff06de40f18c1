import { useTranslation } from '@/i18n/useTranslation';
import {
  DashboardEventRecurringNavigatorRoute,
  type DashboardEventRecurringParams,
} from '@/routes/home';
import type { MainNavigatorRoute, MainParams, ScreenProps } from '@/routes/main';
import { createModalStack } from '@/ui/header/createModalStack';
import { closeButton } from '@/ui/header/HeaderBackButton';
import { ExpiringRecurringShiftList } from './ExpiringRecurringShiftList';
import { RenewRecurringShiftScreen } from './RenewRecurringShiftScreen';

const { Detail, List } = DashboardEventRecurringNavigatorRoute;
const Stack = createModalStack<DashboardEventRecurringParams>();

/** The series that end soon, and above them the one that is to go on. */
export default function DashboardEventRecurringNavigator({
  route: { params },
}: ScreenProps<MainParams, MainNavigatorRoute.DashboardEventRecurring>) {
  const { t } = useTranslation();
  return (
    <Stack.Navigator>
      <Stack.Screen
        name={List}
        component={ExpiringRecurringShiftList}
        initialParams={params}
        options={{ title: t('dashboard:renewList.title'), headerLeft: closeButton() }}
      />
      <Stack.Screen
        name={Detail}
        component={RenewRecurringShiftScreen}
        options={{ title: t('dashboard:renewList.renew') }}
      />
    </Stack.Navigator>
  );
}
