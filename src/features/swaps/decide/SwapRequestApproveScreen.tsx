import { useEventActions } from '@/features/shifts/events/useEventActions';
import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import type { ScreenProps } from '@/routes/main';
import { SwapRequestApproveScreenRoute, type SwapRequestParams } from '@/routes/staffing';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { createModalNavigator } from '@/ui/header/createModalNavigator';
import { SwapRequestApproveContent } from './SwapRequestApproveContent';
import { useSwapRequest } from './useSwapRequest';

type Route = SwapRequestApproveScreenRoute.SwapRequestApproveScreen;

const { APPROVE_SWAP_FINAL_CHOICE, APPROVE_SWAP_REQUEST } = EventActionCode;

/** Lets a manager decide on a request for a swap, or on the swap that came of it. */
function SwapRequestApproveScreen({ route: { params } }: ScreenProps<SwapRequestParams, Route>) {
  const { eventActions, isLoadingActions } = useEventActions(params.eventId);
  const isOffered = eventActions.some(
    ({ code }) => code === APPROVE_SWAP_FINAL_CHOICE || code === APPROVE_SWAP_REQUEST,
  );
  const { event, ...read } = useSwapRequest(
    params.eventId,
    ({ approvalState }) =>
      isOffered || isLoadingActions || approvalState?.status === ApprovalStatus.NEEDS_APPROVAL,
  );
  return event ? (
    <SwapRequestApproveContent event={event} eventActions={eventActions} />
  ) : (
    <NotLoaded {...read} />
  );
}

export default createModalNavigator<SwapRequestParams, Route>(
  SwapRequestApproveScreenRoute.SwapRequestApproveScreen,
  SwapRequestApproveScreen,
  undefined,
  'clear',
);
