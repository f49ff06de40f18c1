/*
 * Tells an account which notifications it gets and by which channels, in the language asked for.
 * The categories and their texts are fixed here, while the choices are kept per account and only
 * once they have been saved. `notificationSettingsOf` joins the two at each call, so a category
 * that was never chosen shows the starting values.
 */
import type { NotificationSetting } from '@/model/account/notificationSettings';
import { NotificationCategory } from '@/model/organisation/Notification';
import type { Language, Texts } from '../frame/languages';
import { perWorld, type World } from '../frame/World';

/**
 * Texts are left out of what is stored, as they depend on the language of the request.
 */
type Choice = Omit<NotificationSetting, 'texts'>;

/**
 * Stands in for a single missing category as well as for an account that has saved nothing.
 */
const atFirst = { push: true, email: true, sms: false };

/**
 * Decides which categories are shown and in what order. A saved choice whose code is not listed
 * here is kept but does not appear in the answer.
 */
const kinds: [code: NotificationCategory, title: Texts, description: Texts][] = [
  [
    NotificationCategory.EVENTS,
    { en: 'Shifts', fr: 'Quarts de travail', es: 'Turnos' },
    {
      en: 'A shift of yours is published, changed or cancelled.',
      fr: 'Un de vos quarts est publié, modifié ou annulé.',
      es: 'Un turno suyo se publica, se modifica o se cancela.',
    },
  ],
  [
    NotificationCategory.INVITATIONS,
    { en: 'Invitations', fr: 'Invitations', es: 'Invitaciones' },
    {
      en: 'You are invited to an open shift.',
      fr: 'Vous êtes invité à un quart ouvert.',
      es: 'Se le invita a un turno abierto.',
    },
  ],
  [
    NotificationCategory.REPLACEMENTS_SWAPS,
    {
      en: 'Replacements and swaps',
      fr: 'Remplacements et échanges',
      es: 'Sustituciones e intercambios',
    },
    {
      en: 'Somebody answers your request, or asks you.',
      fr: 'Quelqu’un répond à votre demande ou vous sollicite.',
      es: 'Alguien responde a su solicitud o le pregunta.',
    },
  ],
  [
    NotificationCategory.LEAVE_REQUESTS,
    { en: 'Leave requests', fr: 'Demandes de congé', es: 'Solicitudes de permiso' },
    {
      en: 'A leave request is approved or refused.',
      fr: 'Une demande de congé est approuvée ou refusée.',
      es: 'Una solicitud de permiso se aprueba o se rechaza.',
    },
  ],
  [
    NotificationCategory.CHAT,
    { en: 'Messages', fr: 'Messages', es: 'Mensajes' },
    {
      en: 'A colleague writes to you.',
      fr: 'Un collègue vous écrit.',
      es: 'Un compañero le escribe.',
    },
  ],
  [
    NotificationCategory.GROUP_MODULE,
    { en: 'Modules', fr: 'Modules', es: 'Módulos' },
    {
      en: 'A module is switched on for the company.',
      fr: 'Un module est activé pour l’entreprise.',
      es: 'Se activa un módulo para la empresa.',
    },
  ],
];

/** What each account has chosen; nothing until it is changed. */
const choicesOf = perWorld(() => new Map<string, Choice[]>());

/**
 * Replaces the whole earlier list and merges nothing. Saving just the chat category therefore puts
 * the other five back to `atFirst`.
 */
export const keepNotificationSettings = (world: World, accountId: string, choices: Choice[]) =>
  void choicesOf(world).set(accountId, choices);

export function notificationSettingsOf(world: World, accountId: string, language: Language) {
  const choices = choicesOf(world).get(accountId);
  return kinds.map(([code, title, description]) => {
    // Falls back per category, not per channel: a choice that is found supplies all three values,
    // even those that are false.
    const { push, email, sms } = choices?.find((one) => one.code === code) ?? atFirst;
    const texts = { title: title[language], description: description[language] };
    return { code, texts, push, email, sms };
  });
}
