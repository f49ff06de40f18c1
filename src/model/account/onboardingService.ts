/*
 * Sends the requests by which an invited person joins a company, all tied to the access code. Four
 * of them go through the client without authentication, while linkAccount needs the signed-in one.
 * Phone numbers pass through toServiceNumber before they leave, both for the availability check
 * and for the validation.
 */
import { httpClient, httpClientNotAuthenticated } from '@/http/httpClients';
import { DEFAULT_CONFIG } from '@/startup/config';
import { AndroidPlatform } from '@/startup/platform';
import { toServiceNumber } from '@/model/formatting/phoneNumbers';
import { type InvitedPerson, onboardingEndpoints } from './endpoints';

// The service knows each platform's site key under the other one's setting.
const recaptchaSiteKey = AndroidPlatform
  ? DEFAULT_CONFIG.recaptchaSiteKey_ios
  : DEFAULT_CONFIG.recaptchaSiteKey_android;

/** Joining a company with the access code of an invitation. */
export const onboardingService = {
  startSession: (accessCode: string, recaptcha: string) =>
    httpClientNotAuthenticated.send(onboardingEndpoints.startSession, {
      body: { accessCode, recaptcha, recaptchaSiteKey },
    }),

  // The answer may lack isAvailable, so a caller has to tell undefined from a plain false.
  async availableEmail(accessCode: string, email: string): Promise<boolean | undefined> {
    const call = { params: { accessCode }, query: { email } };
    return (await httpClientNotAuthenticated.send(onboardingEndpoints.availableEmail, call))
      .isAvailable;
  },

  async availablePhone(accessCode: string, phone: string): Promise<boolean | undefined> {
    const call = { params: { accessCode }, query: { phone: await toServiceNumber(phone) } };
    return (await httpClientNotAuthenticated.send(onboardingEndpoints.availablePhone, call))
      .isAvailable;
  },

  // The converted phone stands behind the spread so that it replaces the one in person. If the
  // conversion fails, the promise rejects and nothing is sent.
  validateAccount: async (accessCode: string, person: InvitedPerson) =>
    httpClientNotAuthenticated.send(onboardingEndpoints.validateAccount, {
      params: { accessCode },
      body: { ...person, phone: await toServiceNumber(person.phone) },
    }),

  /** Links the signed-in account to the company. */
  linkAccount: (accessCode: string) =>
    httpClient.send(onboardingEndpoints.linkAccount, { params: { accessCode } }),
};
