/*
 * Models the invitation of a person by access code: the session that the service answers with, and
 * the codes for its states. `nested` links the classes, from invitation to session to company.
 */
import { Group } from '@/model/organisation/Group';

export enum AccountStatus {
  COMPLETE = 'complete',
  INCOMPLETE = 'incomplete',
}

export enum IdentityProvider {
  TANDRO = 'TANDRO',
  GOOGLE = 'GOOGLE',
  MICROSOFT = 'MICROSOFT',
  APPLE = 'APPLE',
}

export enum OnboardingSessionType {
  Manager = 'manager',
  Member = 'member',
}

/**
 * The values differ from the names, so compare with the enum: `ValidateEmail` is
 * 'mustValidateEmail' in the data.
 */
export enum ValidateAccountStatus {
  Valid = 'valid',
  ValidateEmail = 'mustValidateEmail',
  ValidatePhone = 'mustValidatePhone',
  ShouldConnect = 'shouldConnect',
  ShouldConnectAndLink = 'shouldConnectAndLink',
}

/** What the service tells about the person that an access code invites. */
export class OnboardingSession {
  static nested = { group: Group };

  /**
   * May be absent, as may the providers, so check both before use.
   */
  group?: Group;
  identityProviders?: IdentityProvider[];
  hasAccount!: boolean;
  fName!: string;
  lName!: string;
  email!: string;
  phone!: string;
  userName!: string;
}

export class OnboardingInvitation {
  static nested = { onboardingSession: OnboardingSession };

  onboardingSession!: OnboardingSession;
}
