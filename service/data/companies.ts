/*
 * Builds the starting data of the companies: their groups, teams, skills, places, members and open
 * invitations. The records are put together once as constants, out of the shared list of people,
 * and companiesOf gives a world its own copies to change. Records refer to each other by id, and
 * other code compares some of these ids literally, so an id has to be changed everywhere at once.
 * The same person can be a member of several companies, with a member id for each and one account
 * for all.
 */
import type { Json } from '@/http/Json';
import { ComChannels } from '@/model/account/notificationSettings';
import { EntityStatus } from '@/model/organisation/EntityStatus';
import type { Group } from '@/model/organisation/Group';
import type { Location } from '@/model/organisation/Location';
import type { Member } from '@/model/organisation/Member';
import type { Skill } from '@/model/organisation/Skill';
import type { SubLocation } from '@/model/organisation/SubLocation';
import type { Division, Team } from '@/model/organisation/Team';
import { texts } from '../frame/languages';
import { perWorld } from '../frame/World';
import { createMarkets } from './createMarkets';
import { employmentOf } from './employment';
import { accountIdOf, emailOf, people, type Person } from './people';

/**
 * All that belongs to one company. The ids that a team or a location lists are looked up in the
 * lists beside it, and an invitation's memberId names an entry of members.
 */
export type Company = {
  group: Json<Group>;
  divisions: Json<Division>[];
  teams: Json<Team>[];
  skills: Json<Skill>[];
  locations: Json<Location>[];
  subLocations: Json<SubLocation>[];
  members: Json<Member>[];
  invitations: { accessCode: string; memberId: string }[];
  /** Where its people sign in with their work accounts. */
  microsoft?: { clientId: string; tenantId: string };
};

const teams: Json<Team>[] = [
  {
    _id: 'team-bakery',
    names: texts('Bakery', 'Boulangerie', 'Panadería'),
    skillIds: ['baker', 'driver'],
    locationIds: ['saint-laurent'],
  },
  {
    _id: 'team-old-port',
    names: texts('Old Port café', 'Café du Vieux-Port', 'Café del Puerto Viejo'),
    skillIds: ['barista', 'cashier'],
    locationIds: ['old-port'],
  },
  {
    _id: 'team-station',
    names: texts('Station kiosk', 'Kiosque de la gare', 'Quiosco de la estación'),
    skillIds: ['barista', 'cashier'],
    locationIds: ['station'],
  },
];

/** Drivers are paid by the tour. */
const clocked = { clockingSettings: { enabled: true } };

/**
 * These ids are what a team's skillIds and a person's preferredSkillIds refer to. The driver
 * leaves out the clocking settings that the other three share.
 */
const skills: Json<Skill>[] = [
  { ...clocked, _id: 'baker', names: texts('Baker', 'Boulanger', 'Panadero'), color: 0xd97706 },
  { ...clocked, _id: 'barista', names: texts('Barista'), color: 0x0f766e },
  { ...clocked, _id: 'cashier', names: texts('Cashier', 'Caissier', 'Cajero'), color: 0x4f46e5 },
  { _id: 'driver', names: texts('Delivery driver', 'Livreur', 'Repartidor'), color: 0xbe185d },
];

/**
 * Coordinates are longitude first, then latitude, the reverse of how they are usually spoken.
 * Places without sub-locations leave the last argument out, and the field is then undefined.
 */
const createLocation = (
  _id: string,
  name: string,
  address: string,
  coordinates: [longitude: number, latitude: number],
  orderedSubLocationIds?: string[],
): Json<Location> => ({
  _id,
  locData: { name, address, geo: { coordinates } },
  status: EntityStatus.Active,
  radiusInM: 150,
  geoLocationEnabled: true,
  orderedSubLocationIds,
});

/**
 * The sub-location ids given for the first place have to occur in subLocations below, and their
 * order here is the order kept in orderedSubLocationIds.
 */
const locations = [
  createLocation(
    'saint-laurent',
    'Saint-Laurent',
    '4200 boul. Saint-Laurent, Montréal',
    [-73.5829, 45.5176],
    ['ovens', 'shop'],
  ),
  createLocation('old-port', 'Vieux-Port', '12 rue de la Commune, Montréal', [-73.5525, 45.5056]),
  createLocation(
    'station',
    'Gare Centrale',
    '895 rue De La Gauchetière, Montréal',
    [-73.5667, 45.4999],
  ),
];

const subLocations: Json<SubLocation>[] = [
  { _id: 'ovens', names: texts('Ovens', 'Fours', 'Hornos') },
  { _id: 'shop', names: texts('Shop', 'Boutique', 'Tienda') },
];

/**
 * Settings that every company starts from; a caller overrides one by spreading the result and
 * naming the field after it. The time zone decides where a day begins in atCompany. With
 * startOfWeek 0, weekOf in the calendar goes back to Sunday: a Wednesday is weekday 3 and goes
 * back 3 days, a Sunday is 7 and goes back (7 + 7) % 7 = 0.
 */
const createGroup = (_id: string, en: string, fr: string, es: string): Json<Group> => ({
  _id,
  names: { en, fr, es },
  preferredLocales: ['en', 'fr', 'es'],
  timeZone: 'America/Toronto',
  startOfWeek: 0,
  createdAt: Date.parse('2016-05-02'),
  masterAccountId: 'account-olivia',
  bigData: false,
  hideMemberList: false,
  supportSMS: true,
  enforceSMSNotifications: false,
  clockingSettings: { enabled: true, mobileEnabled: true, pictureRequired: false },
  eventLocationOptional: false,
  employeesCanSeeOpenShiftCount: true,
  supportedEventTypes: [1, 2],
  qjr: false,
  qjrValidated: false,
  qjrUnsolicitedApplicationsDisabled: false,
});

/**
 * The group id in front keeps the member ids of one person apart between companies, while
 * accountId stays the same in each. For the bakery the result must have the form that memberIdOf
 * builds. Someone who is still invited has no account id yet, and the matching entry comes from
 * invite.
 */
const createMember = (person: Person, groupId: string): Json<Member> => ({
  _id: `${groupId}-${person.id}`,
  groupId,
  accountId: person.invited ? undefined : accountIdOf(person),
  fName: person.fName,
  lName: person.lName,
  email: emailOf(person),
  phoneE164: person.phone,
  locale: person.locale,
  comChannels: ComChannels.PUSH_CHANNEL_FLAG | ComChannels.EMAIL_CHANNEL_FLAG,
  status: EntityStatus.Active,
  isAdmin: false,
});

/** Whoever belongs to the company without having joined it. */
const invite = (persons: Person[], groupId: string): Company['invitations'] =>
  persons
    .filter(({ invited }) => invited)
    .map(({ id }) => ({
      accessCode: `${groupId}-${id}`.toUpperCase(),
      memberId: `${groupId}-${id}`,
    }));

/**
 * The id is the one isBakery tests for, and on it depends whether availabilities and rooms are
 * filled at all. Fields named after the spread replace those of createGroup. For members the later
 * spread wins too, so employment overrides work, and work overrides the basic record.
 */
const bakery: Company = {
  group: {
    ...createGroup('lafleur', 'Lafleur Bakery', 'Boulangerie Lafleur', 'Panadería Lafleur'),
    qjr: true,
    qjrValidated: true,
    budgetSettings: { enabled: true },
    mfaSettings: { enabled: true },
  },
  divisions: [],
  teams,
  skills,
  locations,
  subLocations,
  members: people
    .filter(({ atMarkets }) => !atMarkets)
    .map((person) => ({
      ...createMember(person, 'lafleur'),
      ...person.work,
      ...employmentOf(person.id),
    })),
  invitations: invite(people, 'lafleur'),
};

/**
 * The role is matched as an exact text, so rewording it among the people would leave the five
 * small companies without members.
 */
const inSevenCompanies = people.filter(({ role }) => role === 'In seven companies');

/** A company with nothing in it yet. */
const createCompany = (group: Json<Group>, persons = inSevenCompanies): Company => ({
  group,
  divisions: [],
  teams: [],
  skills: [],
  locations: [],
  subLocations: [],
  members: persons.map((person) => createMember(person, group._id)),
  invitations: invite(persons, group._id),
});

/**
 * The arrow function matters: map also passes an index, which createCompany would otherwise take
 * for its list of persons.
 */
const others = [
  createGroup(
    'ski',
    'Avalanche Ski Centre',
    'Centre de ski Avalanche',
    'Centro de esquí Avalancha',
  ),
  createGroup('books', 'Corner Bookshop', 'Librairie du Coin', 'Librería de la Esquina'),
  createGroup('flowers', 'Éloïse & Daughters', 'Éloïse et filles', 'Eloísa e hijas'),
  createGroup('clinic', 'Green Valley Clinic', 'Clinique du Val-Vert', 'Clínica Valle Verde'),
  createGroup('cinema', 'Little Star Cinema', 'Cinéma Petite-Étoile', 'Cine Estrellita'),
].map((group) => createCompany(group));

/**
 * Besides the usual members it gets the people invited without an account. Each of them is listed
 * as a member and also receives an invitation, whose code is the member id in capitals, such as
 * HOTEL- followed by the person's id.
 */
const hotel: Company = {
  ...createCompany(
    createGroup('hotel', 'Harbour View Hotel', 'Hôtel Vue-du-Port', 'Hotel Vista al Puerto'),
    [...inSevenCompanies, ...people.filter(({ invited }) => invited === 'without account')],
  ),
  microsoft: { clientId: 'harbour-view-app', tenantId: 'harbour-view' },
};

/**
 * The id is compared literally where the rooms are created, so it has to stay the same there and
 * here.
 */
const marketsGroup = createGroup('markets', 'Boreal Markets', 'Marchés Boréal', 'Mercados Boreal');
const atMarkets = people
  .filter((person) => person.atMarkets)
  .map((person) => ({ ...createMember(person, marketsGroup._id), ...person.work }));

/**
 * Copies keep a change in one world from reaching the constants above, and through them another
 * world. structuredClone refuses functions, so the records must remain plain data.
 */
export const companiesOf = perWorld(() => [
  ...structuredClone([bakery, ...others, hotel]),
  createMarkets(structuredClone(marketsGroup), structuredClone(atMarkets)),
]);
