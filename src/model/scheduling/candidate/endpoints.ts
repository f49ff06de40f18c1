/*
 * Describes the HTTP calls about a group's candidates and their applications, as data that an API
 * class can turn into methods. Each entry pairs a verb and path with the shapes of its body and
 * answer, where it has them; names in braces are to be filled in by the caller. Answers given as
 * classes exist at run time, whereas `type<...>()` is given no value and so informs the compiler
 * alone.
 */
import { endpoint, type } from '@/http/endpoint';
import type { LocalizedNames } from '@/model/organisation/getLocalizedName';
import type { CandidateRecruitmentStep } from './Candidate';
import { GetCandidateResponse, GetCandidatesResponse } from './CandidateDetail';
import { GetCandidateApplicationsResponse } from './MarketApplication';

export type GetCandidatesRequest = {
  /**
   * Paging: with `take` at 20, a `skip` of 40 asks for the third page.
   */
  skip: number;
  take: number;
  q: string;
  includeRelationships: boolean;
  /** Leaves out whom a manager has set aside. */
  excludeIgnored: boolean;
};

/** One change at a time. */
export type CandidateChanges = {
  /**
   * All three fields are optional, so the compiler accepts several at once or none; keeping to one
   * is up to the caller. False is a change of its own, unlike leaving the field out.
   */
  isIgnored?: boolean;
  step?: CandidateRecruitmentStep;
  skillIds?: string[];
};

/** A company's own step, with how it is shown; the colour is 0xRRGGBB. */
export type RecruitmentStepOption = {
  recruitmentStep: CandidateRecruitmentStep;
  /**
   * 255 is 0x0000FF, pure blue. Black is 0, so test for undefined rather than for a falsy value.
   */
  color?: number;
  names: LocalizedNames;
};

/**
 * `get` reads although it is a POST, because its paging and filters travel in the body.
 * `updateCandidate` declares no answer, so a caller who needs the candidate as it is after the
 * change has to fetch it with `getById`.
 */
export const candidateEndpoints = {
  get: endpoint('POST v1/groups/{groupId}/candidates/get', {
    body: type<GetCandidatesRequest>(),
    answer: GetCandidatesResponse,
  }),
  getRecruitmentSteps: endpoint('GET v1/groups/{groupId}/candidates/steps', {
    answer: type<{ steps: RecruitmentStepOption[] }>(),
  }),
  getById: endpoint('GET v1/groups/{groupId}/candidates/{candidateId}', {
    answer: GetCandidateResponse,
  }),
  updateCandidate: endpoint('PATCH v1/groups/{groupId}/candidates/{candidateId}', {
    body: type<CandidateChanges>(),
  }),
  addManagerAttachment: endpoint(
    'POST v1/groups/{groupId}/candidates/{candidateId}/manager-attachments',
    { body: type<FormData>() },
  ),
  getManagerAttachmentUrl: endpoint(
    'GET v1/groups/{groupId}/candidates/{candidateId}/manager-attachments/{attachmentId}/url',
    { answer: type<string>() },
  ),
  deleteManagerAttachment: endpoint(
    'DELETE v1/groups/{groupId}/candidates/{candidateId}/manager-attachments/{attachmentId}',
  ),
  addManagerNote: endpoint('POST v1/groups/{groupId}/candidates/{candidateId}/manager-notes', {
    body: type<{ note: string }>(),
  }),
  deleteManagerNote: endpoint(
    'DELETE v1/groups/{groupId}/candidates/{candidateId}/manager-notes/{noteId}',
  ),
  getNew: endpoint('GET v1/groups/{groupId}/candidates/new'),
  getCandidateInfo: endpoint('GET v1/groups/{groupId}/candidates/{candidateId}/info'),
  createMember: endpoint('POST v1/groups/{groupId}/candidates/{candidateId}/member', {
    body: type<object>(),
  }),
};

/** The applications of one candidate, and those for one shift. */
export const applicationEndpoints = {
  getOfCandidate: endpoint('GET v1/groups/{groupId}/candidates/{candidateId}/applications', {
    answer: GetCandidateApplicationsResponse,
  }),
  getAttachmentUrl: endpoint(
    'GET v1/groups/{groupId}/candidates/{candidateId}/applications/{applicationId}/attachments/{attachmentId}/url',
    { answer: type<string>() },
  ),
  getCandidatesOfEvent: endpoint('GET v1/groups/{groupId}/events/{eventId}/candidates', {
    answer: GetCandidateApplicationsResponse,
  }),
  getOfEvent: endpoint('GET v1/groups/{groupId}/events/{eventId}/applications', {
    answer: GetCandidateApplicationsResponse,
  }),
  getAttachmentUrlOfEvent: endpoint(
    'GET v1/groups/{groupId}/events/{eventId}/applications/{applicationId}/attachments/{attachmentId}/url',
    { answer: type<string>() },
  ),
};
