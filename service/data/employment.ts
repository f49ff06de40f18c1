import type { Json } from '@/http/Json';
import type { Member } from '@/model/organisation/Member';
import { type MemberType, MemberTypeStatus } from '@/model/organisation/members/MemberType';

const status = MemberTypeStatus.ACTIVE;

export const memberTypes: Json<MemberType>[] = [
  {
    _id: 'full-time',
    names: { en: 'Full time', fr: 'Temps plein', es: 'Tiempo completo' },
    status,
  },
  {
    _id: 'part-time',
    names: { en: 'Part time', fr: 'Temps partiel', es: 'Tiempo parcial' },
    status,
  },
  {
    _id: 'seasonal',
    names: { en: 'Seasonal', fr: 'Saisonnier', es: 'Temporal' },
    status: MemberTypeStatus.INACTIVE,
  },
];

type Employment = Partial<
  Pick<Member, 'code' | 'hiringDate' | 'hourlyWage' | 'maxHoursPerWeek' | 'skillRatings' | 'typeId'>
>;

const terms: [person: string, hired: string, hourlyWage: number, typeId: string, rating: number][] =
  [
    ['genevieve', '2016-05-02', 31, 'full-time', 10],
    ['marcus', '2018-09-10', 29.5, 'full-time', 9],
    ['samira', '2020-02-03', 24, 'full-time', 9],
    ['liam', '2024-06-17', 18.5, 'part-time', 6],
    ['chloe', '2021-08-23', 23.75, 'full-time', 8],
    ['diego', '2023-03-06', 19.25, 'full-time', 7],
    ['sofia', '2022-11-14', 20, 'full-time', 8],
    ['jean-philippe', '2019-01-21', 22.5, 'full-time', 8],
    ['emma', '2024-04-08', 18.75, 'part-time', 7],
    ['ben', '2024-10-01', 18, 'part-time', 5],
    ['noah', '2024-05-13', 19, 'part-time', 0],
    ['ines', '2024-08-19', 21, 'part-time', 0],
  ];

/** On what terms somebody works for the bakery; nothing for those who work elsewhere. */
export function employmentOf(person: string): Employment {
  const index = terms.findIndex(([id]) => id === person);
  const [, hired, hourlyWage, typeId, rating] = terms[index] ?? [];
  if (!hired) return {};
  return {
    code: `L-${String(index + 1).padStart(3, '0')}`,
    // The same day all over America.
    hiringDate: Date.parse(`${hired}T12:00Z`),
    hourlyWage,
    typeId,
    maxHoursPerWeek: 40,
    skillRatings: rating ? [rating, rating] : undefined,
  };
}
