import { StyleSheet } from 'react-native';
import type { ErrorBody } from '@/http/HttpError';
import { RichText } from '@/i18n/RichText';
import { EmptyBase } from '@/ui/display/EmptyBase';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { NeedFiltersPicture } from './NeedFiltersPicture';

const { grey } = theme.colors;

const limits = [
  'PERFORMANCE_EVENTS_LIMIT_EXCEEDED',
  'PERFORMANCE_GROUPINGS_LIMIT_EXCEEDED',
  'PERFORMANCE_MEMBERS_LIMIT_EXCEEDED',
] as const;

const getLimit = ({ args }: ErrorBody) => (args as { limit?: number } | undefined)?.limit ?? 0;

/** In place of a day whose shifts are too many for one answer. */
export function LimitErrorOverlay({ error }: { error: ErrorBody }) {
  const name = limits.find((limit) => limit === error.name) ?? limits[0];
  return (
    <EmptyBase picture={<NeedFiltersPicture size={180} />}>
      <Text role="alert" size={16} color={grey[700]} style={styles.text}>
        <RichText
          i18nKey={`shared:errors.limitErrors.${name}`}
          values={{ limit: getLimit(error) }}
          tags={{ FiltersButton: <Text /> }}
        />
      </Text>
    </EmptyBase>
  );
}

const styles = StyleSheet.create({
  text: { textAlign: 'center', maxWidth: 420 },
});
