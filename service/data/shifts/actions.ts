import en from '@/i18n/locales/en/event.json';
import es from '@/i18n/locales/es/event.json';
import fr from '@/i18n/locales/fr/event.json';
import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import { EventAnswerStatus } from '@/model/scheduling/event/EventAnswer';
import { MarketRequestStatus } from '@/model/scheduling/event/EventMarketRequest';
import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import type { EventAction } from '@/model/scheduling/event/ScheduleEvent';
import type { Language, Texts } from '../../frame/languages';
import type { Viewer } from '../Viewer';
import { answerOf } from './rights';
import type { Shift } from './Shift';

/** What decides on the buttons of a shift. */
function assess(shift: Shift, viewer: Viewer) {
  const { request, marketRequest } = shift;
  const isOwn = shift.memberId === viewer.id;
  const isUsual = !shift.isDraft && !shift.isCancelled;
  const has = (status: EventAnswerStatus) =>
    !!request?.answers?.some((answer) => answer.status === status);
  return {
    isOwn,
    isLed: viewer.leads(shift.teamId),
    isAssigned: !!shift.memberId,
    isDraft: shift.isDraft,
    isCancelled: shift.isCancelled,
    isStandby: shift.isStandby && (shift.standbyExpiresAt ?? Infinity) > viewer.now,
    isComing: isUsual && shift.startsAt > viewer.now,
    isInvited: !isOwn && !!answerOf(shift, viewer.id),
    isUndecided: shift.approvalState?.status === ApprovalStatus.NEEDS_APPROVAL,
    isRequested: !!request,
    isRequestUndecided: request?.approvalState?.status === ApprovalStatus.NEEDS_APPROVAL,
    isReplacement: request?.type === EventRequestType.Replacement,
    isSwap: request?.type === EventRequestType.Swap,
    isWanted: has(EventAnswerStatus.Needs_approval),
    isChosen: has(EventAnswerStatus.Selected),
    isOnMarket: marketRequest?.status === MarketRequestStatus.active,
  };
}

type Rule = (situation: ReturnType<typeof assess>) => boolean;

/** In the order of the buttons. */
const rules: Partial<Record<EventActionCode, Rule>> = {
  ANSWER_NO: (s) => s.isInvited && s.isComing && !s.isSwap,
  ANSWER_YES: (s) => s.isInvited && s.isComing && !s.isSwap && !s.isLed,
  ANSWER_YES_AS_MANAGER: (s) => s.isInvited && s.isComing && !s.isSwap && s.isLed,
  ANSWER_SWAP: (s) => s.isInvited && s.isComing && s.isSwap,
  SWAP_FINAL_CHOICE: (s) => s.isOwn && s.isSwap && s.isWanted && !s.isRequestUndecided,
  DENY_EVENT: (s) => s.isLed && s.isUndecided,
  APPROVE_EVENT: (s) => s.isLed && s.isUndecided,
  DENY_REQUEST: (s) => s.isLed && s.isRequestUndecided && s.isReplacement,
  APPROVE_REQUEST: (s) => s.isLed && s.isRequestUndecided && s.isReplacement,
  APPROVE_SWAP_REQUEST: (s) => s.isLed && s.isRequestUndecided && s.isSwap && !s.isChosen,
  APPROVE_SWAP_FINAL_CHOICE: (s) => s.isLed && s.isRequestUndecided && s.isSwap && s.isChosen,
  CANCEL_EVENT: (s) => s.isLed && s.isComing,
  CONFIRM_EVENT: (s) => s.isLed && s.isComing && s.isStandby,
  REQUEST_REPLACEMENT: (s) => s.isOwn && !s.isLed && s.isComing && !s.isRequested,
  REQUEST_SWAP: (s) => s.isOwn && !s.isLed && s.isComing && !s.isRequested,
  CREATE_REPLACEMENT_REQUEST: (s) => s.isLed && s.isAssigned && s.isComing && !s.isRequested,
  CREATE_SWAP_REQUEST: (s) => s.isLed && s.isAssigned && s.isComing && !s.isRequested,
  CANCEL_REPLACEMENT_REQUEST: (s) => s.isOwn && s.isReplacement && s.isComing,
  CANCEL_SWAP_REQUEST: (s) => s.isOwn && s.isSwap && s.isComing,
  DISMISS_REQUEST: (s) => s.isLed && !s.isOwn && s.isComing && (s.isReplacement || s.isSwap),
  EDIT_EVENT: (s) => s.isLed && !s.isCancelled,
  PUBLISH_EVENT: (s) => s.isLed && s.isDraft,
  ASSIGN: (s) => s.isLed && s.isComing && !s.isAssigned,
  REASSIGN: (s) => s.isLed && s.isComing && s.isAssigned,
  CREATE_INVITATIONS: (s) => s.isLed && s.isComing && s.isRequested && !s.isSwap,
  INVITE_NEXT: (s) => s.isLed && s.isComing && s.isRequested && !s.isSwap,
  PUBLISH_TO_MARKET: (s) => s.isLed && s.isComing && !s.isAssigned && !s.isOnMarket,
  EDIT_MARKET_EVENT: (s) => s.isLed && s.isOnMarket,
  UNPUBLISH_FROM_MARKET: (s) => s.isLed && s.isOnMarket,
  SET_OPEN: (s) => s.isLed && s.isComing && s.isAssigned,
  SET_DRAFT: (s) => s.isLed && s.isComing,
  RESTORE_EVENT: (s) => s.isLed && s.isCancelled,
  COPY_EVENT: (s) => s.isLed,
  CREATE_LEAVE_REQUEST: (s) => s.isOwn && s.isComing,
  CONTACT_MANAGER: (s) => s.isOwn && !s.isLed,
  CONTACT_MEMBER: (s) => s.isLed && s.isAssigned && !s.isOwn,
  DELETE_EVENT: (s) => s.isLed,
};

/** What is decided so often that the card itself has a button for it. */
const onCards = new Set<EventActionCode>([
  EventActionCode.ANSWER_NO,
  EventActionCode.ANSWER_YES,
  EventActionCode.ANSWER_YES_AS_MANAGER,
  EventActionCode.ANSWER_SWAP,
  EventActionCode.SWAP_FINAL_CHOICE,
  EventActionCode.DENY_EVENT,
  EventActionCode.APPROVE_EVENT,
  EventActionCode.DENY_REQUEST,
  EventActionCode.APPROVE_REQUEST,
  EventActionCode.APPROVE_SWAP_REQUEST,
  EventActionCode.APPROVE_SWAP_FINAL_CHOICE,
  EventActionCode.CONFIRM_EVENT,
]);

const catalogues = { en, fr, es };

/** What the app itself has no words for. */
const ownTexts: Partial<Record<EventActionCode, Texts>> = {
  ANSWER_SWAP: { en: 'See the offer', fr: 'Voir l’offre', es: 'Ver la oferta' },
  SWAP_FINAL_CHOICE: { en: 'Make my choice', fr: 'Faire mon choix', es: 'Elegir' },
  APPROVE_SWAP_REQUEST: {
    en: 'See the request',
    fr: 'Voir la demande',
    es: 'Ver la solicitud',
  },
  APPROVE_SWAP_FINAL_CHOICE: { en: 'See the swap', fr: 'Voir l’échange', es: 'Ver el intercambio' },
  EDIT_MARKET_EVENT: {
    en: 'Modify the publication',
    fr: 'Modifier la publication',
    es: 'Modificar la publicación',
  },
};

const textOf = (code: EventActionCode, language: Language): string => {
  const texts: Partial<Record<EventActionCode, string>> = catalogues[language].recurrence.action;
  return ownTexts[code]?.[language] ?? texts[code] ?? code;
};

/** What the viewer can do with a shift. */
export function actionsOf(shift: Shift, viewer: Viewer): EventAction[] {
  const situation = assess(shift, viewer);
  return Object.entries(rules)
    .filter(([, isOffered]) => isOffered(situation))
    .map(([name], displaySequence) => {
      const code = name as EventActionCode;
      return { code, actionText: textOf(code, viewer.language), displaySequence };
    });
}

export const cardActionsOf = (shift: Shift, viewer: Viewer): EventAction[] =>
  actionsOf(shift, viewer).filter(
    ({ code }) => onCards.has(code) || (shift.isStandby && code === EventActionCode.CANCEL_EVENT),
  );
