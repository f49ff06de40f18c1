export enum CandidateRecruitmentCoreStep {
  NEW = 'NEW',
  IN_PROGRESS = 'IN_PROGRESS',
  HIRED = 'HIRED',
  REJECTED = 'REJECTED',
  DECLINED = 'DECLINED',
}

/**
 * Where a candidate stands. A company divides the core steps into its own; two steps are the same
 * when all their fields are.
 */
export type CandidateRecruitmentStep = {
  coreStep: CandidateRecruitmentCoreStep;
  [field: string]: unknown;
};

/** A person who applied on the job portal. */
export class Candidate {
  _id!: string;
  name!: string;
  email?: string;
  phone?: string;
  /** Set once the person has become a member. */
  memberId?: string;
  skillIds?: string[];
  locationIds?: string[];
  applicationsCount!: number;
  /** Hours a week of the shifts applied for. */
  applicationsHours!: number;
  createdAt?: number;
  lastAppliedAt?: number;
  recruitmentStep!: CandidateRecruitmentStep;
  /** Set aside by a manager. */
  isIgnored = false;
  updatedByMemberId?: string;
  /** Over all applications, as are the other three. */
  mustHaveQuestionsCount?: number;
  mustHaveQuestionsPassed?: number;
  niceToHaveQuestionsCount?: number;
  niceToHaveQuestionsPassed?: number;
}
