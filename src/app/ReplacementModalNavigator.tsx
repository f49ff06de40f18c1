import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StatusBar } from 'expo-status-bar';
import { EventManageAssignedMembersScreen } from '@/features/editor/pickers/EventManageAssignedMembersScreen';
import { ReplacementScreen } from '@/features/replacement/request/ReplacementScreen';
import { useTranslation } from '@/i18n/useTranslation';
import type { MainNavigatorRoute, MainParams, ScreenProps } from '@/routes/main';
import { ReplacementModalRoute, type ReplacementParams } from '@/routes/staffing';
import { closeWith } from '@/ui/header/HeaderBackButton';
import { useHeaderBarStyle } from '@/ui/header/useHeaderBarStyle';
import { screenLayout } from '@/ui/screenLayout';

const Stack = createNativeStackNavigator<ReplacementParams>();

/** The request for a replacement, and above it the choice of who takes over. */
export default function ReplacementModalNavigator({
  navigation,
  route: { params },
}: ScreenProps<MainParams, MainNavigatorRoute.Replacement>) {
  const { t } = useTranslation();
  const { headerBarStyle } = useHeaderBarStyle();
  return (
    <>
      <StatusBar style="light" />
      <Stack.Navigator screenLayout={screenLayout} screenOptions={headerBarStyle}>
        <Stack.Screen
          name={ReplacementModalRoute.CreateReplacement}
          component={ReplacementScreen}
          initialParams={params}
          options={{
            title: t('event:detail.titleReplacement'),
            headerLeft: closeWith(navigation.goBack),
          }}
        />
        <Stack.Screen
          name={ReplacementModalRoute.AssignedMembers}
          component={EventManageAssignedMembersScreen}
          options={{ title: t('roles.member_plural') }}
        />
      </Stack.Navigator>
    </>
  );
}
