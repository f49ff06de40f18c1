/*
 * Draws a number in a small round disc, coloured when active, for the step indicator and the poll
 * editor.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

const { grey, primary, white } = theme.colors;

interface Props {
  children: number;
  isActive?: boolean;
}

/** The place of a step or an answer in its row. */
export const NumberDisc = ({ children, isActive = false }: Props) => (
  <View style={[styles.disc, isActive && styles.active]}>
    <Text size={12} weight="semiBold" color={isActive ? white : grey[800]} allowFontScaling={false}>
      {children}
    </Text>
  </View>
);

/**
 * The radius of 12 is half of 24, which makes the circle. As this size is fixed, the number does
 * not scale with the system's font.
 */
const styles = StyleSheet.create({
  disc: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: grey[200],
  },
  active: { backgroundColor: primary[500] },
});
