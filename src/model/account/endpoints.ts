/*
 * Lists the endpoints for signing in, sessions, accounts, onboarding and companies, with the types
 * of what each one takes and answers. An entry begins with the HTTP method and the path, where
 * braces mark a parameter. The API classes and `accountService` pass these entries on to be sent,
 * so a change of a type here reaches their callers at compile time.
 */
import type { PermissionRole } from '@/model/account/PermissionRole';
import { endpoint, type } from '@/http/endpoint';
import { refreshEndpoint } from '@/http/requestNewTokens';
import type { AuthTokens } from '@/http/tokenStore';
import { Group } from '@/model/organisation/Group';
import { Account, type ChallengeType } from './Account';
import { AuthMfaValidateCodeResponse } from './AuthMfaValidateCodeResponse';
import { GetUserSessionResponse } from './GetUserSessionResponse';
import { OnboardingSession } from './onboarding';
import { type NotificationSetting, NotificationSettingsResponse } from './notificationSettings';

/**
 * The name is spelled `userName` here but `username` in the two password requests below; the
 * spellings are not interchangeable.
 */
export type LoginRequest = { userName: string; password: string; validateMfa: boolean };
export type ForgotPasswordRequest = { username: string; platformOrigin: string };
/**
 * Repeats the name and origin of the forgotten-password request, and adds the code and the new
 * password.
 */
export type ResetPasswordRequest = ForgotPasswordRequest & { code: string; newPassword: string };
export type ChangePasswordRequest = { oldPassword: string; newPassword: string };
/**
 * `challenge` must name the way the code was sent, by e-mail or by SMS.
 */
export type ValidateMfaRequest = {
  challenge: ChallengeType;
  code: string;
  rememberDevice: boolean;
};
/**
 * Only the company may be left out; the other four are required.
 */
export type SessionQuery = {
  groupId?: string;
  lang: string;
  deviceType: string;
  timeZone: string;
  validateMfa: boolean;
};
/**
 * Written 'iOS' here but 'ios' in `AppVersions`, so one cannot be used as the other.
 */
export type PushDevice = { pushId: string; deviceOs: 'FCM' | 'iOS' };
/**
 * `phone` is expected in the service's form; `accountService.create` converts the typed number
 * first.
 */
export type CreateAccountRequest = {
  password: string;
  fName: string;
  lName: string;
  email: string;
  phone: string;
  locale: string;
};
/**
 * A platform may be missing, and so may either of its versions, so a reader must cope with no
 * minimum at all.
 */
export type AppVersions = Partial<
  Record<'android' | 'ios', { minVersion?: string; suggestedVersion?: string }>
>;

/**
 * Named like the option so that entries can set it in shorthand. It marks calls that have to work
 * before anybody has signed in, such as login or the creation of an account.
 */
const asApplication = true;

/**
 * An answer with getters, such as `Account` with its `fullName`, is given as a class, because a
 * type argument is erased at compile time and leaves nothing to build an object from. Plain data
 * such as the tokens needs only `type`. Changing the password and the second-factor calls lack the
 * application mark.
 */
export const authEndpoints = {
  login: endpoint('POST v1/auth/login', {
    body: type<LoginRequest>(),
    answer: type<AuthTokens>(),
    asApplication,
  }),
  refresh: refreshEndpoint,
  forgotPassword: endpoint('POST v1/auth/forgot-password', {
    body: type<ForgotPasswordRequest>(),
    asApplication,
  }),
  resetPassword: endpoint('POST v1/auth/reset-password', {
    body: type<ResetPasswordRequest>(),
    asApplication,
  }),
  editPassword: endpoint('PATCH v1/auth/password', { body: type<ChangePasswordRequest>() }),
  setupMfa: endpoint('POST v1/auth/mfa/setup', {
    body: type<{ challenge: ChallengeType }>(),
    answer: Account,
  }),
  sendMfaCode: endpoint('POST v1/auth/mfa/send', { body: type<{ challenge: ChallengeType }>() }),
  validateMfa: endpoint('POST v1/auth/mfa/validate', {
    body: type<ValidateMfaRequest>(),
    answer: AuthMfaValidateCodeResponse,
  }),
  ignoreMfa: endpoint('POST v1/auth/mfa/ignore', { body: type<{ ignoreMfa: boolean }>() }),
};

/**
 * The session is asked for as a person, the versions as the application.
 */
export const sessionEndpoints = {
  getSession: endpoint('GET v1/session', {
    query: type<SessionQuery>(),
    answer: GetUserSessionResponse,
  }),
  // Asked before anybody has signed in, and it has to answer when a session was revoked, too.
  getVersions: endpoint('GET v1/version', { answer: type<AppVersions>(), asApplication }),
};

/**
 * Paths under `v1/account` carry no id, while those under `v1/accounts` need `accountId` among the
 * parameters. An update accepts the e-mail address, the phone number or both, and no other field.
 */
export const accountEndpoints = {
  create: endpoint('POST v1/account', { body: type<CreateAccountRequest>(), asApplication }),
  registerDevice: endpoint('POST v1/account/devices/register', { body: type<PushDevice>() }),
  unregisterDevice: endpoint('POST v1/account/devices/unregister', { body: type<PushDevice>() }),
  reviewLater: endpoint('POST v1/account/store/review/later'),
  get: endpoint('GET v1/accounts/{accountId}', { answer: Account }),
  update: endpoint('PATCH v1/accounts/{accountId}', {
    body: type<Partial<Pick<Account, 'email' | 'phone'>>>(),
  }),
  getNotificationSettings: endpoint('GET v1/accounts/{accountId}/notifications/settings', {
    query: type<{ locale: string }>(),
    answer: NotificationSettingsResponse,
  }),
  updateNotificationSettings: endpoint('PUT v1/accounts/{accountId}/notifications/settings', {
    body: type<{ categories: NotificationSetting[] }>(),
  }),
};

export type InvitedPerson = { fName: string; lName: string; email: string; phone: string };
/**
 * Shared by the checks of an e-mail address and of a phone number.
 */
type Availability = { isAvailable: boolean };

/**
 * The access code goes in the body when the session starts and in the path of every later call.
 * Linking alone lacks the application mark, as it concerns an account that already exists.
 */
export const onboardingEndpoints = {
  startSession: endpoint('POST v1/onboarding/session', {
    body: type<{ accessCode: string; recaptcha: string; recaptchaSiteKey?: string }>(),
    answer: OnboardingSession,
    asApplication,
  }),
  availableEmail: endpoint('GET v1/onboarding/session/{accessCode}/email/available', {
    query: type<{ email: string }>(),
    answer: type<Availability>(),
    asApplication,
  }),
  availablePhone: endpoint('GET v1/onboarding/session/{accessCode}/phone/available', {
    query: type<{ phone: string }>(),
    answer: type<Availability>(),
    asApplication,
  }),
  validateAccount: endpoint('POST v1/onboarding/account/validate/{accessCode}', {
    body: type<InvitedPerson>(),
    asApplication,
  }),
  linkAccount: endpoint('POST v1/onboarding/account/link/{accessCode}'),
};

/**
 * The brackets round the answer of `getPermissions` stand for a list of roles. Its path ends in a
 * slash, unlike the others here.
 */
export const groupEndpoints = {
  get: endpoint('GET v1/groups/{groupId}', { answer: Group }),
  getPermissions: endpoint('GET v1/groups/{groupId}/permissions/', {
    answer: [type<PermissionRole>()],
  }),
  getLogoUrl: endpoint('GET v1/groups/{groupId}/logo-url', { answer: type<string>() }),
};
