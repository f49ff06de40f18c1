import { type CustomForm, CustomFormAnswerType } from '@/features/clocking/questionnaire/endpoints';

/** Whoever handles food answers this before clocking in. */
export const hygieneForm: CustomForm = {
  _id: 'form-hygiene',
  codes: { en: 'Before you start', fr: 'Avant de commencer', es: 'Antes de empezar' },
  headers: {
    en: 'Two questions for the safety of our customers.',
    fr: 'Deux questions pour la sécurité de nos clients.',
    es: 'Dos preguntas por la seguridad de nuestros clientes.',
  },
  questions: [
    {
      _id: 'form-hands',
      answerType: CustomFormAnswerType.BOOLEAN,
      texts: {
        en: 'Have you washed your hands?',
        fr: 'Vous êtes-vous lavé les mains?',
        es: '¿Se ha lavado las manos?',
      },
      mandatory: true,
      isAnswerNumber: false,
      metaAnswers: [
        { _id: 'hands-yes', texts: { en: 'Yes', fr: 'Oui', es: 'Sí' }, expected: true },
        { _id: 'hands-no', texts: { en: 'No', fr: 'Non', es: 'No' }, expected: false },
      ],
    },
    {
      _id: 'form-ill',
      answerType: CustomFormAnswerType.BOOLEAN,
      texts: {
        en: 'Do you have a fever or an upset stomach?',
        fr: 'Avez-vous de la fièvre ou mal au ventre?',
        es: '¿Tiene fiebre o molestias de estómago?',
      },
      mandatory: true,
      isAnswerNumber: false,
      metaAnswers: [
        { _id: 'ill-yes', texts: { en: 'Yes', fr: 'Oui', es: 'Sí' }, expected: false },
        { _id: 'ill-no', texts: { en: 'No', fr: 'Non', es: 'No' }, expected: true },
      ],
    },
  ],
};
