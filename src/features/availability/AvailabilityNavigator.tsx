import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StatusBar } from 'expo-status-bar';
import { useTranslation } from '@/i18n/useTranslation';
import { AvailabilityModalRoute, type AvailabilityParams } from '@/routes/availability';
import type { MainNavigatorRoute, MainParams, ScreenProps } from '@/routes/main';
import { closeWith } from '@/ui/header/HeaderBackButton';
import { useHeaderBarStyle } from '@/ui/header/useHeaderBarStyle';
import { lazyScreen } from '@/ui/lazyScreen';
import { screenLayout } from '@/ui/screenLayout';
import { MemberAvailabilityScreen } from './seen/MemberAvailabilityScreen';

const AvailabilityDetailScreen = lazyScreen(() => import('./approval/AvailabilityDetailScreen'));
const AvailabilityManageView = lazyScreen(() => import('./edit/AvailabilityManageView'));
const AvailabilityExceptionView = lazyScreen(() => import('./edit/AvailabilityExceptionView'));

const Stack = createNativeStackNavigator<AvailabilityParams>();

const { Detail, Exception, List, Manage } = AvailabilityModalRoute;

/** When one member can work: it opens at what there is, or at the screen that is named. */
export default function AvailabilityNavigator({
  navigation,
  route: { params },
}: ScreenProps<MainParams, MainNavigatorRoute.Availability>) {
  const { t } = useTranslation();
  const { headerBarStyle } = useHeaderBarStyle();
  const { availabilityId, availabilityType, forMemberId, forMemberTeamIds } =
    'screen' in params || 'state' in params ? {} : params;
  return (
    <>
      <StatusBar style="light" />
      <Stack.Navigator screenLayout={screenLayout} screenOptions={headerBarStyle}>
        <Stack.Screen
          name={List}
          component={MemberAvailabilityScreen}
          initialParams={{ forMemberId }}
          options={{ headerLeft: closeWith(navigation.goBack) }}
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
    </>
  );
}
