/*
 * Lists the applicants of a shift below a heading with their total, adding rows in steps. The
 * candidates and the state of their read come from useEventCandidates by way of the parent. As
 * long as there are no candidates NotLoaded stands in, whereas an empty array gives a heading with
 * a count of 0.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRecruitmentSteps } from '@/features/candidates/steps/useRecruitmentSteps';
import { useTranslation } from '@/i18n/useTranslation';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { LoadMore } from '@/ui/list/LoadMore';
import { Text } from '@/ui/Text';
import { ApplicantItem } from './ApplicantItem';
import type { useEventCandidates } from './useEventCandidates';

interface Props extends ReturnType<typeof useEventCandidates> {
  event: ScheduleEvent;
  onAssignCandidateAction: (memberId: string) => void;
}

/** The page around scrolls as a whole: hundreds of rows would be drawn at once. */
const PAGE = 25;

/** Who would take the shift from outside the company. */
export function EventApplicantsList({ event, candidates, read, onAssignCandidateAction }: Props) {
  const { t } = useTranslation();
  const { findStep } = useRecruitmentSteps();
  // How many rows are drawn. With 60 applicants it goes 25, 50, 75; at 75 it exceeds the total and
  // LoadMore disappears.
  const [shown, setShown] = useState(PAGE);
  if (!candidates) return <NotLoaded {...read} />;
  return (
    <View style={styles.list}>
      <Text role="heading" size={16} weight="bold">
        {t('event:detail.applicants', { count: candidates.length })}
      </Text>
      <View>
        {candidates.slice(0, shown).map((application) => {
          // The test for event.memberId matters: without it a shift nobody holds and a candidate
          // without a member id would both be undefined, compare as equal and show as assigned.
          const { _id, candidate } = application;
          return (
            <ApplicantItem
              key={_id}
              application={application}
              step={findStep(candidate.recruitmentStep)}
              isAssigned={!!event.memberId && event.memberId === candidate.memberId}
              onAssignCandidateAction={onAssignCandidateAction}
            />
          );
        })}
      </View>
      {shown < candidates.length && <LoadMore loadMore={() => setShown(shown + PAGE)} />}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 12 } });
