import type { Json } from '@/http/Json';
import {
  CandidateRecruitmentCoreStep,
  type CandidateRecruitmentStep,
} from '@/model/scheduling/candidate/Candidate';
import type { CandidateDetail } from '@/model/scheduling/candidate/CandidateDetail';
import type { RecruitmentStepOption } from '@/model/scheduling/candidate/endpoints';
import {
  type MarketApplication,
  MarketExperience,
} from '@/model/scheduling/candidate/MarketApplication';
import { type MarketEvent, MarketEventType } from '@/model/scheduling/candidate/MarketEvent';
import { type Question, QuestionPriority } from '@/model/scheduling/questionnaire/Question';
import { DAY, HOUR } from '../frame/durations';
import type { Texts } from '../frame/languages';
import { isBakery, memberIdOf } from './bakery';
import { atCompany } from './calendar';
import { perCompany } from './perCompany';
import { shiftsOf } from './shifts/shifts';
import { toMarketEvent } from './shifts/showShifts';
import type { Viewer } from './Viewer';
import { withIds } from './withIds';

const { NEW, IN_PROGRESS, HIRED, REJECTED, DECLINED } = CandidateRecruitmentCoreStep;
const { MUST_HAVE, NICE_TO_HAVE } = QuestionPriority;

const step = (
  recruitmentStep: CandidateRecruitmentStep,
  color: number,
  en: string,
  fr: string,
  es: string,
): RecruitmentStepOption => ({ recruitmentStep, color, names: { en, fr, es } });

/** The bakery's way to a new colleague. */
export const recruitmentSteps = [
  step({ coreStep: NEW }, 0x4b96ed, 'New', 'Nouveau', 'Nuevo'),
  step({ coreStep: IN_PROGRESS, _id: 'call' }, 0xfc9800, 'Phone call', 'Appel', 'Llamada'),
  step({ coreStep: IN_PROGRESS, _id: 'trial' }, 0xfc9800, 'Trial day', 'Essai', 'Prueba'),
  step({ coreStep: HIRED }, 0x66ad5c, 'Hired', 'Embauché', 'Contratado'),
  step({ coreStep: REJECTED }, 0xd0021b, 'Not selected', 'Non retenu', 'No seleccionado'),
  step({ coreStep: DECLINED }, 0x7a7b84, 'Withdrew', 'S’est désisté', 'Se retiró'),
] as const;

const question = (
  _id: string,
  priority: QuestionPriority,
  texts: Texts,
  choices: [Texts, Texts],
): Json<Question> => ({
  _id,
  priority,
  texts,
  answerChoices: choices.map((choice, index) => ({
    _id: `${_id}-${index + 1}`,
    texts: choice,
    expected: index === 0,
    priority,
  })),
  createdAt: Date.parse('2024-09-02'),
});

const yesOrNo: [Texts, Texts] = [
  { en: 'Yes', fr: 'Oui', es: 'Sí' },
  { en: 'No', fr: 'Non', es: 'No' },
];

/** The first choice is the one hoped for. */
export const questions = [
  question(
    'question-early',
    MUST_HAVE,
    {
      en: 'Can you start at 5 a.m.?',
      fr: 'Pouvez-vous commencer à 5 h?',
      es: '¿Puede empezar a las 5?',
    },
    yesOrNo,
  ),
  question(
    'question-coffee',
    NICE_TO_HAVE,
    {
      en: 'Have you worked with an espresso machine?',
      fr: 'Avez-vous déjà utilisé une machine à espresso?',
      es: '¿Ha trabajado con una cafetera profesional?',
    },
    yesOrNo,
  ),
];

type Application = Json<MarketApplication> & {
  /** Absent when the person applied to the company as such. */
  marketRequestId?: string;
};
type Candidate = Omit<
  Json<CandidateDetail>,
  'applications' | 'skills' | 'applicationsCount' | 'applicationsHours'
> & { applications: Application[] };

type Entry = [
  name: string,
  step: number,
  daysAgo: number,
  marketRequestId: string | undefined,
  experience: MarketExperience,
  /** Which choice the person picked for each question. */
  choices: [number, number],
  more?: Partial<Candidate>,
];

const entries: Entry[] = [
  ['Amira Benali', 0, 1, 'market-kiosk', MarketExperience.ONE_YEAR, [1, 1]],
  ['Tom Eriksen', 0, 2, 'market-kiosk', MarketExperience.NONE, [1, 2]],
  ['Lucía Prado', 1, 2, 'market-kiosk', MarketExperience.THREE_YEARS, [2, 1]],
  ['Mathieu Gauthier', 2, 9, undefined, MarketExperience.SIX_MONTHS, [1, 1]],
  ['Priya Raman', 4, 15, undefined, MarketExperience.FIVE_YEARS, [2, 2], { isIgnored: true }],
  [
    'Sofía Navarro',
    3,
    1,
    'market-kiosk',
    MarketExperience.THREE_YEARS,
    [1, 1],
    { memberId: memberIdOf('sofia') },
  ],
];

export const candidatesOf = perCompany(({ world, company }): Candidate[] => {
  const today = atCompany(company, world.now()).startOf('day');
  if (!isBakery(company)) return [];
  return entries.map(([name, stepIndex, days, marketRequestId, experience, choices, more], i) => {
    const createdAt = today.minus({ days }).plus({ hours: 10 }).toMillis();
    const passed = choices.map((choice) => Number(choice === 1));
    return {
      _id: `candidate-${i + 1}`,
      name,
      email: `${name.split(' ')[0]?.toLowerCase()}@example.com`,
      phone: `+151455502${String(i).padStart(2, '0')}`,
      skillIds: ['barista'],
      locationIds: ['station'],
      createdAt,
      lastAppliedAt: createdAt,
      recruitmentStep: recruitmentSteps[stepIndex]?.recruitmentStep ?? { coreStep: NEW },
      isIgnored: false,
      mustHaveQuestionsCount: 1,
      mustHaveQuestionsPassed: passed[0],
      niceToHaveQuestionsCount: 1,
      niceToHaveQuestionsPassed: passed[1],
      applications: [
        {
          _id: `application-${i + 1}`,
          marketRequestId,
          createdAt,
          experience,
          distance: 900 + i * 1450,
          hasNote: i % 2 === 0,
          note: i % 2 === 0 ? 'I live around the corner.' : undefined,
          hasAttachments: true,
          attachments: [{ attachmentId: `cv-${i + 1}`, fileName: `${name}.pdf` }],
          questionnaireResponse: {
            answers: questions.map(({ _id, priority }, number) => ({
              questionId: _id,
              answerChoiceId: `${_id}-${choices[number]}`,
              priority,
            })),
            mustHavesCount: 1,
            mustHavesPassed: passed[0] ?? 0,
            niceToHavesCount: 1,
            niceToHavesPassed: passed[1] ?? 0,
          },
        },
      ],
      managerAttachments:
        stepIndex > 0
          ? [
              {
                _id: `trial-${i + 1}`,
                fileName: 'evaluation.pdf',
                createdAt: createdAt + DAY,
                createdByMemberId: memberIdOf('marcus'),
              },
            ]
          : [],
      managerNotes:
        stepIndex > 0
          ? [
              {
                _id: `candidate-note-${i + 1}`,
                note: 'Très motivée au téléphone.',
                createdAt: createdAt + DAY,
                createdByMemberId: memberIdOf('marcus'),
                createdByFirstName: 'Marcus',
                createdByLastName: 'Reid',
              },
            ]
          : [],
      updatedByMemberId: stepIndex > 0 ? memberIdOf('marcus') : undefined,
      ...more,
    };
  });
});

const withoutRequest = ({ marketRequestId: _request, ...application }: Application) => application;

/** A candidate with what he or she applied for. */
export function showCandidate(candidate: Candidate, viewer: Viewer): Json<CandidateDetail> {
  const { company } = viewer;
  const applications = candidate.applications.map((application) => ({
    marketApplication: withoutRequest(application),
    marketEvent: findMarketEvent(application, viewer),
  }));
  const hours = applications.map(
    ({ marketEvent: { startsAt = 0, endsAt = 0 } }) => (endsAt - startsAt) / HOUR,
  );
  return {
    ...candidate,
    applications,
    applicationsCount: applications.length,
    applicationsHours: hours.reduce((sum, one) => sum + one, 0),
    skills: withIds(company.skills, candidate.skillIds),
  };
}

function findMarketEvent(
  { _id, marketRequestId, createdAt }: Application,
  viewer: Viewer,
): Json<MarketEvent> {
  const shift = shiftsOf(viewer).find(
    ({ marketRequest }) => marketRequest && marketRequest._id === marketRequestId,
  );
  const { group } = viewer.company;
  return (
    (shift && toMarketEvent(shift, viewer)) ?? {
      _id: `market-${_id}`,
      type: MarketEventType.UNSOLICITED,
      timeZone: group.timeZone ?? 'utc',
      createdAt,
      locationName: group.names.en ?? '',
      companyNames: group.names,
    }
  );
}

/** Who applied for a shift. */
export const applicationsFor = (marketRequestId: string | undefined, viewer: Viewer) =>
  candidatesOf(viewer).flatMap((candidate) =>
    candidate.applications
      .filter((one) => marketRequestId && one.marketRequestId === marketRequestId)
      .map((application) => {
        const { _id, name, memberId, skillIds, lastAppliedAt, recruitmentStep } = candidate;
        const applicationsCount = candidate.applications.length;
        return {
          ...withoutRequest(application),
          candidate: {
            _id,
            name,
            memberId,
            skillIds,
            lastAppliedAt,
            recruitmentStep,
            applicationsCount,
          },
        };
      }),
  );
