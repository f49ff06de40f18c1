/*
 * Supplies the personal details, notes and planned changes of a company's members, looked up by
 * member id. Two members start with prepared files whose dates are counted from the current day,
 * and others get an empty file when they are first asked for. The function that `memberFilesOf`
 * yields hands out the stored object itself, so what a caller changes in it is there at the next
 * lookup.
 */
import type { Json } from '@/http/Json';
import type {
  MemberFutureChanges,
  MemberFutureType,
} from '@/model/organisation/MemberFutureChanges';
import type { MemberInfo } from '@/model/organisation/members/MemberInfo';
import type { MemberNote } from '@/model/organisation/members/MemberNote';
import { memberIdOf } from './bakery';
import { atCompany } from './calendar';
import { perCompany } from './perCompany';

type MemberFile = {
  info: Json<MemberInfo>;
  notes: Json<MemberNote>[];
  /**
   * Both plans are absent in a file that was made on demand, so readers must allow for undefined.
   */
  futureType?: Json<MemberFutureType>;
  futureChanges?: Json<MemberFutureChanges>;
};

/** What is kept of each member beside the membership. */
export const memberFilesOf = perCompany(({ world, company }) => {
  // Counting from the start of the company's day gives the notes and plans whole-day times,
  // whatever the hour is now.
  const today = atCompany(company, world.now()).startOf('day');
  // `person` is the author, not the member whom the note is about. The id joins author and age, as
  // in `note-marcus-12`, so two notes by one author need different ages.
  const note = (person: string, daysAgo: number, text: string): Json<MemberNote> => ({
    _id: `note-${person}-${daysAgo}`,
    note: text,
    createdAt: today.minus({ days: daysAgo }).toMillis(),
    createdByMemberId: memberIdOf(person),
  });
  // Months in `Date.UTC` count from zero: (2003, 10, 4) is 4 November 2003.
  const files = new Map<string, MemberFile>([
    [
      memberIdOf('liam'),
      {
        info: {
          birthdayAt: Date.UTC(2003, 10, 4),
          homeAddress: {
            line1: '58 rue Saint-Zotique Est',
            line2: 'App. 4',
            city: 'Montréal',
            state: 'QC',
            postalCode: 'H2S 1K7',
            country: 'Canada',
          },
          primaryEmergencyContactName: 'Aoife O’Connor',
          primaryEmergencyContactPhone: '+15145550177',
          primaryEmergencyContactNote: 'Mother',
        },
        notes: [
          note('marcus', 12, 'Wants more morning shifts after the exams.'),
          note('samira', 40, 'Formation latte art terminée.'),
        ],
        futureType: {
          memberTypeId: 'full-time',
          effectiveAt: today.plus({ months: 2 }).startOf('month').toMillis(),
          timeZone: company.group.timeZone ?? 'utc',
        },
        futureChanges: {
          futureTeams: {
            effectiveAt: today.plus({ months: 1 }).startOf('month').toMillis(),
            memberTeamIds: ['team-old-port', 'team-station'],
          },
        },
      },
    ],
    [
      memberIdOf('chloe'),
      {
        info: { birthdayAt: Date.UTC(1995, 2, 21), primaryEmergencyContactName: 'Luc Bélanger' },
        notes: [note('genevieve', 5, 'Prête à former Inès aux viennoiseries.')],
      },
    ],
  ]);

  return (memberId: string): MemberFile => {
    const known = files.get(memberId);
    if (known) return known;
    // The new file is stored before it is returned; otherwise a note pushed onto it would be lost.
    // The id is not checked, so an unknown one gets a file too.
    const file = { info: {}, notes: [] };
    files.set(memberId, file);
    return file;
  };
});
