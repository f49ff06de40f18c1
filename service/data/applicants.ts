import { randomUUID } from 'node:crypto';
import type { Json } from '@/http/Json';
import { makeSearchable } from '@/model/collections/makeSearchable';
import type { Member } from '@/model/organisation/Member';
import type {
  CandidateDetail,
  CandidateManagerAttachment,
  CandidateManagerNote,
} from '@/model/scheduling/candidate/CandidateDetail';
import {
  type MarketApplication,
  MarketExperience,
} from '@/model/scheduling/candidate/MarketApplication';
import { DAY, HOUR } from '../frame/durations';
import { found } from '../frame/Refusal';
import { isBakery, memberIdOf } from './bakery';
import type { Company } from './companies';
import { questions, recruitmentSteps } from './recruitment';

export type Application = Json<MarketApplication> & {
  /** Absent when the person applied to the company as such. */
  marketRequestId?: string;
};
type Attachment = Json<CandidateManagerAttachment> & {
  /** Where the service keeps what was uploaded; it draws every other file when it is opened. */
  path?: string;
};
export type Candidate = Omit<
  Json<CandidateDetail>,
  | 'applications'
  | 'applicationsCount'
  | 'applicationsHours'
  | 'managerAttachments'
  | 'managerNotes'
  | 'skills'
> & {
  applications: Application[];
  managerAttachments: Attachment[];
  managerNotes: Json<CandidateManagerNote>[];
};

type Entry = {
  name: string;
  /** Its place among the company's steps. */
  step: number;
  daysAgo: number;
  /** The published shifts that the person applied for; undefined stands for the company as such. */
  requests?: (string | undefined)[];
  experience: MarketExperience;
  /** Which choice the person picked for each question. */
  choices: [number, number];
  more?: Partial<Candidate>;
};

const { NONE, SIX_MONTHS, ONE_YEAR, THREE_YEARS, FIVE_YEARS } = MarketExperience;
const KIOSK = 'market-kiosk';

const applicants: Entry[] = [
  {
    name: 'Amira Benali',
    step: 0,
    daysAgo: 1,
    requests: [KIOSK],
    experience: ONE_YEAR,
    choices: [1, 1],
  },
  {
    name: 'Tom Eriksen',
    step: 0,
    daysAgo: 2,
    requests: [KIOSK],
    experience: NONE,
    choices: [1, 2],
  },
  {
    name: 'Lucía Prado',
    step: 1,
    daysAgo: 2,
    requests: [KIOSK, undefined],
    experience: THREE_YEARS,
    choices: [2, 1],
    more: { skillIds: ['baker', 'barista', 'cashier', 'driver'] },
  },
  {
    name: 'Mathieu Gauthier',
    step: 2,
    daysAgo: 9,
    experience: SIX_MONTHS,
    choices: [1, 1],
    more: { skillIds: [], phone: undefined },
  },
  {
    name: 'Priya Raman',
    step: 4,
    daysAgo: 15,
    experience: FIVE_YEARS,
    choices: [2, 2],
    more: { isIgnored: true },
  },
  {
    name: 'Sofía Navarro',
    step: 3,
    daysAgo: 1,
    requests: [KIOSK],
    experience: THREE_YEARS,
    choices: [1, 1],
    more: { memberId: memberIdOf('sofia') },
  },
];

/** A chain is asked for work by hundreds, the same ones each time. */
const createMany = ({ members, teams }: Company): Entry[] =>
  Array.from({ length: 260 }, (_, i) => {
    const { skillIds, locationIds } = teams[i % teams.length] ?? {};
    return {
      name: `${members[i * 7]?.fName} ${members[(i * 53) % members.length]?.lName}`,
      step: i % recruitmentSteps.length,
      daysAgo: 1 + Math.floor(i / 6),
      experience: [NONE, ONE_YEAR, FIVE_YEARS][i % 3] ?? NONE,
      choices: [1 + (i % 2), i % 3 === 0 ? 2 : 1],
      more: { skillIds, locationIds, isIgnored: i % 9 === 8 },
    };
  });

export function createCandidates(company: Company, today: number): Candidate[] {
  const entries = isBakery(company)
    ? applicants
    : company.teams.length > 50
      ? createMany(company)
      : [];
  return entries.map((entry, i) => createCandidate(entry, i, company, today));
}

export const writeNote = (
  author: Json<Member>,
  note: string,
  createdAt: number,
): Json<CandidateManagerNote> => ({
  _id: randomUUID(),
  note,
  createdAt,
  createdByMemberId: author._id,
  createdByFirstName: author.fName ?? '',
  createdByLastName: author.lName ?? '',
});

/** Who looks through the applications. */
export const recruiterIn = ({ members }: Company): Json<Member> =>
  found(members.find(({ _id }) => _id === memberIdOf('marcus')) ?? members[0]);

function createCandidate(
  { name, step, daysAgo, requests = [undefined], experience, choices, more }: Entry,
  i: number,
  company: Company,
  today: number,
): Candidate {
  const createdAt = today - daysAgo * DAY + 10 * HOUR;
  const seenAt = createdAt + 5 * HOUR;
  const [must = 0, nice = 0] = choices.map((choice) => Number(choice === 1));
  const recruiter = step > 0 ? recruiterIn(company) : undefined;
  return {
    _id: `candidate-${i + 1}`,
    name,
    email: `${makeSearchable(name).split(' ')[0]}@example.com`,
    phone: `+1514555${String(200 + i).padStart(4, '0')}`,
    skillIds: ['barista'],
    locationIds: ['station'],
    createdAt,
    lastAppliedAt: createdAt,
    recruitmentStep: (recruitmentSteps[step] ?? recruitmentSteps[0]).recruitmentStep,
    isIgnored: false,
    mustHaveQuestionsCount: 1,
    mustHaveQuestionsPassed: must,
    niceToHaveQuestionsCount: 1,
    niceToHaveQuestionsPassed: nice,
    applications: requests.map((marketRequestId, place) => ({
      _id: place ? `application-${i + 1}-${place + 1}` : `application-${i + 1}`,
      marketRequestId,
      createdAt,
      experience,
      distance: 900 + (i % 20) * 1450,
      hasNote: i % 2 === 0,
      // What people type is shown as it is.
      note: i % 2 === 0 ? 'I live <b>around</b> the corner: https://example.com/me?a=1' : undefined,
      hasAttachments: true,
      attachments: [{ attachmentId: `cv-${i + 1}`, fileName: `${name}.pdf` }],
      questionnaireResponse: {
        answers: questions.map(({ _id, priority }, number) => ({
          questionId: _id,
          answerChoiceId: `${_id}-${choices[number]}`,
          priority,
        })),
        mustHavesCount: 1,
        mustHavesPassed: must,
        niceToHavesCount: 1,
        niceToHavesPassed: nice,
      },
    })),
    managerAttachments: recruiter
      ? [
          {
            _id: `trial-${i + 1}`,
            fileName: 'evaluation.pdf',
            createdAt: seenAt,
            createdByMemberId: recruiter._id,
          },
        ]
      : [],
    managerNotes: recruiter ? [writeNote(recruiter, 'Très motivée au téléphone.', seenAt)] : [],
    updatedByMemberId: recruiter?._id,
    ...more,
  };
}
