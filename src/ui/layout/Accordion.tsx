import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Icon } from '../Icon';
import { PressableRow } from '../PressableRow';
import { theme } from '../theme';
import { Collapsible } from './Collapsible';

interface Props {
  headerContent: ReactNode;
  /** Stands beside what toggles the section, and is pressed by itself. */
  headerActions?: ReactNode;
  children: ReactNode;
  defaultOpened?: boolean;
  /** Opens the section each time that it becomes another number than 0: something inside has to be seen. */
  alarms?: number;
  chevronPosition?: 'left' | 'right';
  /** Keeps the section as it is, without chevron and actions. */
  disabled?: boolean;
  /** Leaves no space under the content. */
  condensed?: boolean;
  iconStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

export function Accordion({
  headerContent,
  headerActions,
  children,
  defaultOpened = false,
  alarms = 0,
  chevronPosition = 'left',
  disabled = false,
  condensed = false,
  iconStyle,
  style,
}: Props) {
  const [opened, setOpened] = useState(defaultOpened);
  const [heard, setHeard] = useState(alarms);
  if (alarms !== heard) {
    setHeard(alarms);
    if (alarms) setOpened(true);
  }
  const chevron = !disabled && (
    <Icon
      name={opened ? 'material-community/chevron-up' : 'material-community/chevron-down'}
      size={24}
      color={opened ? theme.colors.primary[400] : theme.colors.black}
      style={iconStyle}
    />
  );
  const left = chevronPosition === 'left';
  return (
    <View style={style}>
      <View style={styles.header}>
        {!left && !disabled && headerActions}
        <PressableRow
          aria-expanded={opened}
          disabled={disabled}
          onPress={() => setOpened(!opened)}
          style={styles.toggle}
        >
          {left && chevron}
          <View style={styles.content}>{headerContent}</View>
          {!left && chevron}
        </PressableRow>
        {left && !disabled && headerActions}
      </View>
      <Collapsible in={opened}>
        <View style={[styles.body, !condensed && styles.apart]}>{children}</View>
      </Collapsible>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', backgroundColor: theme.colors.white },
  toggle: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48 },
  content: { flex: 1 },
  body: { backgroundColor: theme.colors.white },
  apart: { paddingBottom: 20 },
});
