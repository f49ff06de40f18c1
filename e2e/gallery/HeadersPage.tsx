/*
 * Runs a small native stack of its own to show the header styles in a real navigator. Header
 * settings come from three places: the defaults of the navigator, the options on a Stack.Screen,
 * and NavigationOptions rendered inside a screen. Dark opens first and pushes the other two.
 */
import { NavigationContainer, useNavigation } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationProp,
} from '@react-navigation/native-stack';
import { useState } from 'react';
import { Button } from '@/ui/Button';
import { BounceAnimation } from '@/ui/display/BounceAnimation';
import { AdjustableHeaderTitle } from '@/ui/header/AdjustableHeaderTitle';
import { HeaderBackButton } from '@/ui/header/HeaderBackButton';
import { LoadingIconButton } from '@/ui/header/LoadingIconButton';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { useHeaderBarStyle } from '@/ui/header/useHeaderBarStyle';
import { NavigationTheme } from '@/ui/navigationTheme';
import { Screen } from '@/ui/Screen';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

/**
 * Undefined means that a route takes no parameters. The keys type both the Stack.Screen names and
 * navigation.push, so a route must be added here before it can be registered or pushed.
 */
type Routes = { Dark: undefined; White: undefined; Modal: undefined };
const Stack = createNativeStackNavigator<Routes>();

/**
 * Dark is the starting screen because it is listed first and no initial route is set. White
 * replaces the shared bar style through its own options, while Modal adds only a back button there
 * and sets the rest from inside.
 */
export function HeadersPage() {
  const { headerBarStyle, headerBarStyleWhite } = useHeaderBarStyle();
  return (
    <NavigationContainer theme={NavigationTheme}>
      <Stack.Navigator screenOptions={headerBarStyle}>
        <Stack.Screen name="Dark" component={Dark} />
        <Stack.Screen name="White" component={White} options={headerBarStyleWhite} />
        <Stack.Screen name="Modal" component={Modal} options={{ headerLeft: HeaderBackButton }} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}

function Dark() {
  const navigation = useNavigation<NativeStackNavigationProp<Routes>>();
  // Goes one way: after a press the button stays in its loading state for as long as Dark is
  // mounted. That includes going to another screen and back, since a push leaves Dark mounted
  // underneath.
  const [saving, setSaving] = useState(false);
  return (
    <Screen style={{ padding: 16, gap: 12 }}>
      <NavigationOptions
        navigationOptions={{
          title: 'Quart de nuit',
          // The function closes over saving, so the header shows the new state only once the
          // options of the next render have been applied.
          headerRight: ({ tintColor }) => (
            <LoadingIconButton
              icon="material-community/check"
              label="Save"
              color={tintColor}
              loading={saving}
              onPress={() => setSaving(true)}
            />
          ),
        }}
      />
      <Button onPress={() => navigation.push('White')}>White</Button>
      <Button onPress={() => navigation.push('Modal')}>Modal</Button>
      <BounceAnimation enabled delay={500} loop>
        <Text>Look here</Text>
      </BounceAnimation>
    </Screen>
  );
}

const White = () => <NavigationOptions navigationOptions={{ title: 'Disponibilités' }} />;

/**
 * headerTitle replaces the plain title text with a component, and headerStyle sets a grey
 * background here against which the white tint is drawn.
 */
const Modal = () => (
  <NavigationOptions
    navigationOptions={{
      headerTitle: () => (
        <AdjustableHeaderTitle tintColor={theme.colors.white}>
          Demandes de remplacement et d’échange
        </AdjustableHeaderTitle>
      ),
      headerStyle: { backgroundColor: theme.colors.tintedGrey[700] },
    }}
  />
);
