/*
 * Shows the applications of one candidate as a column of cards under a title that carries their
 * number and weekly hours. The kind of each application decides which card draws it; both cards
 * take the same props.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { CandidateDetail } from '@/model/scheduling/candidate/CandidateDetail';
import { MarketEventType } from '@/model/scheduling/candidate/MarketEvent';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { TabSection } from '../TabSection';
import { CandidateApplicationCard } from './CandidateApplicationCard';
import { UnsolicitedApplicationCard } from './UnsolicitedApplicationCard';

/** What a candidate has applied for, and how much work that would be. */
export function CandidateApplicationsList({ candidate }: { candidate: CandidateDetail }) {
  const { t } = useTranslation();
  // The number and the hours come ready with the candidate and are not derived from the list, so
  // changing which cards are drawn leaves them as they are.
  const { _id: candidateId, applications, applicationsCount, applicationsHours } = candidate;
  return (
    <TabSection
      title={t('event:candidateDetail.tabs.LIST')}
      beside={
        <View style={styles.count}>
          <Icon name="custom/raised-hand-circle" color={theme.colors.secondary[400]} />
          <Text>
            <Text weight="bold">{applicationsCount}</Text>
            {` (${t('formats.time.hoursPerWeek', { hours: applicationsHours })})`}
          </Text>
        </View>
      }
    >
      {applications?.map((application) => {
        const isToCompany = application.getApplicationType === MarketEventType.UNSOLICITED;
        // The capital letter matters: JSX takes a lowercase name for a built-in element and would
        // not use this variable as a component.
        const Card = isToCompany ? UnsolicitedApplicationCard : CandidateApplicationCard;
        const { _id } = application.marketApplication;
        return <Card key={_id} application={application} candidateId={candidateId} />;
      })}
    </TabSection>
  );
}

const styles = StyleSheet.create({
  count: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
