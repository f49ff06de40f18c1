/*
 * Extends a candidate with applications, attachments, notes and skills, and wraps the answers for
 * one candidate and for a page of them. The nested maps tell deserialize which class to build for
 * each field; without an entry the value would lack its getters. In a page of candidates the
 * related records come once, in included, and the candidates refer to them by id.
 */
import type { DateTime } from 'luxon';
import { SimplifiedLocation } from '@/model/organisation/Location';
import { SimplifiedMember } from '@/model/organisation/Member';
import { SimplifiedSkill } from '@/model/organisation/Skill';
import { readInstant, toDateTime } from '@/model/time/instants';
import { Candidate } from './Candidate';
import { MarketApplication } from './MarketApplication';
import { MarketEvent, type MarketEventType } from './MarketEvent';

export class CandidateDetailApplication {
  static nested = { marketApplication: MarketApplication, marketEvent: MarketEvent };

  marketApplication!: MarketApplication;
  marketEvent?: MarketEvent;

  /**
   * Undefined when the application has no event. An event that came without a type reads as SHIFT,
   * the default of MarketEvent.
   */
  get getApplicationType(): MarketEventType | undefined {
    return this.marketEvent?.type;
  }
}

/** The same in short. */
export class CandidateSimplifiedApplication {
  /**
   * A plain object, not a MarketEvent: it has none of that class's getters, and a missing type
   * stays undefined instead of becoming SHIFT.
   */
  marketEvent?: { type: MarketEventType };

  get applicationType(): MarketEventType | undefined {
    return this.marketEvent?.type;
  }
}

export class CandidateManagerAttachment {
  _id!: string;
  fileName!: string;
  createdAt!: number;
  createdByMemberId!: string;

  get createdAtDateTime(): DateTime {
    return readInstant(this.createdAt);
  }
}

export class CandidateManagerNote {
  _id!: string;
  note!: string;
  createdAt!: number;
  createdByMemberId!: string;
  /**
   * The author's name comes with the note, so showing it needs no member record; an attachment
   * carries just the id.
   */
  createdByFirstName!: string;
  createdByLastName!: string;

  get createdAtDateTime(): DateTime {
    return readInstant(this.createdAt);
  }
}

/**
 * Second names for the same two classes, so instances pass as either.
 */
export {
  CandidateManagerAttachment as CandidateDetailAttachment,
  CandidateManagerNote as CandidateDetailNote,
};

export class CandidateDetail extends Candidate {
  static nested = {
    applications: CandidateDetailApplication,
    managerAttachments: CandidateManagerAttachment,
    managerNotes: CandidateManagerNote,
    simplifiedApplications: CandidateSimplifiedApplication,
    skills: SimplifiedSkill,
  };

  applications?: CandidateDetailApplication[];
  managerAttachments?: CandidateManagerAttachment[];
  managerNotes?: CandidateManagerNote[];
  simplifiedApplications?: CandidateSimplifiedApplication[];
  /** Joined from ids, a list has an empty place where the answer lacks the record. */
  skills?: (SimplifiedSkill | undefined)[];

  get lastAppliedAtDateTime(): DateTime | undefined {
    return toDateTime(this.lastAppliedAt);
  }

  /** From 0 to 1; nothing when no such question was asked. */
  get mustHavePercentage(): number | undefined {
    return share(this.mustHaveQuestionsPassed, this.mustHaveQuestionsCount);
  }

  get niceToHavePercentage(): number | undefined {
    return share(this.niceToHaveQuestionsPassed, this.niceToHaveQuestionsCount);
  }

  /**
   * True as soon as one kind of question was counted: 0 must-haves and 2 nice-to-haves give true,
   * while mustHavePercentage is then undefined.
   */
  get shouldShowQuestionnaire(): boolean {
    return !!(this.mustHaveQuestionsCount || this.niceToHaveQuestionsCount);
  }
}

/**
 * 3 of 4 gives 0.75, and a missing passed with a count of 4 gives 0. A count of 0 gives undefined,
 * which avoids 0 / 0 and keeps "nothing asked" apart from "none passed". Defined after the class
 * that uses it, which works because getters run later.
 */
const share = (passed = 0, count = 0): number | undefined =>
  count > 0 ? passed / count : undefined;

export class CandidateDetailWithRelations extends CandidateDetail {
  locations?: (SimplifiedLocation | undefined)[];
  updatedByMember?: SimplifiedMember;
}

export class GetCandidateResponse {
  static nested = { candidate: CandidateDetailWithRelations };

  candidate!: CandidateDetailWithRelations;
}

class CandidatesRelations {
  static nested = {
    locations: SimplifiedLocation,
    skills: SimplifiedSkill,
    members: SimplifiedMember,
  };

  locations?: SimplifiedLocation[];
  skills?: SimplifiedSkill[];
  members?: SimplifiedMember[];
}

export class GetCandidatesResponse {
  static nested = { candidates: CandidateDetail, included: CandidatesRelations };

  candidates: CandidateDetail[] = [];
  included?: CandidatesRelations;
  /** All that match, on every page. */
  total!: number;
}
