import { StyleSheet, View } from 'react-native';
import { EventActionButtons } from '@/features/shifts/card/EventActionButtons';
import { SwapEventCard } from '@/features/shifts/card/SwapEventCard';
import { ScheduleEventCustomActionCode } from '@/features/shifts/commands/ActionCode';
import { useRunAction } from '@/features/shifts/commands/useRunAction';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { Choice } from '@/ui/controls/Choice';
import { FormField } from '@/ui/form/FormField';
import { useForm, useFormValue } from '@/ui/form/useForm';
import { toggleId } from '@/ui/selection/selectedIds';
import { Text } from '@/ui/Text';
import { useCloseScreen } from '@/ui/useCloseScreen';
import { findSwapShifts } from './findSwapShifts';
import { SwapReason } from './SwapReason';
import { SwapRequestFrame } from './SwapRequestFrame';
import { useTellOutcome } from './useTellOutcome';

const { ANSWER_SWAP_NO, ANSWER_SWAP_YES } = ScheduleEventCustomActionCode;

/** Which of their own shifts a colleague would give for the one that is offered. */
export function SwapRequestAnswerContent({ event }: { event: ScheduleEventWithRelations }) {
  const { t } = useTranslation();
  const close = useCloseScreen();
  const memberId = useCurrentMember()?._id ?? '';
  const tell = useTellOutcome();
  const name = event.member?.fullName;
  const own = (event.request?.answers ?? []).filter((answer) => answer.memberId === memberId);

  const { run, runningCode } = useRunAction(event, (code, answered) => {
    if (answered && code === ANSWER_SWAP_YES) {
      if (answered.request?.approvalState?.status === ApprovalStatus.NEEDS_APPROVAL)
        tell('waitingApproval');
      else if (answered.memberId === memberId) tell('swapCompleted', { eventId: answered._id });
      else tell('waitingFinalChoice', { name });
    }
    close();
  });
  const form = useForm({
    initialValues: {
      selectedEventIds: own.flatMap(({ needsApproval, eventId }) =>
        needsApproval && eventId ? eventId : [],
      ),
    },
    validate: ({ selectedEventIds }) =>
      selectedEventIds.length ? {} : { selectedEventIds: t('event:swap.formError') },
    onSubmit: (choice) => run(ANSWER_SWAP_YES, choice),
  });
  const selectedEventIds = useFormValue(form, 'selectedEventIds');

  const no = { code: ANSWER_SWAP_NO, actionText: t('event:actions.ANSWER_SWAP_NO') };
  const yes = { code: ANSWER_SWAP_YES, actionText: t('event:actions.ANSWER_SWAP_YES') };
  const refused = own[0]?.isRefused ? [no] : [];
  const given = own.some(({ isInterested }) => isInterested) ? [yes] : refused;
  return (
    <SwapRequestFrame
      title={t('event:swap.requestTitle')}
      subtitle={`${t('event:swap.requestSubtitle', { name })}:`}
      event={event}
      actions={
        <EventActionButtons
          event={event}
          actions={[no, yes]}
          highlightedActions={given}
          run={(code) => (code === ANSWER_SWAP_YES ? form.submitForm() : run(code))}
          runningCode={runningCode}
        />
      }
    >
      <View style={styles.shifts}>
        <Text weight="semiBold">{t('event:swap.requestShifts')}</Text>
        <FormField form={form} name="selectedEventIds">
          {null}
        </FormField>
        {findSwapShifts(event, (one) => own.includes(one)).map((offered) => (
          <Choice
            key={offered._id}
            kind="checkbox"
            status={selectedEventIds.includes(offered._id) ? 'checked' : 'unchecked'}
            onPress={() =>
              form.setFieldValue('selectedEventIds', toggleId(selectedEventIds, offered._id))
            }
          >
            <SwapEventCard event={offered} showAvatar style={styles.card} />
          </Choice>
        ))}
      </View>
      <SwapReason request={event.request} />
    </SwapRequestFrame>
  );
}

const styles = StyleSheet.create({ shifts: { gap: 4 }, card: { flex: 1 } });
