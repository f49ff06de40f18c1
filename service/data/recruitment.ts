/*
 * Provides the fixed steps and questions of the bakery's recruitment, with their texts in three
 * languages. Two small helpers turn short argument lists into the records that the model's types
 * ask for. The lists are built once, when the module loads.
 */
import type { Json } from '@/http/Json';
import {
  CandidateRecruitmentCoreStep,
  type CandidateRecruitmentStep,
} from '@/model/scheduling/candidate/Candidate';
import type { RecruitmentStepOption } from '@/model/scheduling/candidate/endpoints';
import { type Question, QuestionPriority } from '@/model/scheduling/questionnaire/Question';
import type { Texts } from '../frame/languages';

const { NEW, IN_PROGRESS, HIRED, REJECTED, DECLINED } = CandidateRecruitmentCoreStep;
const { MUST_HAVE, NICE_TO_HAVE } = QuestionPriority;

/**
 * The colour is a number of the form 0xRRGGBB. Steps that share a core step, such as the phone
 * call and the trial day, are told apart by the `_id` in recruitmentStep.
 */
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

/**
 * The position of a choice decides its id and whether it is expected: "question-early-1" is the
 * expected answer, "question-early-2" is not. Both choices take over the priority of the question.
 */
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

/**
 * Both questions use this pair, so "Yes" has to stay first to be the expected answer. A question
 * that hopes for a "No" needs a pair of its own.
 */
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
