/*
 * Draws a pressable header and, while opened, the content under it. A press and a changed alarm
 * both set the same state, which the chevron, `aria-expanded` and `Collapsible` read. Closing
 * unmounts the children, so whatever state they hold themselves is lost.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Icon } from '../Icon';
import { PressableRow } from '../PressableRow';
import { theme } from '../theme';
import { Collapsible } from './Collapsible';

interface Props {
  headerContent: ReactNode;
  children: ReactNode;
  defaultOpened?: boolean;
  /** Opens the section each time that it becomes another number than 0: something inside has to be seen. */
  alarms?: number;
  chevronPosition?: 'left' | 'right';
  /** Leaves no space under the content. */
  condensed?: boolean;
  iconStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

export function Accordion({
  headerContent,
  children,
  defaultOpened = false,
  alarms = 0,
  chevronPosition = 'left',
  condensed = false,
  iconStyle,
  style,
}: Props) {
  const [opened, setOpened] = useState(defaultOpened);
  // Starts at the first value, so a number that is there from the beginning does not open the
  // section by itself.
  const [heard, setHeard] = useState(alarms);
  // Compared while rendering, so React renders again before it shows the closed state. Storing the
  // number first ends the loop. From 0 to 1 opens; after a press closes it, 2 opens it again; back
  // to 0 is only remembered.
  if (alarms !== heard) {
    setHeard(alarms);
    if (alarms) setOpened(true);
  }
  const chevron = (
    <Icon
      name={opened ? 'material-community/chevron-up' : 'material-community/chevron-down'}
      size={24}
      color={opened ? theme.colors.primary[400] : theme.colors.black}
      style={iconStyle}
    />
  );
  return (
    <View style={style}>
      <PressableRow aria-expanded={opened} onPress={() => setOpened(!opened)} style={styles.header}>
        {chevronPosition === 'left' && chevron}
        <View style={styles.content}>{headerContent}</View>
        {chevronPosition === 'right' && chevron}
      </PressableRow>
      <Collapsible in={opened}>
        <View style={[styles.body, !condensed && styles.apart]}>{children}</View>
      </Collapsible>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    backgroundColor: theme.colors.white,
  },
  content: { flex: 1 },
  body: { backgroundColor: theme.colors.white },
  apart: { paddingBottom: 20 },
});
