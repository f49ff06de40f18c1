import { LocalizedEntity } from '@/model/organisation/LocalizedEntity';

export enum CandidateRecruitmentCoreStep {
  NEW = 'NEW',
  IN_PROGRESS = 'IN_PROGRESS',
  HIRED = 'HIRED',
  REJECTED = 'REJECTED',
  DECLINED = 'DECLINED',
}

/** By what the service can sort candidates. */
export enum CandidateSorts {
  applicationCount = 'applicationCount',
  createdAt = 'createdAt',
  lastApplicationAt = 'lastApplicationAt',
  recruitmentStepOrder = 'recruitmentStepOrder',
  preselectionQuestions = 'preselectionQuestions',
}

/**
 * Where a candidate stands. A company divides the core steps into its own; two steps are the same
 * when all their fields are.
 */
export type CandidateRecruitmentStep = {
  coreStep: CandidateRecruitmentCoreStep;
  [field: string]: unknown;
};

/** A step of the company's own between the application and the decision. */
export class CandidateInProgressStep extends LocalizedEntity {
  coreStep!: CandidateRecruitmentCoreStep.IN_PROGRESS;
}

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
  /** To the company, not to a shift. */
  unsolicitedApplications?: unknown[];
}
