import { useState } from 'react';
import { EventActionButtons } from '@/features/shifts/card/EventActionButtons';
import { ScheduleEventCustomActionCode } from '@/features/shifts/commands/ActionCode';
import { useTranslation } from '@/i18n/useTranslation';
import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import type { EventAction } from '@/model/scheduling/event/ScheduleEvent';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { Button } from '@/ui/Button';
import { Collapsible } from '@/ui/layout/Collapsible';
import { Text } from '@/ui/Text';
import { useCloseScreen } from '@/ui/useCloseScreen';
import { SwapShiftCard } from '../SwapShiftCard';
import { findSwapShifts } from './findSwapShifts';
import { SwapReason } from './SwapReason';
import { SwapRequestFrame } from './SwapRequestFrame';

const { APPROVE_REQUEST, APPROVE_SWAP_FINAL_CHOICE, APPROVE_SWAP_REQUEST, DENY_REQUEST } =
  EventActionCode;
const { APPROVE_SWAP_AS_MANAGER } = ScheduleEventCustomActionCode;

interface Props {
  event: ScheduleEventWithRelations;
  eventActions: readonly EventAction[];
}

/** Whether a member may ask for a swap or, once a shift has been chosen, whether the two are exchanged. */
export function SwapRequestApproveContent({ event, eventActions }: Props) {
  const { t } = useTranslation();
  const close = useCloseScreen();
  const [isShown, setIsShown] = useState(false);
  const isOffered = (code: EventActionCode) => eventActions.some((action) => action.code === code);
  const isChosen = event.request?.answers?.some(({ isSelected }) => isSelected);
  // The shift and its actions come apart: nobody approves what is not shown yet.
  const approval = isChosen
    ? isOffered(APPROVE_SWAP_FINAL_CHOICE) && APPROVE_SWAP_AS_MANAGER
    : isOffered(APPROVE_SWAP_REQUEST) && APPROVE_REQUEST;

  const shifts = findSwapShifts(event, isChosen ? ({ isSelected }) => isSelected : undefined);
  const cards = shifts.map((one) => <SwapShiftCard key={one._id} event={one} showDate />);
  const name = event.member?.fullName;
  return (
    <SwapRequestFrame
      title={isChosen ? t('event:swap.approveSwapTitle') : t('event:swap.approveSwapRequestTitle')}
      subtitle={`${t('event:swap.approveSwapRequestSubtitle', { name })}:`}
      event={event}
      actions={
        approval && (
          <EventActionButtons
            event={event}
            actions={[
              { code: DENY_REQUEST, actionText: t('event:actions.DENY_REQUEST') },
              { code: approval, actionText: t('event:actions.APPROVE_REQUEST') },
            ]}
            onSuccess={close}
          />
        )
      }
    >
      {isChosen ? (
        <>
          <Text weight="semiBold">{`${t('event:swap.withTheFollowingShift')}:`}</Text>
          {cards}
        </>
      ) : (
        shifts.length > 0 && (
          <>
            <Button variant="text" onPress={() => setIsShown(!isShown)}>
              {isShown ? t('event:swap.hideSwapShifts') : t('event:swap.showSwapShifts')}
            </Button>
            <Collapsible in={isShown}>{cards}</Collapsible>
          </>
        )
      )}
      <SwapReason request={event.request} />
    </SwapRequestFrame>
  );
}
