import { useTranslation } from '@/i18n/useTranslation';
import { AvailabilityModalRoute, type AvailabilityParams } from '@/routes/availability';
import type { MainNavigatorRoute, MainParams, ScreenProps } from '@/routes/main';
import { createModalStack } from '@/ui/header/createModalStack';
import { closeButton } from '@/ui/header/HeaderBackButton';
import { lazyScreen } from '@/ui/lazyScreen';
import { MemberAvailabilityScreen } from './seen/MemberAvailabilityScreen';

const AvailabilityDetailScreen = lazyScreen(() => import('./approval/AvailabilityDetailScreen'));
const AvailabilityManageView = lazyScreen(() => import('./edit/AvailabilityManageView'));
const AvailabilityExceptionView = lazyScreen(() => import('./edit/AvailabilityExceptionView'));

const Stack = createModalStack<AvailabilityParams>();

const { Detail, Exception, List, Manage } = AvailabilityModalRoute;

/** When one member can work: it opens at what there is, or at the screen that is named. */
export default function AvailabilityNavigator({
  route: { params },
}: ScreenProps<MainParams, MainNavigatorRoute.Availability>) {
  const { t } = useTranslation();
  const { availabilityId, availabilityType, forMemberId, forMemberTeamIds } =
    'screen' in params || 'state' in params ? {} : params;
  return (
    <Stack.Navigator>
      <Stack.Screen
        name={List}
        component={MemberAvailabilityScreen}
        initialParams={{ forMemberId }}
        options={{ headerLeft: closeButton() }}
      />
      <Stack.Screen
        name={Detail}
        component={AvailabilityDetailScreen}
        initialParams={{ availabilityId, availabilityType }}
        options={{ title: t('availability:detail.title') }}
      />
      <Stack.Screen
        name={Manage}
        component={AvailabilityManageView}
        initialParams={{ availabilityId, availabilityType, forMemberId, forMemberTeamIds }}
      />
      <Stack.Screen
        name={Exception}
        component={AvailabilityExceptionView}
        initialParams={{ forMemberId, forMemberTeamIds }}
      />
    </Stack.Navigator>
  );
}
