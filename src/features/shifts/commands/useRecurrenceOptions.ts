import { operation } from '@/http/service';
import { useRead } from '@/http/useRead';
import {
  eventEndpoints,
  type GetRecurrenceOptionsRequest,
} from '@/model/scheduling/event/endpoints';
import type { ActionCode } from './ActionCode';

const getOptions = operation(eventEndpoints.getRecurrenceOptions);

/** An action, and what the shift would become. */
export type ScopeQuestion = Pick<GetRecurrenceOptionsRequest, 'payload'> & { action: ActionCode };

/** How far an action on a shift of a series may reach, in the service's own words. */
export function useRecurrenceOptions(eventId: string, question: ScopeQuestion, enabled: boolean) {
  const { data, ...read } = useRead({
    ...getOptions.query(eventId, { ...question, includeErrors: true }),
    enabled: enabled && !!eventId,
    retry: false,
  });
  return { options: data?.options, error: data?.errors?.[0], read };
}
