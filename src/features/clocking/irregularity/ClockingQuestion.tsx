import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { announce } from '@/platform/announce';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

const { grey, primary } = theme.colors;

interface Props {
  title: string;
  /** What can be answered. */
  children: ReactNode;
}

/** Something that is not as planned, and what the person can say to it. */
export function ClockingQuestion({ title, children }: Props) {
  // One question follows the other on the same screen.
  useEffect(() => announce(title), [title]);
  return (
    <View style={styles.question}>
      <View style={styles.box}>
        <Icon name="material/info-outline" size={24} color={primary[500]} />
        <Text role="heading" size={18} weight="semiBold" color={grey[900]} style={styles.title}>
          {title}
        </Text>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  question: { gap: 20 },
  box: {
    flexDirection: 'row',
    gap: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: primary[50],
  },
  title: { flex: 1, lineHeight: 26 },
});
