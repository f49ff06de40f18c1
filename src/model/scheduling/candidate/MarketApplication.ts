import type { DateTime } from 'luxon';
import { SimplifiedSkill } from '@/model/organisation/Skill';
import { readInstant, toDateTime } from '@/model/time/instants';
import type { QuestionPriority } from '../questionnaire/Question';
import type { Candidate } from './Candidate';

/** The experience that an applicant declares. */
export enum MarketExperience {
  NONE = 'NONE',
  THREE_MONTHS = 'THREE_MONTHS',
  SIX_MONTHS = 'SIX_MONTHS',
  ONE_YEAR = 'ONE_YEAR',
  THREE_YEARS = 'THREE_YEARS',
  FIVE_YEARS = 'FIVE_YEARS',
  MORE_THAN_FIVE_YEARS = 'MORE_THAN_FIVE_YEARS',
}

export type QuestionnaireResponse = {
  answers?: { questionId: string; answerChoiceId: string; priority: QuestionPriority }[];
  mustHavesCount: number;
  mustHavesPassed: number;
  niceToHavesCount: number;
  niceToHavesPassed: number;
};

/** An application as lists tell of it. */
export class SimplifiedMarketApplication {
  questionnaireResponse?: QuestionnaireResponse;

  get shouldShowQuestionnaire(): boolean {
    return !!this.questionnaireResponse?.answers?.length;
  }
}

/** One application on the job portal. */
export class MarketApplication extends SimplifiedMarketApplication {
  _id!: string;
  createdAt!: number;
  updatedAt?: number;
  experience?: MarketExperience;
  /** Metres between the person and the workplace. */
  distance?: number;
  hasNote!: boolean;
  note?: string;
  hasAttachments!: boolean;
  attachments?: { attachmentId: string; fileName: string }[];

  get createdAtDateTime(): DateTime {
    return readInstant(this.createdAt);
  }

  get updatedAtDateTime(): DateTime | undefined {
    return toDateTime(this.updatedAt || undefined);
  }
}

/** An application as a shift lists it, with the person who applied. */
export class ApplicationWithCandidate extends MarketApplication {
  candidate!: Pick<
    Candidate,
    | '_id'
    | 'name'
    | 'memberId'
    | 'skillIds'
    | 'applicationsCount'
    | 'lastAppliedAt'
    | 'recruitmentStep'
  >;
}

export class ApplicationWithCandidateWithRelations extends ApplicationWithCandidate {
  /** One place for each of the candidate's ids; empty where the answer lacks the record. */
  skills!: (SimplifiedSkill | undefined)[];
}

class ApplicationsRelations {
  static nested = { skills: SimplifiedSkill };

  skills?: SimplifiedSkill[];
}

export class GetCandidateApplicationsResponse {
  static nested = { applications: ApplicationWithCandidate, included: ApplicationsRelations };

  applications?: ApplicationWithCandidate[];
  included?: ApplicationsRelations;
}
