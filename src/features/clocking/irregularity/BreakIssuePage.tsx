import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { AnswerButton } from '../AnswerButton';
import { ClockingQuestion } from './ClockingQuestion';
import { ClockingReasonForm } from './ClockingReasonForm';
import { DurationStepper } from './DurationStepper';
import type { IssuePageProps } from './IssuePage';

/** Asks about an unpaid break that nobody has punched. */
export function BreakIssuePage({ issue, onExplain }: Pick<IssuePageProps, 'issue' | 'onExplain'>) {
  const { t } = useTranslation();
  const { clocking, fromPunch, settings } = issue.event;
  const planned = clocking?.breakPeriodInM ?? settings?.breakPeriodInM ?? 0;
  const [step, setStep] = useState<'question' | 'reason' | 'length'>('question');
  const [minutes, setMinutes] = useState(planned);

  if (step === 'reason')
    return (
      <ClockingReasonForm
        title={t('clocking:justification')}
        onSubmit={(reason) => onExplain({ hasTakenBreak: false, reason })}
      />
    );
  if (step === 'length')
    return (
      <ClockingQuestion title={t('clocking:breakLengthDuration')}>
        <DurationStepper minutes={minutes} onChange={setMinutes} />
        <AnswerButton
          variant="contained"
          color="primary"
          onPress={() => onExplain({ hasTakenBreak: true, reason: '', customDuration: minutes })}
        >
          {t('submit')}
        </AnswerButton>
      </ClockingQuestion>
    );

  const askLength = () => setStep('length');
  const answers = fromPunch
    ? [
        { text: t('yes'), onPress: askLength },
        { text: t('no'), onPress: () => onExplain({ hasTakenBreak: false, reason: '' }) },
      ]
    : [
        { text: t('yes'), onPress: () => onExplain({ hasTakenBreak: true, reason: '' }) },
        { text: t('no'), onPress: () => setStep('reason') },
        { text: t('clocking:otherLength'), onPress: askLength },
      ];
  return (
    <ClockingQuestion
      title={
        fromPunch
          ? t('clocking:issueBreakLengthFromPunch')
          : t('clocking:issueBreakLength', { minutes: planned })
      }
    >
      <View style={styles.answers}>
        {answers.map(({ text, onPress }) => (
          <AnswerButton key={text} onPress={onPress}>
            {text}
          </AnswerButton>
        ))}
      </View>
    </ClockingQuestion>
  );
}

const styles = StyleSheet.create({ answers: { gap: 12 } });
