import { useIsFocused } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StatusBar } from 'expo-status-bar';
import { useTranslation } from '@/i18n/useTranslation';
import { type SettingsParams, SettingsRoute } from '@/routes/people';
import { useHeaderBarStyle } from '@/ui/header/useHeaderBarStyle';
import { lazyScreen } from '@/ui/lazyScreen';
import { screenLayout } from '@/ui/screenLayout';
import { theme } from '@/ui/theme';
import { useHasDirectory } from '@/features/people/directory/useHasDirectory';
import { SettingsMenuScreen } from '@/features/settings/menu/SettingsMenuScreen';
import { profileScreens } from './profileScreens';

const RolesListScreen = lazyScreen(() => import('@/features/settings/roles/RolesListScreen'));
const RoleAddScreen = lazyScreen(() => import('@/features/settings/roles/RoleAddScreen'));
const RoleEditScreen = lazyScreen(() => import('@/features/settings/roles/RoleEditScreen'));
const RoleTeamsSelectScreen = lazyScreen(
  () => import('@/features/settings/roles/RoleTeamsSelectScreen'),
);
const MemberDetailScreen = lazyScreen(() => import('@/features/people/MemberDetailScreen'));
const MembersDirectoryTabs = lazyScreen(
  () => import('@/features/people/directory/MembersDirectoryTabs'),
);
const MemberSearchScreen = lazyScreen(
  () => import('@/features/people/directory/MemberSearchScreen'),
);
const DeviceInfoScreen = lazyScreen(() => import('@/features/settings/device/DeviceInfoScreen'));

const Stack = createNativeStackNavigator<SettingsParams>();

/** The settings tab: its menu, the company's people, and what each person sets for themselves. */
export default function SettingsStack() {
  const { t } = useTranslation();
  const { headerBarStyle } = useHeaderBarStyle();
  const hasDirectory = useHasDirectory();
  return (
    <>
      {useIsFocused() && <StatusBar style="light" />}
      <Stack.Navigator
        screenLayout={screenLayout}
        screenOptions={{
          ...headerBarStyle,
          contentStyle: { backgroundColor: theme.colors.tintedGrey[700] },
        }}
      >
        <Stack.Screen
          name={SettingsRoute.Main}
          component={SettingsMenuScreen}
          options={{ title: t('settings:title') }}
        />
        <Stack.Group screenOptions={{ title: t('settings:role_plural') }}>
          <Stack.Screen name={SettingsRoute.RolesList} component={RolesListScreen} />
          <Stack.Screen name={SettingsRoute.RolesAdd} component={RoleAddScreen} />
          <Stack.Screen name={SettingsRoute.RolesEdit} component={RoleEditScreen} />
          <Stack.Screen name={SettingsRoute.RolesSelect} component={RoleTeamsSelectScreen} />
        </Stack.Group>
        <Stack.Group screenOptions={{ title: t('members:title') }}>
          <Stack.Screen name={SettingsRoute.Member} component={MemberDetailScreen} />
          {/* A link to a colleague would put them on the way back. */}
          {hasDirectory && (
            <>
              <Stack.Screen name={SettingsRoute.Members} component={MembersDirectoryTabs} />
              <Stack.Screen name={SettingsRoute.MemberSearch} component={MemberSearchScreen} />
            </>
          )}
        </Stack.Group>
        <Stack.Screen
          name={SettingsRoute.DeviceInfo}
          component={DeviceInfoScreen}
          options={{ title: t('settings:deviceInfo.title') }}
        />
        {profileScreens()}
      </Stack.Navigator>
    </>
  );
}
