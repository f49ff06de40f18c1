import { isWithoutAnswer } from '@/http/HttpError';
import { useFailure } from '@/http/useFailure';
import { useRead } from '@/http/useRead';
import { operation } from '@/http/service';
import { useTranslation } from '@/i18n/useTranslation';
import { eventEndpoints } from '@/model/scheduling/event/endpoints';
import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import type { EventAction } from '@/model/scheduling/event/ScheduleEvent';
import { useShowError } from '@/http/useShowError';

const getActions = operation(eventEndpoints.getActions);

/** What the service offers and this app does not. */
const notHere = new Set([
  EventActionCode.CONTACT_MANAGER,
  EventActionCode.CONTACT_MEMBER,
  EventActionCode.SPLIT_EVENT,
]);
const selectOffered = (actions: EventAction[]) => actions.filter(({ code }) => !notHere.has(code));

/** What the person may do with a shift, as the service says. */
export function useEventActions(eventId: string) {
  const { language } = useTranslation().i18n;
  const showError = useShowError();
  const read = useRead({
    queryKey: ['event-actions', eventId],
    queryFn: () => getActions(eventId, { locale: language }),
    select: selectOffered,
    enabled: !!eventId,
    retry: (_count, error) => isWithoutAnswer(error),
  });
  const { data, failure } = read;
  useFailure(read, (error) => {
    if (!data) showError(error);
  });
  return { eventActions: data ?? [], isLoadingActions: !!eventId && !data && !failure };
}
