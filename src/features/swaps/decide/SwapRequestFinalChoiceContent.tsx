import { StyleSheet, View } from 'react-native';
import { EventActionButtons } from '@/features/shifts/card/EventActionButtons';
import { SwapEventCard } from '@/features/shifts/card/SwapEventCard';
import { ScheduleEventCustomActionCode } from '@/features/shifts/commands/ActionCode';
import { useRunAction } from '@/features/shifts/commands/useRunAction';
import { useEventDisplayTexts } from '@/features/shifts/texts/useEventDisplayTexts';
import { useTranslation } from '@/i18n/useTranslation';
import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { Choice } from '@/ui/controls/Choice';
import { FormField } from '@/ui/form/FormField';
import { useForm, useFormValue } from '@/ui/form/useForm';
import { Text } from '@/ui/Text';
import { useCloseScreen } from '@/ui/useCloseScreen';
import { findSwapShifts, isOffered } from './findSwapShifts';
import { SwapRequestFrame } from './SwapRequestFrame';
import { useTellOutcome } from './useTellOutcome';

const { ANSWER_SWAP_FINAL_CHOICE, GO_BACK } = ScheduleEventCustomActionCode;

const initialValues: { selectedEventId?: string } = { selectedEventId: undefined };

/** For which of the shifts that colleagues would give the member swaps their own. */
export function SwapRequestFinalChoiceContent({ event }: { event: ScheduleEventWithRelations }) {
  const { t } = useTranslation();
  const close = useCloseScreen();
  const tell = useTellOutcome();
  const { status } = useEventDisplayTexts(event);

  const { run, runningCode } = useRunAction(event, (_code, chosen) => {
    if (chosen?.request?.approvalState?.status === ApprovalStatus.NEEDS_APPROVAL)
      tell('waitingApproval');
    else if (chosen) {
      const taken = chosen.initialRequestInfo?.answers?.find(({ isSelected }) => isSelected);
      tell('swapCompleted', { eventId: taken?.eventId ?? chosen._id });
    }
    close();
  });
  const offers = findSwapShifts(event, isOffered);
  const form = useForm({
    initialValues,
    // A colleague may have taken the chosen offer back.
    validate: ({ selectedEventId }) =>
      offers.some(({ _id }) => _id === selectedEventId)
        ? {}
        : { selectedEventId: t('event:swap.formError') },
    onSubmit: (choice) => run(ANSWER_SWAP_FINAL_CHOICE, choice),
  });
  const selectedEventId = useFormValue(form, 'selectedEventId');

  const actions = [
    { code: GO_BACK, actionText: t('common:cancel') },
    {
      code: ANSWER_SWAP_FINAL_CHOICE,
      actionText: t('event:actions.ANSWER_SWAP_FINAL_CHOICE'),
    },
  ];
  return (
    <SwapRequestFrame
      title={t('event:swap.finalChoiceTitle')}
      subtitle={status ?? ''}
      event={event}
      showName={false}
      actions={
        <EventActionButtons
          event={event}
          actions={actions}
          run={(code) => (code === GO_BACK ? close() : form.submitForm())}
          runningCode={runningCode}
        />
      }
    >
      <View role="radiogroup" style={styles.shifts}>
        <Text weight="semiBold">{`${t('event:swap.finalChoice')}:`}</Text>
        <FormField form={form} name="selectedEventId">
          {null}
        </FormField>
        {offers.map((offered) => (
          <Choice
            key={offered._id}
            kind="radio"
            status={offered._id === selectedEventId ? 'checked' : 'unchecked'}
            onPress={() => form.setFieldValue('selectedEventId', offered._id)}
          >
            <SwapEventCard event={offered} showAvatar showName interested style={styles.card} />
          </Choice>
        ))}
      </View>
    </SwapRequestFrame>
  );
}

const styles = StyleSheet.create({ shifts: { gap: 4 }, card: { flex: 1 } });
