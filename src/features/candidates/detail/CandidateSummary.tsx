/*
 * Shows the head of a candidate's file: recruitment step, name, skills, ways to reach them and
 * screening scores. Pressing the step chip keeps the current candidate in state, which opens the
 * sheet of steps. A chosen step is written through useChangeCandidate, and the answer closes the
 * sheet and may open the congratulations. Email, phone and scores are rows that appear only where
 * there is something to show.
 */
import { Children, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChangedByOthersError } from '@/http/ChangedByOthersError';
import { useLocalization } from '@/model/formatting/useLocalization';
import { CandidateRecruitmentCoreStep } from '@/model/scheduling/candidate/Candidate';
import type { CandidateDetail } from '@/model/scheduling/candidate/CandidateDetail';
import type { RecruitmentStepOption } from '@/model/scheduling/candidate/endpoints';
import { QuestionPriority } from '@/model/scheduling/questionnaire/Question';
import { openMail, openPhone } from '@/platform/openOutside';
import { Heading } from '@/ui/Heading';
import { Icon } from '@/ui/Icon';
import { Avatar } from '@/ui/people/Avatar';
import { TextLink } from '@/ui/TextLink';
import { theme } from '@/ui/theme';
import { ScreeningScore } from '../applications/ScreeningScore';
import { RecruitmentStepChip } from '../steps/RecruitmentStepChip';
import { RecruitmentStepSheet } from '../steps/RecruitmentStepSheet';
import { useRecruitmentSteps } from '../steps/useRecruitmentSteps';
import { useChangeCandidate } from '../useCandidate';
import { CandidateHiredDialog } from './CandidateHiredDialog';
import { CandidateSkills } from './CandidateSkills';

const { grey } = theme.colors;

/**
 * Picks the one field that a change of step concerns, in the shape that moveTo sends.
 */
const readStep = ({ recruitmentStep }: CandidateDetail) => ({ recruitmentStep });

/** Who the candidate is, where they stand, and how to reach them. */
export function CandidateSummary({ candidate }: { candidate: CandidateDetail }) {
  const { formatPercentage, formatPhoneNumber } = useLocalization();
  const { steps, findStep } = useRecruitmentSteps();
  /** The candidate as they were when the steps were offered. */
  const [chosenFor, setChosenFor] = useState<CandidateDetail>();
  // Kept apart from the candidate's own step, so that the dialog follows a move made here and does
  // not appear for somebody who was hired already when the file was opened.
  const [isHired, setIsHired] = useState(false);
  // The base is the candidate for whom the sheet was opened, not a newer one that a refresh may
  // have brought since. The last argument receives the step after the change.
  const { run: change, isRunning } = useChangeCandidate(
    chosenFor ?? candidate,
    readStep,
    ({ recruitmentStep: { coreStep } }) => {
      setChosenFor(undefined);
      // Judged by the coreStep in the result. For a step with another coreStep this sets false, so
      // no congratulations appear.
      setIsHired(coreStep === CandidateRecruitmentCoreStep.HIRED);
    },
  );
  // A failure comes back as the result of change and is tested here. After one that is no
  // ChangedByOthersError the sheet stays open with the same base, so the person can choose again.
  const moveTo = async ({ recruitmentStep }: RecruitmentStepOption) => {
    const failure = await change({ recruitmentStep });
    // What others have made of it shows behind the sheet.
    if (failure instanceof ChangedByOthersError) setChosenFor(undefined);
  };
  // Only a missing share gives undefined, for which ScreeningScore writes its "not applicable"
  // text. A share of 0 is a real result and is formatted like the others.
  const writeShare = (share: number | undefined) =>
    share === undefined ? undefined : formatPercentage(share, 0);

  const { name, email, phone } = candidate;
  // Without a matching step there is no chip, and with it goes the only way in this component to
  // open the sheet.
  const step = findStep(candidate.recruitmentStep);
  return (
    <View style={styles.summary}>
      {step && (
        <RecruitmentStepChip
          step={step}
          onPress={() => setChosenFor(candidate)}
          style={styles.step}
        />
      )}
      <Avatar showCircle={false}>
        <Icon name="custom/person-outline" size={32} color={grey[700]} />
      </Avatar>
      <Heading aria-level={2} size={18} style={styles.name}>
        {name}
      </Heading>
      <CandidateSkills candidate={candidate} />
      <Rows>
        {!!email && (
          <>
            <Icon name="material-community/email-outline" color={grey[700]} />
            <TextLink weight="medium" style={styles.link} onPress={() => void openMail(email)}>
              {email}
            </TextLink>
          </>
        )}
        {!!phone && (
          <>
            <Icon name="material-community/phone-outline" color={grey[700]} />
            <TextLink weight="medium" style={styles.link} onPress={() => void openPhone(phone)}>
              {formatPhoneNumber(phone)}
            </TextLink>
          </>
        )}
        {candidate.shouldShowQuestionnaire && (
          <>
            <ScreeningScore
              priority={QuestionPriority.MUST_HAVE}
              score={writeShare(candidate.mustHavePercentage)}
            />
            <ScreeningScore
              priority={QuestionPriority.NICE_TO_HAVE}
              score={writeShare(candidate.niceToHavePercentage)}
            />
          </>
        )}
      </Rows>
      <RecruitmentStepSheet
        steps={steps}
        visible={!!chosenFor}
        isBusy={isRunning}
        onDismiss={() => setChosenFor(undefined)}
        onStatusChange={(step) => void moveTo(step)}
      />
      <CandidateHiredDialog visible={isHired} onDismiss={() => setIsHired(false)} />
    </View>
  );
}

/**
 * Children.toArray drops null, undefined and booleans, so a condition that fails leaves no empty
 * row, and it keeps a fragment as one child, so an icon and its link share a row. With no email
 * but a phone and scores there are two rows: the phone at index 0 without a line above it, the
 * scores at index 1 with one.
 */
const Rows = ({ children }: { children: ReactNode }) => (
  <View style={styles.rows}>
    {Children.toArray(children).map((row, index) => (
      <View key={index} style={[styles.row, index > 0 && styles.divided]}>
        {row}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  summary: { alignItems: 'center', gap: 12, padding: 16 },
  step: { alignSelf: 'flex-end', maxWidth: '100%' },
  name: { textAlign: 'center' },
  rows: { alignSelf: 'stretch' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  divided: { borderTopWidth: 1, borderColor: grey[200] },
  link: { flexShrink: 1, paddingVertical: 14 },
});
