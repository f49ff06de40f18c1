import type { ScreenProps } from '@/routes/main';
import { type SwapRequestParams, SwapRequestFinalChoiceScreenRoute } from '@/routes/staffing';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { createModalNavigator } from '@/ui/header/createModalNavigator';
import { isOffered } from './findSwapShifts';
import { SwapRequestFinalChoiceContent } from './SwapRequestFinalChoiceContent';
import { useSwapRequest } from './useSwapRequest';

type Route = SwapRequestFinalChoiceScreenRoute.SwapRequestFinalChoiceScreen;

/** Lets the member settle on one of the shifts that colleagues would give. */
function SwapRequestFinalChoiceScreen({
  route: { params },
}: ScreenProps<SwapRequestParams, Route>) {
  const { event, ...read } = useSwapRequest(
    params.eventId,
    ({ isRefused, answers }) => !isRefused && !!answers?.some(isOffered),
  );
  return event ? <SwapRequestFinalChoiceContent event={event} /> : <NotLoaded {...read} />;
}

export default createModalNavigator<SwapRequestParams, Route>(
  SwapRequestFinalChoiceScreenRoute.SwapRequestFinalChoiceScreen,
  SwapRequestFinalChoiceScreen,
  undefined,
  'clear',
);
