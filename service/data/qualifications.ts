/*
 * Keeps which qualifications exist and who holds them, and answers whether a member holds one at a
 * given time. The dates in `held` are counted in days and become timestamps when a company is
 * first asked for. perCompany then keeps the result, so both functions below read the same
 * records, and the dates do not move as the world's clock goes on.
 */
import type { Json } from '@/http/Json';
import {
  type Qualification,
  type QualificationCategory,
  QualificationStatus,
} from '@/model/organisation/Qualification';
import type { MemberQualification } from '@/model/organisation/qualifications/MemberQualification';
import { isBakery, memberIdOf } from './bakery';
import { atCompany } from './calendar';
import { perCompany, type Workplace } from './perCompany';

const status = QualificationStatus.ACTIVE;

const categories: Json<QualificationCategory>[] = [
  { _id: 'safety', names: { en: 'Safety', fr: 'Sécurité', es: 'Seguridad' }, status },
  { _id: 'permits', names: { en: 'Permits', fr: 'Permis', es: 'Permisos' }, status },
];

const qualifications: Json<Qualification>[] = [
  {
    _id: 'hygiene',
    names: { en: 'Food hygiene', fr: 'Hygiène alimentaire', es: 'Higiene alimentaria' },
    categoryId: 'safety',
    teamIds: ['team-bakery'],
    skillIds: ['baker'],
    locationIds: [],
    status,
  },
  {
    _id: 'licence',
    names: { en: 'Driving licence', fr: 'Permis de conduire', es: 'Permiso de conducir' },
    categoryId: 'permits',
    teamIds: ['team-bakery'],
    skillIds: ['driver'],
    locationIds: [],
    status,
  },
];

/** Who holds what: from and until how many days from today. 0 is open. */
const held: [person: string, qualificationId: string, from: number, to: number][] = [
  ['genevieve', 'hygiene', -900, 0],
  ['chloe', 'hygiene', -400, 330],
  ['chloe', 'licence', -2000, 0],
  ['jean-philippe', 'licence', -1200, 11],
  ['noah', 'licence', -700, -20],
];

/** What shifts require, and what the members hold by their id. */
export const qualificationsOf = perCompany(({ world, company }) => {
  // Midnight of the company's day, so that terms begin and end at midnight and not at the hour of
  // the first request.
  const today = atCompany(company, world.now()).startOf('day');
  // 0 stays 0 and marks an open end, so a term cannot be made to start or end today. 11 gives the
  // midnight eleven calendar days ahead.
  const dateOf = (days: number) => (days ? today.plus({ days }).toMillis() : 0);
  const byMember: Record<string, Json<MemberQualification>[]> = {};
  for (const [person, qualificationId, from, to] of isBakery(company) ? held : [])
    (byMember[memberIdOf(person)] ??= []).push({
      _id: `${person}-${qualificationId}`,
      qualificationId,
      fromDate: dateOf(from),
      toDate: dateOf(to),
    });
  // Other companies get the categories too, but no qualifications and no holders.
  return { categories, qualifications: isBakery(company) ? qualifications : [], byMember };
});

/** The qualifications that a place asks for, with their categories. */
export function applicableQualifications(
  place: Workplace,
  { teamId, skillId }: { teamId: string; skillId: string },
) {
  const known = qualificationsOf(place);
  const applicable = known.qualifications.filter(
    ({ teamIds, skillIds }) => teamIds.includes(teamId) && skillIds.includes(skillId),
  );
  // A category stays only if a qualification that applies belongs to it. For a baker in
  // team-bakery that leaves "hygiene" and "safety", and "permits" drops out.
  return {
    qualifications: applicable,
    categories: known.categories.filter(({ _id }) =>
      applicable.some(({ categoryId }) => categoryId === _id),
    ),
  };
}

/**
 * The start counts as inside the term and the end as outside. An end of 0 or none at all never
 * expires, and a member without records is not qualified. A licence with `to` at -20 fails for
 * today, but still holds for a time 21 days ago.
 */
export const isQualified = (
  place: Workplace,
  memberId: string,
  qualificationId: string,
  at: number,
): boolean =>
  !!qualificationsOf(place).byMember[memberId]?.some(
    (one) =>
      one.qualificationId === qualificationId &&
      (one.fromDate ?? 0) <= at &&
      (!one.toDate || one.toDate > at),
  );
