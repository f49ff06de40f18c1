import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionBar } from '@/features/shifts/card/ActionBar';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { KeyboardAwareScrollViewProvider } from '@/ui/form/KeyboardAwareScrollViewProvider';
import { Heading } from '@/ui/Heading';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { SwapShiftCard } from '../SwapShiftCard';

const { custom, grey, white } = theme.colors;

interface Props {
  title: string;
  subtitle: string;
  /** The shift that is given away. */
  event: ScheduleEventWithRelations;
  showName?: boolean;
  children: ReactNode;
  /** What can be decided. */
  actions: ReactNode;
}

/** A request for a swap, and at the foot of the screen the decision that it waits for. */
export const SwapRequestFrame = ({
  title,
  subtitle,
  event,
  showName = true,
  children,
  actions,
}: Props) => (
  <View style={styles.screen}>
    <KeyboardAwareScrollViewProvider contentContainerStyle={styles.page}>
      <View style={styles.head}>
        <Icon
          name="material-community/swap-horizontal-circle-outline"
          size={54}
          color={custom.swap.yellow}
        />
        <Heading size={20} style={styles.title}>
          {title}
        </Heading>
      </View>
      {!!subtitle && <Text weight="semiBold">{subtitle}</Text>}
      <SwapShiftCard event={event} showDate showName={showName} showStatus={false} />
      {children}
    </KeyboardAwareScrollViewProvider>
    {actions && <ActionBar>{actions}</ActionBar>}
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: white },
  page: { gap: 16, padding: 16, paddingTop: 0 },
  head: {
    alignItems: 'center',
    gap: 8,
    paddingBottom: 16,
    borderBottomWidth: 1,
    borderColor: grey[300],
  },
  title: { textAlign: 'center' },
});
