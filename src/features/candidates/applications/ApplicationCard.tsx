/*
 * Draws the frame shared by the cards of applications: an accordion whose header holds what the
 * caller passes in, followed by how long ago the application was made. Its body shows the details
 * that the candidate entered, for the same application and candidate.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import type { CandidateDetailApplication } from '@/model/scheduling/candidate/CandidateDetail';
import { Accordion } from '@/ui/layout/Accordion';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useNow } from '@/ui/useNow';
import { CandidateApplicationDetails } from './CandidateApplicationDetails';

const { grey } = theme.colors;

/**
 * The cards built on this frame and the details inside it take the same two props, so a card can
 * pass its own straight on.
 */
export interface ApplicationProps {
  application: CandidateDetailApplication;
  candidateId: string;
}

/** One application, which opens to what the candidate has sent with it. */
export function ApplicationCard({
  application,
  candidateId,
  children,
}: ApplicationProps & { children: ReactNode }) {
  const { t } = useTranslation();
  const { formatTimeAgo } = useLocalization();
  // The age is counted from this shared clock rather than from a time read while drawing.
  const now = useNow();
  const { createdAtDateTime } = application.marketApplication;
  return (
    <Accordion
      chevronPosition="right"
      condensed
      style={styles.card}
      headerContent={
        <View style={styles.head}>
          {children}
          <Text size={12} color={grey[700]}>
            {t('event:candidateDetail.application.applied', {
              value: formatTimeAgo(now, createdAtDateTime),
            })}
          </Text>
        </View>
      }
    >
      <CandidateApplicationDetails application={application} candidateId={candidateId} />
    </Accordion>
  );
}

/**
 * Clipping keeps what the accordion opens to inside the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: grey[300],
  },
  head: { alignItems: 'flex-start', gap: 4, paddingVertical: 12 },
});
