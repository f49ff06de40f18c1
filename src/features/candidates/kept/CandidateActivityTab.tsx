/*
 * Tells in a single line when a candidate applied, under the heading of the activity tab. It reads
 * nothing from the server itself: the moment comes from the candidate passed in and is turned into
 * text in two steps, first to a date-time, then to the user's format.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import type { CandidateDetail } from '@/model/scheduling/candidate/CandidateDetail';
import { toDateTime } from '@/model/time/instants';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { TabSection } from '../TabSection';

/** When the candidate came. */
export function CandidateActivityTab({ candidate }: { candidate: CandidateDetail }) {
  const { t } = useTranslation();
  const { formatDateAndTime } = useLocalization();
  // Where this gives nothing, the row is left out and the section keeps only its title.
  const appliedAt = toDateTime(candidate.createdAt);
  return (
    <TabSection title={t('event:candidateDetail.tabs.ACTIVITY')}>
      {appliedAt && (
        <View style={styles.row}>
          <Icon
            name="material-community/check-circle"
            size={16}
            color={theme.colors.success[600]}
          />
          <Text style={styles.text}>
            {t('event:candidateDetail.activity.appliedOn', { date: formatDateAndTime(appliedAt) })}
          </Text>
        </View>
      )}
    </TabSection>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
});
