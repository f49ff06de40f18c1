import { unlessRefused } from '@/http/queryClient';
import { useFailure } from '@/http/useFailure';
import { useRead } from '@/http/useRead';
import { operation } from '@/http/service';
import { useTranslation } from '@/i18n/useTranslation';
import { eventEndpoints } from '@/model/scheduling/event/endpoints';
import type { EventAction } from '@/model/scheduling/event/ScheduleEvent';
import { useShowError } from '@/http/useShowError';
import { actionTable } from '../commands/actionTable';

const getActions = operation(eventEndpoints.getActions);

/** The service offers more than this app can do. */
const selectKnown = (actions: EventAction[]) =>
  actions.filter(({ code }) => actionTable[code]?.command);

/** What the person may do with a shift, as the service says. */
export function useEventActions(eventId: string) {
  const { language } = useTranslation().i18n;
  const showError = useShowError();
  const read = useRead({
    ...getActions.query(eventId, { locale: language }),
    select: selectKnown,
    enabled: !!eventId,
    retry: unlessRefused,
  });
  const { data, failure } = read;
  useFailure(read, (error) => {
    if (!data) showError(error);
  });
  return { eventActions: data ?? [], isLoadingActions: !!eventId && !data && !failure };
}
