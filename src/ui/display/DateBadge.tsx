import type { DateTime } from 'luxon';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Text } from '../Text';

interface Props {
  date: DateTime;
  /** Of the month and of the day. */
  style?: StyleProp<TextStyle>;
}

export function DateBadge({ date, style }: Props) {
  const { i18n } = useTranslation();
  return (
    <View style={styles.column}>
      <Text style={style}>{date.setLocale(i18n.language).toFormat('MMM')}</Text>
      <Text style={style}>{date.day}</Text>
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'center' } });
