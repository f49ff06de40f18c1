import { UnusableId } from './endpoint';
import { HttpError } from './HttpError';
import { startI18n } from '@/i18n/i18n';
import { getErrorMessage } from './getErrorMessage';

beforeAll(() => startI18n('fr'));

it.each([
  ['a refusal', new HttpError('Trop tard', 400, {}), 'Trop tard'],
  ['a refusal without words', new HttpError('', 502, {}), 'Une erreur inattendue'],
  ['a gateway that takes no such file', new HttpError('', 413), 'Le fichier est trop volumineux'],
  ['a lost answer', new HttpError('timeout exceeded'), 'Vérifiez votre connexion'],
  [
    'a wrong setting of the phone',
    Object.assign(new Error('DEVELOPER_ERROR'), { code: '10' }),
    'Une erreur inattendue',
  ],
  ['an unusable id', new UnusableId('candidateId', 'v1/groups'), 'Une erreur inattendue'],
])('says of %s what people understand', (_, failure, text) => {
  expect(getErrorMessage(failure)).toContain(text);
});
