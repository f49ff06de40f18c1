import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { LoginRoute } from '@/core/navigation/routes';
import LoginScreen from './login/LoginScreen';
import type { LoginParams } from './routes';

const Stack = createNativeStackNavigator<LoginParams>();

export default function LoginNavigator() {
  return (
    <Stack.Navigator>
      <Stack.Screen
        name={LoginRoute.Login}
        component={LoginScreen}
        options={{ headerShown: false }}
      />
    </Stack.Navigator>
  );
}
