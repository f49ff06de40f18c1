import { StyleSheet } from 'react-native';
import type { ClockingFromPunchParams, ClockingFromPunchRoute } from '@/routes/clocking';
import type { ScreenProps } from '@/routes/main';
import { Screen } from '@/ui/Screen';
import { OutOfZonePage } from '../irregularity/OutOfZonePage';

type Props = ScreenProps<ClockingFromPunchParams, ClockingFromPunchRoute.OutOfZone>;

/** Asks before there is a shift: whoever goes back has not begun one. */
export const OutOfZoneScreen = ({ route }: Props) => (
  <Screen scroll style={styles.page}>
    <OutOfZonePage {...route.params} />
  </Screen>
);

const styles = StyleSheet.create({ page: { padding: 16 } });
