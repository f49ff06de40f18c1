import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StatusBar } from 'expo-status-bar';
import { useTranslation } from '@/i18n/useTranslation';
import { FiltersModalRoute, type FiltersParams } from '@/routes/home';
import type { MainNavigatorRoute, MainParams, ScreenProps } from '@/routes/main';
import { HeaderBackButton } from '@/ui/header/HeaderBackButton';
import { useHeaderBarStyle } from '@/ui/header/useHeaderBarStyle';
import { FiltersTabsScreen } from './FiltersTabsScreen';

const Stack = createNativeStackNavigator<FiltersParams>();

/** What the dashboard and the schedule are narrowed to. */
export default function FiltersModalNavigator({
  navigation,
  route: { params },
}: ScreenProps<MainParams, MainNavigatorRoute.Filters>) {
  const { t } = useTranslation();
  const { headerBarStyle } = useHeaderBarStyle();
  return (
    <>
      <StatusBar style="light" />
      <Stack.Navigator screenOptions={headerBarStyle}>
        <Stack.Screen
          name={FiltersModalRoute.Initial}
          component={FiltersTabsScreen}
          initialParams={params}
          options={{
            title: t('filters:title'),
            headerLeft: ({ tintColor }) => (
              <HeaderBackButton tintColor={tintColor} onPress={navigation.goBack} />
            ),
          }}
        />
      </Stack.Navigator>
    </>
  );
}
