import { useCurrentMember } from '@/model/account/SessionContext';
import type { ScreenProps } from '@/routes/main';
import { type SwapRequestParams, SwapRequestScreenRoute } from '@/routes/staffing';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { createModalNavigator } from '@/ui/header/createModalNavigator';
import { SwapRequestAnswerContent } from './SwapRequestAnswerContent';
import { useSwapRequest } from './useSwapRequest';

type Route = SwapRequestScreenRoute.SwapRequestScreen;

/** Asks a colleague which shifts to give for one that somebody would swap. */
function SwapRequestScreen({ route: { params } }: ScreenProps<SwapRequestParams, Route>) {
  const memberId = useCurrentMember()?._id;
  const { event, ...read } = useSwapRequest(
    params.eventId,
    // What is remembered from before may not know yet that this colleague is asked.
    ({ isRefused, answers }) => !isRefused && !!answers?.some((one) => one.memberId === memberId),
  );
  return event ? <SwapRequestAnswerContent event={event} /> : <NotLoaded {...read} />;
}

export default createModalNavigator<SwapRequestParams, Route>(
  SwapRequestScreenRoute.SwapRequestScreen,
  SwapRequestScreen,
  undefined,
  'clear',
);
