/*
 * Holds the policies and announcements that await each account. The map is filled from `people`,
 * where the role 'With news' decides between a full set and an empty one. `newsOf` reads it by
 * account id and falls back to an empty set, so callers never have to handle a missing entry.
 */
import type {
  GroupAnnouncement,
  Policy,
  SystemAnnouncement,
} from '@/model/account/systemEndpoints';
import { HOUR } from '../frame/durations';
import { perWorld, type World } from '../frame/World';
import { accountIdOf, people } from './people';

/** What waits for somebody who opens the app. */
type News = {
  policies: Policy[];
  systemAnnouncements: SystemAnnouncement[];
  groupAnnouncements: GroupAnnouncement[];
};

/**
 * A function rather than a constant, so that accounts do not share the same arrays and emptying or
 * filling one leaves the others alone.
 */
const nothing = (): News => ({
  policies: [],
  systemAnnouncements: [],
  groupAnnouncements: [],
});

const page = (name: string) => ({
  en: `https://example.com/en/${name}`,
  fr: `https://example.com/fr/${name}`,
  es: `https://example.com/es/${name}`,
});

/**
 * `everything` puts this very array into the news, not a copy. Replace the `policies` of an
 * account rather than changing the array in place, or this exported list changes with it.
 */
export const latestPolicies: Policy[] = [
  { _id: 'privacy-2', type: 'PRIVACY', urls: page('privacy') },
  { _id: 'terms-2', type: 'TERMS', urls: page('terms') },
];

const everything = (): News => ({
  policies: latestPolicies,
  systemAnnouncements: [
    { _id: 'maintenance', contentURL: 'Planned maintenance', delayDuration: HOUR },
  ],
  groupAnnouncements: [
    {
      _id: 'swaps',
      headerImageURL: { en: 'Shift swaps' },
      title: {
        en: 'Swap your shifts',
        fr: 'Échangez vos quarts de travail',
        es: 'Intercambie sus turnos',
      },
      contentText: {
        en: 'Open one of your shifts and choose “Swap” to offer it to a colleague.',
        fr: 'Ouvrez l’un de vos quarts et choisissez « Échanger » pour l’offrir à un collègue.',
        es: 'Abra uno de sus turnos y elija «Intercambiar» para ofrecérselo a un colega.',
      },
    },
    {
      _id: 'expenses',
      title: {
        en: 'Expenses are here',
        fr: 'Les dépenses sont arrivées',
        es: 'Llegan los gastos',
      },
      contentText: {
        en: 'Take a picture of your receipt and send it with the expense.',
        fr: 'Prenez votre reçu en photo et envoyez-le avec la dépense.',
        es: 'Haga una foto de su recibo y envíela con el gasto.',
      },
    },
  ],
});

/**
 * Keys come from `accountIdOf`, the same function that gives the logins of these people their ids,
 * so both sides meet on the same account.
 */
const newsByAccount = perWorld(
  () =>
    new Map(
      people.map((person) => [
        accountIdOf(person),
        person.role === 'With news' ? everything() : nothing(),
      ]),
    ),
);

/**
 * An account created later has no entry here. The empty news that it gets is made anew at each
 * call and not stored, so changes to it do not last.
 */
export const newsOf = (world: World, accountId: string): News =>
  newsByAccount(world).get(accountId) ?? nothing();
