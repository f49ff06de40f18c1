import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../Icon';
import { PressableRow } from '../PressableRow';
import { RowArrow } from '../RowArrow';
import { Text } from '../Text';
import { theme } from '../theme';
import { useLargeText } from '../useLargeText';

const { grey, white } = theme.colors;

interface Props {
  /** A control that is pressed by itself. */
  start?: ReactNode;
  icon?: string;
  title: string;
  /** Of title and value. */
  size?: number;
  /** What belongs to the title; a text stands in grey. */
  value?: ReactNode;
  /** A control after the value, pressed by itself. */
  end?: ReactNode;
  /** Draws an arrow that says so. */
  onPress?: () => void;
  arrow?: string;
}

/** A white row that names something and tells its value, below it where texts are large. */
export function ValueRow({ start, icon, title, size, value, end, onPress, arrow }: Props) {
  const isLarge = useLargeText();
  const texts = (
    <>
      {/* Large letters need the room that a picture of the same would take. */}
      {icon && !isLarge && <Icon name={icon} size={25} color={grey[500]} />}
      <View style={[styles.texts, isLarge && styles.column]}>
        <Text size={size} style={styles.title}>
          {title}
        </Text>
        <View style={isLarge ? styles.long : styles.value}>
          {typeof value === 'string' ? (
            <Text size={size} color={grey[700]} style={[styles.long, !isLarge && styles.text]}>
              {value}
            </Text>
          ) : (
            value
          )}
        </View>
      </View>
    </>
  );
  return (
    <View style={styles.row}>
      {start}
      {onPress ? (
        <PressableRow onPress={onPress} style={styles.content}>
          {texts}
          <RowArrow icon={arrow} />
        </PressableRow>
      ) : (
        <View style={styles.content}>{texts}</View>
      )}
      {end}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    backgroundColor: white,
  },
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 52,
    paddingVertical: 8,
  },
  texts: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  column: { flexDirection: 'column', alignItems: 'flex-start', gap: 4 },
  // A long name breaks before the value does, unless that is as long as an address.
  title: { flexShrink: 1 },
  value: { maxWidth: '70%', alignItems: 'flex-end' },
  text: { textAlign: 'right' },
  // Breaks an address that has no place to break, before it leaves the row.
  long: { maxWidth: '100%' },
});
