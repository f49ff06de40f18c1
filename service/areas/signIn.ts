import { ChallengeType } from '@/model/account/Account';
import { authEndpoints } from '@/model/account/endpoints';
import { CODE, findLogin } from '../data/logins';
import { sessionsOf } from '../data/sessions';
import { sessionOver } from '../frame/call';
import { oneOf } from '../frame/fields';
import { handle } from '../frame/handle';
import { Refusal } from '../frame/Refusal';

const ALLOWED_ATTEMPTS = 5;
/** The app then offers to reset the password. */
const RESET_NEEDED = 1001;

const strongPassword = /^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)(?=.*[^A-Za-z\d]).{8,}$/;

const reasons = {
  wrongPassword: {
    en: 'Wrong user name or password.',
    fr: 'Nom d’utilisateur ou mot de passe incorrect.',
    es: 'Nombre de usuario o contraseña incorrectos.',
  },
  tooManyAttempts: {
    en: 'Too many wrong passwords. Reset your password to log in again.',
    fr: 'Trop de mots de passe incorrects. Réinitialisez le vôtre pour vous reconnecter.',
    es: 'Demasiadas contraseñas incorrectas. Restablezca la suya para volver a entrar.',
  },
  unknownUser: {
    en: 'No account has this email or phone number.',
    fr: 'Aucun compte n’a ce courriel ou ce numéro de téléphone.',
    es: 'Ninguna cuenta tiene este correo o número de teléfono.',
  },
  wrongOldPassword: {
    en: 'Your current password is not right.',
    fr: 'Votre mot de passe actuel est incorrect.',
    es: 'Su contraseña actual no es correcta.',
  },
  weakPassword: {
    en: 'This password is too simple.',
    fr: 'Ce mot de passe est trop simple.',
    es: 'Esta contraseña es demasiado simple.',
  },
  wrongCode: {
    en: 'This code is not valid.',
    fr: 'Ce code n’est pas valide.',
    es: 'Este código no es válido.',
  },
};

export function checkStrength(password: string): void {
  if (!strongPassword.test(password)) throw new Refusal(400, reasons.weakPassword);
}

const challenge = oneOf(ChallengeType.EMAIL, ChallengeType.SMS);

export const signIn = [
  handle(
    authEndpoints.login,
    { body: { userName: 'string', password: 'string', validateMfa: 'boolean' } },
    ({ world, body }) => {
      const login = findLogin(world, body.userName);
      if (login && login.wrongPasswords < ALLOWED_ATTEMPTS && login.password === body.password) {
        login.wrongPasswords = 0;
        return sessionsOf(world).open(login.account._id);
      }
      if (login && ++login.wrongPasswords >= ALLOWED_ATTEMPTS)
        throw new Refusal(401, reasons.tooManyAttempts, RESET_NEEDED);
      throw new Refusal(401, reasons.wrongPassword);
    },
  ),

  handle(authEndpoints.refresh, { body: { refreshToken: 'string' } }, ({ world, body }) => {
    const tokens = sessionsOf(world).refresh(body.refreshToken);
    if (!tokens) throw new Refusal(401, sessionOver);
    return tokens;
  }),

  handle(
    authEndpoints.forgotPassword,
    { body: { username: 'string', platformOrigin: 'string' } },
    ({ world, body }) => {
      const login = findLogin(world, body.username);
      if (!login) throw new Refusal(404, reasons.unknownUser);
      login.canReset = true;
    },
  ),

  handle(
    authEndpoints.resetPassword,
    {
      body: {
        username: 'string',
        code: 'string',
        newPassword: 'string',
        platformOrigin: 'string',
      },
    },
    ({ world, body }) => {
      const login = findLogin(world, body.username);
      if (!login?.canReset || body.code !== CODE) throw new Refusal(400, reasons.wrongCode);
      checkStrength(body.newPassword);
      Object.assign(login, { password: body.newPassword, wrongPasswords: 0, canReset: false });
    },
  ),

  handle(
    authEndpoints.editPassword,
    { body: { oldPassword: 'string', newPassword: 'string' } },
    ({ login, body }) => {
      if (login.password !== body.oldPassword) throw new Refusal(400, reasons.wrongOldPassword);
      checkStrength(body.newPassword);
      login.password = body.newPassword;
    },
  ),

  handle(authEndpoints.setupMfa, { body: { challenge } }, ({ login, body }) => {
    login.account.mfa = { configs: [{ type: body.challenge, validated: false }] };
    login.asksFor = 'code';
    return login.account;
  }),

  handle(authEndpoints.sendMfaCode, { body: { challenge } }, () => {}),

  handle(
    authEndpoints.validateMfa,
    { body: { challenge, code: 'string', rememberDevice: 'boolean' } },
    ({ world, login, session, body }) => {
      if (body.code !== CODE) throw new Refusal(400, reasons.wrongCode);
      login.account.mfa = { configs: [{ type: body.challenge, validated: true }] };
      if (body.rememberDevice) login.asksFor = undefined;
      session.hasEnteredCode = true;
      return { account: login.account, tokens: sessionsOf(world).renew(session) };
    },
  ),

  handle(authEndpoints.ignoreMfa, { body: { ignoreMfa: 'boolean' } }, ({ login, body }) => {
    login.asksFor = body.ignoreMfa ? undefined : 'setup';
  }),
];
