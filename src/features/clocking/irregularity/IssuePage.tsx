import { StyleSheet, View } from 'react-native';
import { EventCard } from '@/features/shifts/card/EventCard';
import { useTranslation } from '@/i18n/useTranslation';
import { useNameOf } from '@/model/organisation/useNameOf';
import type { ClockingCorrection } from '@/model/scheduling/clocking/ClockingProblem';
import type { OfIrregularity } from '@/routes/clocking';
import { ButtonRow } from '@/ui/ButtonRow';
import { AlertBanner } from '@/ui/display/AlertBanner';
import { LiveText } from '@/ui/LiveText';
import { Text } from '@/ui/Text';
import type { Issue } from '../punch/issues';
import type { PunchKind } from '../punch/sendPunch';
import { useEventTasks } from '@/features/shifts/tasks/useEventTasks';
import { AnswerButton } from '../AnswerButton';
import { BreakIssuePage } from './BreakIssuePage';
import { ClockingQuestion } from './ClockingQuestion';
import { OutOfZonePage } from './OutOfZonePage';
import { TimePage } from './TimePage';

export interface IssuePageProps extends Pick<OfIrregularity, 'geoPosition'> {
  kind: PunchKind;
  issue: Issue;
  /** Goes on, with what there is to say. */
  onExplain: (value?: ClockingCorrection['value']) => void;
  /** Leaves without a punch. */
  onBack: () => void;
}

interface Props extends IssuePageProps {
  /** Whether any of the questions is about another shift than the one that is punched. */
  isAboutOneOfSeveral: boolean;
}

/** One thing that a punch leaves to explain. */
export const IssuePage = ({ isAboutOneOfSeveral, ...props }: Props) => (
  <View style={styles.page}>
    {(isAboutOneOfSeveral || props.issue.type === 'UNCOMPLETED_TASKS') && (
      <EventCard event={props.issue.event} />
    )}
    <Question {...props} />
  </View>
);

function Question(props: IssuePageProps) {
  const { t } = useTranslation();
  switch (props.issue.type) {
    case 'EARLY':
    case 'LATE':
      return <TimePage {...props} type={props.issue.type} />;
    case 'GEO_LOCATION':
      return (
        <OutOfZonePage
          location={props.issue.event.location}
          geoPosition={props.geoPosition}
          onExplain={props.onExplain}
        />
      );
    case 'BREAK':
      return <BreakIssuePage {...props} />;
    case 'UNCOMPLETED_TASKS':
      return <UncompletedTasksPage {...props} />;
    default:
      return (
        <ClockingQuestion title={t('clocking:unknown_irregularClocking')}>
          <AnswerButton variant="contained" color="primary" onPress={() => props.onExplain()}>
            {t('next')}
          </AnswerButton>
        </ClockingQuestion>
      );
  }
}

function UncompletedTasksPage({ issue, onExplain, onBack }: IssuePageProps) {
  const { t } = useTranslation();
  const nameOf = useNameOf();
  const { tasks } = useEventTasks(issue.event._id);
  const ids = new Set(issue.value?.map(({ taskId }) => taskId));
  const open = tasks.filter(({ _id }) => ids.has(_id));
  return (
    <>
      <AlertBanner severity="warning">
        <View style={styles.tasks}>
          <LiveText role="alert" weight="bold">
            {t('clocking:uncompletedTasks', { count: open.length || ids.size })}
          </LiveText>
          {open.map((one) => (
            <Text key={one._id}>{`• ${nameOf(one)}`}</Text>
          ))}
          <LiveText role="alert">{t('clocking:clockOutAnyway')}</LiveText>
        </View>
      </AlertBanner>
      <ButtonRow>
        <AnswerButton onPress={onBack}>{t('backToPunch')}</AnswerButton>
        <AnswerButton variant="contained" color="primary" onPress={() => onExplain()}>
          {t('submit')}
        </AnswerButton>
      </ButtonRow>
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: 20 },
  tasks: { gap: 6 },
});
