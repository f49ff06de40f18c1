import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StatusBar } from 'expo-status-bar';
import { type LoginParams, LoginRoute } from '@/routes/signin';
import { useTranslation } from '@/i18n/useTranslation';
import { lazyScreen } from '@/ui/lazyScreen';
import { screenLayout } from '@/ui/screenLayout';
import LoginScreen from './login/LoginScreen';
import { whiteHeader } from './whiteHeader';

const Stack = createNativeStackNavigator<LoginParams>();

// The login is all that most people see of this: the rest is fetched when it opens.
const ForgotPasswordScreen = lazyScreen(() => import('./password/ForgotPasswordScreen'));
const ResetPasswordScreen = lazyScreen(() => import('./password/ResetPasswordScreen'));
const JoinScreen = lazyScreen(() => import('./join/JoinScreen'));
const CreateAccountScreen = lazyScreen(() => import('./join/CreateAccountScreen'));
const NewPasswordScreen = lazyScreen(() => import('./join/NewPasswordScreen'));
const EnterpriseLoginScreen = lazyScreen(() => import('./enterprise/EnterpriseLoginScreen'));
const JoinEnterpriseScreen = lazyScreen(() => import('./enterprise/JoinEnterpriseScreen'));

export default function LoginNavigator() {
  const { t } = useTranslation();
  return (
    <>
      <StatusBar style="dark" />
      <Stack.Navigator
        screenOptions={({ navigation }) => whiteHeader(t('back'), navigation.goBack)}
        screenLayout={screenLayout}
      >
        <Stack.Screen
          name={LoginRoute.Login}
          component={LoginScreen}
          options={({ navigation, route }) => {
            if (!route.params?.accessCodeForMerging) return { headerShown: false };
            // A link opens the login of an invitation with nothing beneath.
            const leave = () => navigation.replace(LoginRoute.Login);
            return whiteHeader(t('back'), navigation.canGoBack() ? navigation.goBack : leave);
          }}
        />
        <Stack.Screen name={LoginRoute.ForgotPassword} component={ForgotPasswordScreen} />
        <Stack.Screen name={LoginRoute.ResetPassword} component={ResetPasswordScreen} />
        <Stack.Screen name={LoginRoute.Join} component={JoinScreen} />
        <Stack.Screen name={LoginRoute.CreateAccount} component={CreateAccountScreen} />
        <Stack.Screen name={LoginRoute.NewPassword} component={NewPasswordScreen} />
        <Stack.Screen name={LoginRoute.Enterprise} component={EnterpriseLoginScreen} />
        <Stack.Screen name={LoginRoute.JoinEnterprise} component={JoinEnterpriseScreen} />
      </Stack.Navigator>
    </>
  );
}
