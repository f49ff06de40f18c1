import en from '@/i18n/locales/en/event.json';
import es from '@/i18n/locales/es/event.json';
import fr from '@/i18n/locales/fr/event.json';
import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import type { EventAction } from '@/model/scheduling/event/ScheduleEvent';
import type { Language, Texts } from '../../frame/languages';
import type { Viewer } from '../Viewer';
import { possibleActions } from './actionRules';
import type { Shift } from './Shift';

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

/** What the app itself has no words for, or one that a menu has for closing it, too. */
const ownTexts: Partial<Record<EventActionCode, Texts>> = {
  CANCEL_EVENT: { en: 'Cancel the shift', fr: 'Annuler le quart', es: 'Cancelar el turno' },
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
  return possibleActions(shift, viewer).map((code, displaySequence) => ({
    code,
    actionText: textOf(code, viewer.language),
    displaySequence,
  }));
}

export const cardActionsOf = (shift: Shift, viewer: Viewer): EventAction[] =>
  actionsOf(shift, viewer).filter(
    ({ code }) => onCards.has(code) || (shift.isStandby && code === EventActionCode.CANCEL_EVENT),
  );
