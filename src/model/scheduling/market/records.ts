import { Account } from '@/model/account/Account';
import { MarketApplication } from '../candidate/MarketApplication';
import { MarketEvent } from '../candidate/MarketEvent';
import { Question } from '../questionnaire/Question';

export enum MarketSlugStatus {
  ACTIVE = 'active',
  DELETED = 'deleted',
}

/** Nothing of it is read. */
type AsItComes = Record<string, unknown>;
export type GroupInfo = AsItComes;
export type AccountInfo = AsItComes;
export type MarketEventBookmark = AsItComes;

/** The public page of a published shift. */
export class GetMarketEventResponse {
  static nested = { event: MarketEvent, questions: Question };

  event!: MarketEvent;
  groupInfo!: GroupInfo;
  questions: Question[] = [];
}

export class GetMarketApplicationsResponse {
  static nested = { applications: MarketApplication, marketEvents: MarketEvent };

  applications: MarketApplication[] = [];
  marketEvents: MarketEvent[] = [];
}

export class GetMarketEventBookmarksResponse {
  static nested = { marketEvents: MarketEvent };

  marketEventBookmarks: MarketEventBookmark[] = [];
  marketEvents: MarketEvent[] = [];
}

export class EditMarketProfileResponse {
  static nested = { account: Account };

  account!: Account;
  accountInfo!: AccountInfo;
}
