import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import type { UpdateEventRequest } from '@/model/scheduling/event/eventRequests';
import type {
  RecurrenceOption,
  RecurrenceRequest,
} from '@/model/scheduling/event/RecurrenceRequest';
import type { Texts } from '../../frame/languages';
import type { Viewer } from '../Viewer';
import { codeToAssign, findObstacle } from './actionRules';
import { answerOf, requestOf } from './rights';
import { shiftsInScope } from './series';
import type { Shift } from './Shift';

const scopes: { text: Texts; request: RecurrenceRequest }[] = [
  { text: { en: 'This shift only', fr: 'Ce quart seulement', es: 'Solo este turno' }, request: {} },
  {
    text: {
      en: 'This shift and the following ones',
      fr: 'Ce quart et les suivants',
      es: 'Este turno y los siguientes',
    },
    request: { andTheFollowing: true },
  },
  {
    text: {
      en: 'All shifts of the series',
      fr: 'Tous les quarts de la série',
      es: 'Todos los turnos de la serie',
    },
    request: { all: true },
  },
];

const assigning = new Set<string>(['ASSIGN', 'ASSIGN_V2', 'REASSIGN']);

/** Whoever answers without being invited does so for somebody else. */
function codeOf(action: string, shift: Shift, viewer: Viewer): EventActionCode {
  if (assigning.has(action)) return codeToAssign(shift);
  const isForAnother = action === EventActionCode.ANSWER_NO && !answerOf(shift, viewer.id);
  return isForAnother ? EventActionCode.CREATE_INVITATIONS : (action as EventActionCode);
}

const countRequests = (shifts: Shift[]) =>
  shifts.filter((shift) => {
    const type = requestOf(shift)?.type;
    return type && type !== EventRequestType.OpenShift;
  }).length;

const pending = (count: number): Texts => ({
  en: `Pending requests of employees on these shifts: ${count}`,
  fr: `Demandes d’employés en attente pour ces quarts : ${count}`,
  es: `Solicitudes de empleados pendientes en estos turnos: ${count}`,
});

/** How far an action can reach. A scope that reaches no further than the one before is left out. */
export function recurrenceOptionsOf(
  shift: Shift,
  action: string,
  viewer: Viewer,
  { rrule }: Pick<UpdateEventRequest, 'rrule'> = {},
) {
  const code = codeOf(action, shift, viewer);
  const { language } = viewer;
  const obstacle = findObstacle(code, shift, viewer);
  const options: RecurrenceOption[] = [];
  let reached = 0;
  // A new rule decides on what follows.
  const offered = rrule && rrule !== shift.rrule ? scopes.slice(1) : scopes;
  for (const { text, request } of offered) {
    const shifts = shiftsInScope(code, shift, request, viewer);
    if (shifts.length === reached) continue;
    reached = shifts.length;
    const refusal = shifts.map((one) => findObstacle(code, one, viewer)).find((one) => !!one);
    const requests = countRequests(shifts);
    options.push({
      text: text[language],
      disabled: !!refusal,
      warning: refusal?.messageIn(language) ?? (requests ? pending(requests)[language] : undefined),
      request,
    });
  }
  return { options, errors: obstacle ? [obstacle.messageIn(language)] : [] };
}
