import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import type { AnyAvailability } from '../useAvailability';
import { useWriteDecision } from '../useWriteDecision';

/** When it was entered, and when somebody decided. */
export function AvailabilityHistory({ availability }: { availability: AnyAvailability }) {
  const { t } = useTranslation();
  const { formatDateAndTime } = useLocalization();
  const createdAt = formatDateAndTime(availability.createdAtDateTime);
  const decision = useWriteDecision()(availability);
  const lines = [t('availability:createdAt', { date: createdAt }), ...(decision ? [decision] : [])];
  return (
    <View style={styles.lines}>
      {lines.map((line) => (
        <Text key={line} size={12} color={theme.colors.grey[700]} style={styles.line}>
          {line}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ lines: { gap: 4 }, line: { textAlign: 'center' } });
