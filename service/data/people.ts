/*
 * Lists the people from whom accounts, news and other starting data are made. Logins are created
 * for those who are not marked as invited without an account, and news is handed out by role. The
 * email address and account id are derived from a person's `id` instead of being stored, so the
 * places that need them arrive at the same values. Changing an entry here therefore changes
 * several kinds of data at once.
 */
import type { Member } from '@/model/organisation/Member';
import type { Language } from '../frame/languages';

/** What an account shows, for those who choose one to sign in with. */
export type Role =
  | 'Owner'
  | 'Administrator'
  | 'Team manager'
  | 'Supervisor'
  | 'Employee'
  | 'In seven companies'
  | 'In a large company'
  | 'With news'
  | 'Asked to set up codes'
  | 'Asked for a code'
  | 'Without a company';

export type Person = {
  /**
   * Must be unique, as the account id and email address are built from it. Other code names people
   * by it in plain strings, such as 'liam' for the member files and 'ben' for the long list of
   * notices. The type is just string, so the compiler does not notice when a rename misses one of
   * those.
   */
  id: string;
  fName: string;
  lName: string;
  /**
   * Also serves to sign in: `findLogin` compares the number in E.164 form and takes the first
   * match, so two people with the same number would both lead to the earlier one.
   */
  phone: string;
  locale: Language;
  /**
   * Left out for people who are not offered with a role, such as 'marcus' and 'chloe'. It is more
   * than a label: `newsByAccount` compares it with 'With news' to decide who gets policies and
   * announcements.
   */
  role?: Role;
  /** Belongs to the large company in place of the bakery. */
  atMarkets?: boolean;
  /** Rights and relations there. */
  work: Pick<
    Partial<Member>,
    'isAdmin' | 'managedTeamIds' | 'supervisedTeamIds' | 'teamIds' | 'skillIds' | 'locationIds'
  >;
  /** Invited to the bakery: with an account that is not linked yet, or without any. */
  invited?: 'with account' | 'without account';
  /**
   * Copied to the login, where it tells what follows the right password. With 'code' the account
   * also starts with a validated email challenge, while with 'setup' its `mfa` stays empty, as
   * there is nothing yet to ask a code for.
   */
  asksFor?: 'setup' | 'code';
};

/**
 * `findLogin` puts the typed address in lower case and compares it exactly, so an `id` with a
 * capital letter would give an address that can never be found.
 */
export const emailOf = ({ id }: Person) => `${id}@lafleur.example`;
/**
 * The same person gives the same id each time, which lets logins and news be built apart and still
 * match: 'liam' becomes 'account-liam'. Accounts that `createLogin` makes without a given id get a
 * random one instead.
 */
export const accountIdOf = ({ id }: Person) => `account-${id}`;

/**
 * The ids in `work` have to match in spelling wherever they are compared, since rights and
 * audiences rest on them. With the `work` of 'samira' on a membership, `mayGiveRoles` lets her
 * make somebody manager of 'team-old-port' but not of 'team-station'. With that of 'marcus' it
 * allows neither, because he manages teams and supervises none.
 */
export const people: Person[] = [
  {
    id: 'olivia',
    fName: 'Olivia',
    lName: 'Martin',
    phone: '+15145550101',
    locale: 'en',
    role: 'Owner',
    work: { isAdmin: true },
  },
  {
    id: 'andres',
    fName: 'Andrés',
    lName: 'Romero Díaz',
    phone: '+15145550102',
    locale: 'es',
    role: 'Administrator',
    work: { isAdmin: true },
  },
  {
    id: 'genevieve',
    fName: 'Geneviève',
    lName: 'Tremblay',
    phone: '+15145550103',
    locale: 'fr',
    role: 'Team manager',
    work: {
      managedTeamIds: ['team-bakery'],
      teamIds: ['team-bakery'],
      skillIds: ['baker'],
      locationIds: ['saint-laurent'],
    },
  },
  {
    id: 'marcus',
    fName: 'Marcus',
    lName: 'Reid',
    phone: '+15145550104',
    locale: 'en',
    work: {
      managedTeamIds: ['team-old-port', 'team-station'],
      teamIds: ['team-old-port'],
      skillIds: ['barista', 'cashier'],
      locationIds: ['old-port', 'station'],
    },
  },
  {
    id: 'samira',
    fName: 'Samira',
    lName: 'Haddad',
    phone: '+15145550105',
    locale: 'fr',
    role: 'Supervisor',
    work: {
      supervisedTeamIds: ['team-old-port'],
      teamIds: ['team-old-port'],
      skillIds: ['barista', 'cashier'],
      locationIds: ['old-port'],
    },
  },
  {
    id: 'liam',
    fName: 'Liam',
    lName: 'O’Connor',
    phone: '+15145550106',
    locale: 'en',
    role: 'Employee',
    work: {
      teamIds: ['team-old-port'],
      skillIds: ['barista', 'cashier'],
      locationIds: ['old-port'],
    },
  },
  {
    id: 'chloe',
    fName: 'Chloé',
    lName: 'Bélanger',
    phone: '+15145550107',
    locale: 'fr',
    work: {
      teamIds: ['team-bakery'],
      skillIds: ['baker', 'driver'],
      locationIds: ['saint-laurent'],
    },
  },
  {
    id: 'diego',
    fName: 'Diego',
    lName: 'Fernández',
    phone: '+15145550108',
    locale: 'es',
    work: { teamIds: ['team-station'], skillIds: ['cashier'], locationIds: ['station'] },
  },
  {
    id: 'sofia',
    fName: 'Sofía',
    lName: 'Navarro',
    phone: '+15145550109',
    locale: 'es',
    role: 'In seven companies',
    work: {
      teamIds: ['team-station', 'team-old-port'],
      skillIds: ['barista'],
      locationIds: ['station', 'old-port'],
    },
  },
  {
    id: 'jean-philippe',
    fName: 'Jean-Philippe',
    lName: 'Deschênes-Laframboise',
    phone: '+15145550110',
    locale: 'fr',
    role: 'Asked to set up codes',
    asksFor: 'setup',
    work: { teamIds: ['team-bakery'], skillIds: ['driver'], locationIds: ['saint-laurent'] },
  },
  {
    id: 'emma',
    fName: 'Emma',
    lName: 'Wilson',
    phone: '+15145550111',
    locale: 'en',
    role: 'Asked for a code',
    asksFor: 'code',
    work: { teamIds: ['team-station'], skillIds: ['barista', 'cashier'], locationIds: ['station'] },
  },
  {
    id: 'ben',
    fName: 'Ben',
    lName: 'Clarke',
    phone: '+15145550112',
    locale: 'en',
    role: 'With news',
    work: { teamIds: ['team-old-port'], skillIds: ['cashier'], locationIds: ['old-port'] },
  },
  {
    id: 'noah',
    fName: 'Noah',
    lName: 'Weber',
    phone: '+15145550113',
    locale: 'en',
    role: 'Without a company',
    invited: 'with account',
    work: { teamIds: ['team-bakery'], skillIds: ['driver'], locationIds: ['saint-laurent'] },
  },
  {
    id: 'ines',
    fName: 'Inès',
    lName: 'Caron',
    phone: '+15145550114',
    locale: 'fr',
    invited: 'without account',
    work: { teamIds: ['team-bakery'], skillIds: ['baker'], locationIds: ['saint-laurent'] },
  },
  {
    id: 'philippa',
    fName: 'Philippa',
    lName: 'Stone',
    phone: '+15145550115',
    locale: 'en',
    role: 'In a large company',
    atMarkets: true,
    work: { isAdmin: true },
  },
];
