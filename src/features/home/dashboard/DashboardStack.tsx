/*
 * Chooses the dashboard by the role of the current member and puts the shared header above it.
 * Only one of the two screens is ever declared, so an employee's stack has no admin route to
 * navigate to, and a change of role swaps the screen. Until the member is known there is just a
 * loading overlay.
 */
import { useIsFocused } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StatusBar } from 'expo-status-bar';
import { StyleSheet } from 'react-native';
import { useCurrentMember } from '@/model/account/SessionContext';
import { type DashboardParams, DashboardRoute } from '@/routes/home';
import { LoadingOverlay } from '@/ui/display/LoadingOverlay';
import { theme } from '@/ui/theme';
import { DashboardAdminScreen } from './DashboardAdminScreen';
import { DashboardEmployeeScreen } from './DashboardEmployeeScreen';
import { DashboardHeader } from './DashboardHeader';

const Stack = createNativeStackNavigator<DashboardParams>();

/** The first tab: what waits for those who lead, or for everybody else. */
export default function DashboardStack() {
  const member = useCurrentMember();
  // A tab can stay mounted after it is left. Drawing the status bar only while focused keeps its
  // light style from reaching the other tabs.
  const isFocused = useIsFocused();
  if (!member) return <LoadingOverlay />;
  return (
    <>
      {isFocused && <StatusBar style="light" />}
      <Stack.Navigator
        screenOptions={{ header: () => <DashboardHeader />, contentStyle: styles.content }}
      >
        {member.isAdmin || member.isManager ? (
          <Stack.Screen name={DashboardRoute.DashboardAdmin} component={DashboardAdminScreen} />
        ) : (
          <Stack.Screen
            name={DashboardRoute.DashboardEmployee}
            component={DashboardEmployeeScreen}
          />
        )}
      </Stack.Navigator>
    </>
  );
}

/**
 * The same colour as the header, so that it shows behind the rounded top corners of the scroll
 * view.
 */
const styles = StyleSheet.create({ content: { backgroundColor: theme.colors.tintedGrey[700] } });
