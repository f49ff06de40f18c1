import { Group } from '@/model/organisation/Group';
import { Member } from '@/model/organisation/Member';
import { Account } from './Account';

export type ClientConfig = {
  breakPeriodsInM: number[];
  prefInvitationDurationsInM: number[];
  prefInvitationDurationInM: number;
};

export class GetUserSessionResponse {
  static nested = { account: Account, members: Member, groups: Group };

  account!: Account;
  /** The account's memberships, one for each company. */
  members?: Member[];
  groups?: Group[];
  /** The person must choose a second factor before going on. */
  doMfaSetup!: boolean;
  /** The person must enter a code before going on. */
  doMfaChallenge!: boolean;
  clientConfig!: ClientConfig;
  askForStoreReview!: boolean;
}
