import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { ButtonRow } from '@/ui/ButtonRow';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { AnswerButton } from '../AnswerButton';
import { ClockingQuestion } from './ClockingQuestion';
import { ClockingReasonForm } from './ClockingReasonForm';
import type { IssuePageProps } from './IssuePage';
import { questions } from './questions';

interface Props extends Pick<IssuePageProps, 'kind' | 'onExplain'> {
  type: 'EARLY' | 'LATE';
}

/** Asks why somebody comes or goes at another time than planned. */
export function TimePage({ kind, type, onExplain }: Props) {
  const { t } = useTranslation();
  const [hasReason, setHasReason] = useState(false);
  const { text, yes, no, isExplained } = questions[kind][type];
  if (hasReason)
    return (
      <ClockingReasonForm
        title={t('clocking:justification')}
        onSubmit={(reason) => onExplain(yes(reason))}
      />
    );
  return (
    <ClockingQuestion title={t(text)}>
      <ButtonRow>
        <AnswerButton onPress={() => onExplain(no)}>{t('no')}</AnswerButton>
        <AnswerButton variant="contained" color="primary" onPress={() => setHasReason(true)}>
          {t('yes')}
        </AnswerButton>
      </ButtonRow>
      {isExplained && (
        <Text color={theme.colors.grey[700]}>{t('clocking:irregularClocking_explanation')}</Text>
      )}
    </ClockingQuestion>
  );
}
