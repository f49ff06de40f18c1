import { endpoint, type } from '@/http/endpoint';
import type { AuthTokens } from '@/http/tokenStore';

/** An identity that a provider has confirmed, and where it wants to sign in. */
type ProvenIdentity = {
  idToken: string;
  /** The invitation that the person answers by signing in. */
  accessCode?: string;
  platformOrigin: string;
};
export type PersonalIdentity = ProvenIdentity & {
  email: string;
  givenName: string;
  familyName: string;
};

/** The company's directory and its application there. */
type MicrosoftMobileConfig = { clientId: string; tenantId: string };

const asApplication = true;
const answer = type<AuthTokens>();

export const ssoEndpoints = {
  validateGoogle: endpoint('GET v1/sso/google/validate', {
    query: type<PersonalIdentity>(),
    answer,
    asApplication,
  }),
  validateApple: endpoint('POST v1/sso/apple/validate', {
    body: type<PersonalIdentity>(),
    answer,
    asApplication,
  }),
  validateMicrosoft: endpoint('POST v1/sso/microsoft/validate', {
    body: type<ProvenIdentity>(),
    answer,
    asApplication,
  }),
  getMicrosoftMobileConfig: endpoint('GET v1/sso/microsoft/config', {
    query: type<{ email?: string; accessCode?: string }>(),
    answer: type<MicrosoftMobileConfig>(),
    asApplication,
  }),
  getMicrosoft: endpoint('GET v1/sso/microsoft', { query: type<object>(), asApplication }),
};
