/*
 * Fills each bakery member's list of notifications and adds to it when something is announced. The
 * lists are made from a fixed set of kinds, repeated in turn, with texts kept in three languages.
 * `noticesFor` reads a member's list, `announce` puts new entries at its front, and `showNotice`
 * reduces an entry to one language for the answer. Both ways of adding keep the newest first, and
 * readers may rely on that order.
 */
import type { Json } from '@/http/Json';
import {
  type Notification,
  NotificationCategory,
  NotificationDestination,
  NotificationViewStatus,
} from '@/model/organisation/Notification';
import { NotificationType } from '@/model/organisation/NotificationType';
import type { Language, Texts } from '../frame/languages';
import { isBakery, memberIdOf } from './bakery';
import { atCompany } from './calendar';
import { perCompany, type Workplace } from './perCompany';
import { answerOf } from './shifts/rights';
import { shiftsOf } from './shifts/shifts';

/**
 * Stored with the texts of each language, since the reader's language is known only when
 * `showNotice` is called.
 */
type Notice = Omit<Json<Notification>, 'texts'> & {
  texts: Record<'title' | 'body', Texts>;
};
type Kind = [
  NotificationType,
  NotificationCategory,
  NotificationDestination,
  /** The id of what it is about, which may depend on the member. */
  objectId: string | ((place: Workplace, memberId: string) => string | undefined) | undefined,
  title: Texts,
  body: Texts,
];

/**
 * Drafts are left out, and so are shifts that have already begun, even at this very moment.
 */
const comingShifts = (place: Workplace) =>
  shiftsOf(place).filter(({ isDraft, startsAt }) => !isDraft && startsAt > place.world.now());

/** Who works no shifts sees everybody's. */
const nextShiftOf = (place: Workplace, memberId: string) => {
  const shifts = comingShifts(place);
  // Takes the member's first coming shift in the order of `shiftsOf`, or else the first of
  // anybody's. The result is undefined when no published shift lies ahead.
  return (shifts.find((shift) => shift.memberId === memberId) ?? shifts[0])?._id;
};

/**
 * Looks for a coming shift that nobody holds and for which `answerOf` finds something for this
 * member. Without one, the notice points to the shift that `nextShiftOf` gives, so it still leads
 * somewhere if there is any coming shift.
 */
const offeredShiftOf = (place: Workplace, memberId: string) =>
  comingShifts(place).find((shift) => !shift.memberId && answerOf(shift, memberId))?._id ??
  nextShiftOf(place, memberId);

/**
 * The order counts: position in this list decides which kinds are newest and unread. A member with
 * 14 notices gets these eight once and then the first six again, so moving an entry changes what
 * stands at the top.
 */
const kinds: Kind[] = [
  [
    NotificationType.EVENT_INVITATION_SHIFT,
    NotificationCategory.INVITATIONS,
    NotificationDestination.EVENT_DETAIL,
    offeredShiftOf,
    { en: 'A shift is available', fr: 'Un quart est disponible', es: 'Hay un turno disponible' },
    { en: 'Barista, Old Port', fr: 'Barista, Vieux-Port', es: 'Barista, Puerto Viejo' },
  ],
  [
    NotificationType.SCHEDULE_PUBLISHED_ASSIGNED,
    NotificationCategory.EVENTS,
    NotificationDestination.SCHEDULE_WEEK,
    undefined,
    { en: 'New schedule', fr: 'Nouvel horaire', es: 'Nuevo horario' },
    {
      en: 'Your shifts of the coming weeks are published.',
      fr: 'Vos quarts des prochaines semaines sont publiés.',
      es: 'Se han publicado sus turnos de las próximas semanas.',
    },
  ],
  [
    NotificationType.EVENT_UPDATED,
    NotificationCategory.EVENTS,
    NotificationDestination.EVENT_DETAIL,
    nextShiftOf,
    { en: 'Shift changed', fr: 'Quart modifié', es: 'Turno modificado' },
    {
      en: 'Your next shift starts at another time.',
      fr: 'Votre prochain quart commence à une autre heure.',
      es: 'Su próximo turno empieza a otra hora.',
    },
  ],
  [
    NotificationType.AVAILABILITY_APPROVED,
    NotificationCategory.AVAILABILITY,
    NotificationDestination.PROFILE,
    (_place, memberId) => memberId,
    {
      en: 'Availability approved',
      fr: 'Disponibilité approuvée',
      es: 'Disponibilidad aprobada',
    },
    {
      en: 'Your usual week counts from now on.',
      fr: 'Votre semaine habituelle s’applique désormais.',
      es: 'Su semana habitual se aplica desde ahora.',
    },
  ],
  [
    NotificationType.SWAP_INVITATION,
    NotificationCategory.REPLACEMENTS_SWAPS,
    NotificationDestination.DASHBOARD,
    undefined,
    { en: 'Swap offered', fr: 'Échange proposé', es: 'Intercambio propuesto' },
    {
      en: 'A colleague would like to swap a shift.',
      fr: 'Une collègue aimerait échanger un quart.',
      es: 'Una compañera quiere intercambiar un turno.',
    },
  ],
  [
    NotificationType.ANNOUNCEMENT,
    NotificationCategory.ANNOUNCEMENT,
    NotificationDestination.ANNOUNCEMENT,
    'announcement-party',
    { en: 'New announcement', fr: 'Nouvelle annonce', es: 'Nuevo anuncio' },
    { en: 'Summer party', fr: 'Fête d’été', es: 'Fiesta de verano' },
  ],
  [
    NotificationType.TIMESHEET_APPROVED,
    NotificationCategory.TIMESHEETS,
    NotificationDestination.TIMESHEET,
    undefined,
    { en: 'Hours approved', fr: 'Heures approuvées', es: 'Horas aprobadas' },
    {
      en: 'Your timesheet is on its way to payroll.',
      fr: 'Votre feuille de temps est transmise à la paie.',
      es: 'Su hoja de horas va camino a nómina.',
    },
  ],
  [
    NotificationType.REMIND_ARRIVAL_PUNCH,
    NotificationCategory.PUNCH,
    NotificationDestination.PUNCH,
    undefined,
    { en: 'Your shift has started', fr: 'Votre quart a commencé', es: 'Su turno ha empezado' },
    { en: 'Remember to clock in.', fr: 'N’oubliez pas de pointer.', es: 'No olvide fichar.' },
  ],
];

/** By the member's id, the newest first. */
const noticesOf = perCompany((place) => {
  const { world, company } = place;
  // The start of the day, not the present moment, so the prepared notices are dated before today
  // and an announcement made now is newer than all of them.
  const now = atCompany(company, world.now()).startOf('day');
  const byMember = new Map<string, Notice[]>();
  // For another company the map stays empty: `noticesFor` then gives an empty list and `announce`
  // adds nothing.
  if (isBakery(company))
    for (const { _id } of company.members) {
      // One member gets a long list, with nothing seen yet: 120 notices against 14 for the others.
      const isBehind = _id === memberIdOf('ben');
      const notices = Array.from({ length: isBehind ? 120 : 14 }, (_, index): Notice => {
        // The remainder keeps the index within the list, which is why the cast to `Kind` holds:
        // index 9 with eight kinds gives entry 1.
        const [type, category, destination, objectId, title, body] = kinds[
          index % kinds.length
        ] as Kind;
        const { NEW, READ, SEEN } = NotificationViewStatus;
        // For most members indexes 0 and 1 are new, 2 and 3 seen, and the rest read. Each notice
        // is seven hours older than the one before: index 0 lies 2 hours before the start of
        // today, index 13 lies 93 hours before it. The object id is worked out here, once, so it
        // does not follow later changes to the shifts.
        return {
          _id: `${_id}-notice-${index + 1}`,
          type,
          category,
          destination,
          objectId: typeof objectId === 'function' ? objectId(place, _id) : objectId,
          viewStatus: isBehind || index < 2 ? NEW : index < 4 ? SEEN : READ,
          texts: { title, body },
          createdAt: now.minus({ hours: 2 + index * 7 }).toMillis(),
        };
      });
      byMember.set(_id, notices);
    }
  return byMember;
});

/**
 * Returns the stored list itself where there is one, not a copy, so a change to a notice in it
 * changes what is kept.
 */
export const noticesFor = (place: Workplace & { member: { _id: string } }): Notice[] =>
  noticesOf(place).get(place.member._id) ?? [];

/** Tells everybody whom an announcement is for that it is there. */
export function announce(
  place: Workplace,
  announcementId: string,
  title: string,
  recipients: readonly { _id: string }[],
): void {
  // Recipients without a list are passed over. The id joins announcement and member, so it differs
  // from one recipient to the next, but announcing the same thing twice to somebody would repeat
  // it. The title is used as written for all three languages, and `unshift` keeps the newest
  // first.
  for (const { _id } of recipients)
    noticesOf(place)
      .get(_id)
      ?.unshift({
        _id: `${announcementId}-${_id}`,
        type: NotificationType.ANNOUNCEMENT,
        category: NotificationCategory.ANNOUNCEMENT,
        destination: NotificationDestination.ANNOUNCEMENT,
        objectId: announcementId,
        viewStatus: NotificationViewStatus.NEW,
        texts: {
          title: { en: 'New announcement', fr: 'Nouvelle annonce', es: 'Nuevo anuncio' },
          body: { en: title, fr: title, es: title },
        },
        createdAt: place.world.now(),
      });
}

/**
 * Builds a new object and leaves the stored notice as it is, so the same notice can be shown in
 * another language later.
 */
export const showNotice = (
  { texts: { title, body }, ...notice }: Notice,
  language: Language,
): Json<Notification> => ({
  ...notice,
  texts: { title: title[language], body: body[language] },
});
