/*
 * Writes the heading above a shift's invitations, with the number of interested people in front if
 * the event has a request and is no draft.
 */
import { useTranslation } from '@/i18n/useTranslation';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

interface Props {
  event: ScheduleEvent;
  invited: number;
}

/** "2 interested / 5 employees invited" */
export function InvitationCounts({ event: { request, isDraft }, invited }: Props) {
  const { t } = useTranslation();
  // A missing request counts as 0. Zero is drawn in the error colour, a higher number in the
  // default one.
  const interested = request?.interestedAnswers.length ?? 0;
  return (
    <Text role="heading" size={16} weight="bold">
      {request && !isDraft && (
        <>
          <Text size={16} weight="bold" color={interested ? undefined : theme.colors.error[600]}>
            {interested}
          </Text>
          {`\u00a0${t('event:detail.employeeInterested', { count: interested })}\u00a0/\u00a0`}
        </>
      )}
      {t('event:detail.invitations', { count: invited })}
    </Text>
  );
}
