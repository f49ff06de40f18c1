import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { i18n } from '@/i18n/i18n';
import { type ProfileParams, SettingsRoute } from '@/routes/people';
import { lazyScreen } from '@/ui/lazyScreen';

const MemberExpensesScreen = lazyScreen(() => import('@/features/expenses/MemberExpensesScreen'));
const ExpenseFormScreen = lazyScreen(() => import('@/features/expenses/ExpenseFormScreen'));
const MemberQualificationListScreen = lazyScreen(
  () => import('@/features/people/qualifications/MemberQualificationListScreen'),
);
const ChangePasswordScreen = lazyScreen(
  () => import('@/features/settings/password/ChangePasswordScreen'),
);

// The same for every stack; this one knows the parameters.
const { Screen } = createNativeStackNavigator<ProfileParams>();

/** What a profile leads to, in the settings as above a shift. A stack takes screens, no component that draws them. */
export const profileScreens = () => (
  <>
    <Screen
      name={SettingsRoute.MemberExpenses}
      component={MemberExpensesScreen}
      options={{ title: i18n.t('expenses:list.title') }}
    />
    <Screen
      name={SettingsRoute.MemberExpensesDetail}
      component={ExpenseFormScreen}
      options={{ title: i18n.t('expenses:list.title') }}
    />
    <Screen
      name={SettingsRoute.MemberQualification}
      component={MemberQualificationListScreen}
      options={{ title: i18n.t('qualifications:list.title') }}
    />
    <Screen
      name={SettingsRoute.Password}
      component={ChangePasswordScreen}
      options={{ title: i18n.t('settings:changePassword') }}
    />
  </>
);
