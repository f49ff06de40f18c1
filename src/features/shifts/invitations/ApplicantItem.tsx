/*
 * Draws one row in a list of people who applied for a shift: a pressable part with what the
 * application tells about the candidate, and next to it a menu for giving them the shift. All of
 * the data arrives through the props, and the row keeps no state of its own. A press navigates to
 * the candidate modal, while the menu only hands an id back to the parent, which does the
 * assigning. Facts that are missing leave their line out, so rows differ in height.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { ScreeningScore, writeScore } from '@/features/candidates/applications/ScreeningScore';
import { RecruitmentStepChip } from '@/features/candidates/steps/RecruitmentStepChip';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import { useNameOf } from '@/model/organisation/useNameOf';
import type { RecruitmentStepOption } from '@/model/scheduling/candidate/endpoints';
import type { ApplicationWithCandidateWithRelations } from '@/model/scheduling/candidate/MarketApplication';
import { QuestionPriority } from '@/model/scheduling/questionnaire/Question';
import { toDateTime } from '@/model/time/instants';
import { MainNavigatorRoute } from '@/routes/main';
import { ChipList } from '@/ui/display/ChipList';
import { Icon } from '@/ui/Icon';
import { MenuButton } from '@/ui/overlay/MenuButton';
import { Avatar } from '@/ui/people/Avatar';
import { PressableRow } from '@/ui/PressableRow';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useNow } from '@/ui/useNow';

const { grey, primary, secondary } = theme.colors;

interface Props {
  application: ApplicationWithCandidateWithRelations;
  /** Where the candidate stands. */
  step?: RecruitmentStepOption;
  /** The shift is theirs already. */
  isAssigned: boolean;
  /**
   * Takes the member id, not the candidate id. The row calls it only for somebody who has a
   * memberId and does not hold the shift yet, so the receiver can count on an id that is not
   * empty.
   */
  onAssignCandidateAction: (memberId: string) => void;
}

/** Somebody who has applied for the shift; a press opens what the company knows of them. */
export function ApplicantItem({ application, step, isAssigned, onAssignCandidateAction }: Props) {
  const { t } = useTranslation();
  const { formatDistance, formatTimeAgo } = useLocalization();
  const nameOf = useNameOf();
  const navigation = useNavigation();
  // The point in time against which the age of the application is measured, so that text is worked
  // out on each render and not stored.
  const now = useNow();
  // The questionnaire response becomes screening and may be absent. Its line needs both the
  // response and the application's shouldShowQuestionnaire. With 3 of 4 must-haves passed,
  // writeScore gets 3 and 4 for the first score, and the nice-to-haves go into a second one.
  const { candidate, skills, distance, questionnaireResponse: screening } = application;
  // Two ids with different uses: candidateId opens the modal, memberId is what gets assigned. A
  // candidate without a memberId has no menu at all.
  const { _id: candidateId, name, memberId, applicationsCount } = candidate;
  const appliedAt = toDateTime(candidate.lastAppliedAt);
  // The distance is compared with null, not tested for truth, so a distance of 0 still gets its
  // line. Skills that are null or undefined are dropped by the flatMap, which turns them into
  // empty arrays, so nameOf is handed only real skills.
  return (
    <View style={styles.row}>
      <PressableRow
        onPress={() => navigation.navigate(MainNavigatorRoute.CandidateModal, { candidateId })}
        style={styles.person}
      >
        <Avatar size={48} showCircle={false}>
          <Icon name="custom/person" size={28} color={grey[700]} />
        </Avatar>
        <View style={styles.texts}>
          <View style={styles.line}>
            <Text weight="bold" style={styles.name}>
              {name}
            </Text>
            <View style={styles.count}>
              <Icon inText name="custom/raised-hand-circle" size={16} color={secondary[400]} />
              <Text size={12}>{applicationsCount}</Text>
            </View>
          </View>
          <ChipList
            data={skills.flatMap((skill) => skill ?? [])}
            maxShown={3}
            renderContent={nameOf}
            type="rounded"
          />
          {distance != null && (
            <Detail>
              {`${t('event:candidateDetail.distanceFromWorkplace')}: ${formatDistance(distance)}`}
            </Detail>
          )}
          {application.shouldShowQuestionnaire && screening && (
            <View style={styles.line}>
              <Detail>{`${t('event:candidateDetail.screeningQuestions.title')}:`}</Detail>
              <ScreeningScore
                priority={QuestionPriority.MUST_HAVE}
                score={writeScore(screening.mustHavesPassed, screening.mustHavesCount)}
              />
              <ScreeningScore
                priority={QuestionPriority.NICE_TO_HAVE}
                score={writeScore(screening.niceToHavesPassed, screening.niceToHavesCount)}
              />
            </View>
          )}
          {appliedAt && (
            <Detail>
              {t('event:detail.applicantApplied', { duration: formatTimeAgo(now, appliedAt) })}
            </Detail>
          )}
          {(step || isAssigned) && (
            <View style={styles.line}>
              {step && <RecruitmentStepChip step={step} />}
              {isAssigned && (
                <View style={styles.line}>
                  <Text weight="medium" color={primary[500]}>
                    {t('event:detail.assigned')}
                  </Text>
                  <Icon inText name="material-community/check" size={16} color={primary[500]} />
                </View>
              )}
            </View>
          )}
        </View>
      </PressableRow>
      {memberId && !isAssigned && (
        <MenuButton
          subject={name}
          options={[
            {
              text: t('event:candidateDetail.actions.assign'),
              // The check in front of the menu narrows memberId to a value that is there. As
              // memberId is a const, this still holds inside the handler, which runs later.
              handler: () => onAssignCandidateAction(memberId),
            },
          ]}
          style={styles.more}
        />
      )}
    </View>
  );
}

/**
 * Accepts exactly one string, which is why the callers join label and value in a template literal.
 * Written as separate JSX children they would arrive as an array and fail the type check.
 */
const Detail = ({ children }: { children: string }) => (
  <Text size={12} color={grey[700]} style={styles.detail}>
    {children}
  </Text>
);

/**
 * React Native does not shrink items by default, so name and detail ask for it: long texts then
 * wrap within their line and do not push the neighbours out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    borderTopWidth: 1,
    borderColor: grey[200],
  },
  person: { flex: 1, flexDirection: 'row', gap: 10, paddingVertical: 12 },
  texts: { flex: 1, gap: 6 },
  more: { marginEnd: -16 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4 },
  name: { flexShrink: 1 },
  detail: { flexShrink: 1 },
  count: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
