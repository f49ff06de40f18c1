import { endpoint, type } from '@/http/endpoint';
import { Qualification, QualificationCategory } from '../Qualification';
import { GetMemberQualificationsResponse } from './MemberQualification';

/** The ids are empty texts where a shift has no team or position. */
export type GetApplicableQualificationsRequest = {
  teamId: string;
  skillId: string;
  locationId?: string;
};

export class GetApplicableQualificationsResponse {
  static nested = { qualifications: Qualification, categories: QualificationCategory };

  qualifications!: Qualification[];
  categories!: QualificationCategory[];
}

export const qualificationEndpoints = {
  getApplicable: endpoint('POST v1/groups/{groupId}/qualifications/applicable', {
    body: type<GetApplicableQualificationsRequest>(),
    answer: GetApplicableQualificationsResponse,
  }),
  getAll: endpoint('GET v1/groups/{groupId}/qualifications', { query: type<object>() }),
  create: endpoint('POST v1/groups/{groupId}/qualifications', { body: type<object>() }),
  update: endpoint('PATCH v1/groups/{groupId}/qualifications/{qualificationId}', {
    body: type<object>(),
  }),
  deleteOne: endpoint('DELETE v1/groups/{groupId}/qualifications/{qualificationId}'),
  getTemplate: endpoint('GET v1/groups/{groupId}/qualifications/template'),
  getCategories: endpoint('GET v1/groups/{groupId}/qualifications/categories'),
};

export const memberQualificationEndpoints = {
  get: endpoint('GET v1/groups/{groupId}/members/{memberId}/qualifications', {
    answer: GetMemberQualificationsResponse,
  }),
  getOfAllMembers: endpoint('POST v1/groups/{groupId}/members/qualifications/get', {
    body: type<object>(),
  }),
  add: endpoint('POST v1/groups/{groupId}/members/{memberId}/qualifications', {
    body: type<object>(),
  }),
  update: endpoint(
    'PATCH v1/groups/{groupId}/members/{memberId}/qualifications/{memberQualificationId}',
    { body: type<{ fromDate: number; toDate: number }>() },
  ),
  remove: endpoint(
    'DELETE v1/groups/{groupId}/members/{memberId}/qualifications/{memberQualificationId}',
  ),
};
