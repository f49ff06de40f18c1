import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import type { EventRequest } from '@/model/scheduling/event/EventRequest';
import type { ScreenProps } from '@/routes/main';
import { SwapRequestApproveScreenRoute, type SwapRequestParams } from '@/routes/staffing';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { createModalNavigator } from '@/ui/header/createModalNavigator';
import { SwapRequestApproveContent } from './SwapRequestApproveContent';
import { useSwapRequest } from './useSwapRequest';

type Route = SwapRequestApproveScreenRoute.SwapRequestApproveScreen;

const isUndecided = ({ approvalState }: EventRequest) =>
  approvalState?.status === ApprovalStatus.NEEDS_APPROVAL;

/** Lets a manager decide on a request for a swap, or on the swap that came of it. */
function SwapRequestApproveScreen({ route: { params } }: ScreenProps<SwapRequestParams, Route>) {
  const { event, ...read } = useSwapRequest(params.eventId, isUndecided);
  return event ? <SwapRequestApproveContent event={event} /> : <NotLoaded {...read} />;
}

export default createModalNavigator<SwapRequestParams, Route>(
  SwapRequestApproveScreenRoute.SwapRequestApproveScreen,
  SwapRequestApproveScreen,
  undefined,
  'clear',
);
