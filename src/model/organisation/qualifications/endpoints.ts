/*
 * Declares the requests for qualifications, and for members holding them, with the types of what
 * goes out and the classes of what comes back. The API classes turn these entries into calls, and
 * the type of each call follows from its entry. Names in braces are the path parameters, with
 * `groupId` in every address.
 */
import { endpoint, type } from '@/http/endpoint';
import type { Json } from '@/http/Json';
import type { ListQuery } from '../listQuery';
import { Location } from '../Location';
import { Member } from '../Member';
import { Qualification, QualificationCategory } from '../Qualification';
import { Skill } from '../Skill';
import { Team } from '../Team';
import {
  GetMemberQualificationsResponse,
  GetMembersQualificationsResponse,
  type MemberQualification,
} from './MemberQualification';

/** The ids are empty texts where a shift has no team or position. */
export type GetApplicableQualificationsRequest = {
  teamId: string;
  skillId: string;
  /**
   * May be left out, whereas the team and the skill have to be given even when they are empty.
   */
  locationId?: string;
};

export class GetApplicableQualificationsResponse {
  /**
   * Names the record class behind each list, under the same key as the field, so a new list needs
   * an entry in both places.
   */
  static nested = { qualifications: Qualification, categories: QualificationCategory };

  /**
   * Begun empty, so readers can go through the list without a check.
   */
  qualifications: Qualification[] = [];
  categories: QualificationCategory[] = [];
}

export class GetQualificationCategoriesResponse {
  static nested = { categories: QualificationCategory };

  categories: QualificationCategory[] = [];
}

/** Qualifications with all that they name and the members who hold them. */
export class GetQualificationsResponse {
  /**
   * Takes over only the class names of the smaller answer; its fields are not inherited and so are
   * declared again below.
   */
  static nested = {
    ...GetApplicableQualificationsResponse.nested,
    teams: Team,
    skills: Skill,
    locations: Location,
    members: Member,
  };

  qualifications: Qualification[] = [];
  categories: QualificationCategory[] = [];
  teams: Team[] = [];
  skills: Skill[] = [];
  locations: Location[] = [];
  members: Member[] = [];
}

/** Lists of ids travel as one text, with commas. */
type QualificationsQuery = ListQuery & {
  /**
   * `QualificationsApi.getAll` does the joining, so its callers still pass arrays.
   */
  teamIds?: string;
  skillIds?: string;
  locationIds?: string;
};
/**
 * Serves creating as well as changing, so the compiler asks for no field, not even for a new
 * qualification.
 */
export type UpdateQualificationRequest = Partial<Json<Qualification>>;

export type GetMembersQualificationsRequest = { skip: number; take: number };
export type AddMemberQualificationsRequest = Partial<
  Pick<MemberQualification, 'qualificationId' | 'fromDate' | 'toDate'>
>;
/**
 * Both dates are required, unlike when adding: whoever moves one end has to send the other too.
 */
export type UpdateMemberQualificationRequest = { fromDate: number; toDate: number };

/**
 * Entries without `answer` name no class for what comes back. `getApplicable` only reads, yet is a
 * POST, as its ids travel in a body.
 */
export const qualificationEndpoints = {
  getApplicable: endpoint('POST v1/groups/{groupId}/qualifications/applicable', {
    body: type<GetApplicableQualificationsRequest>(),
    answer: GetApplicableQualificationsResponse,
  }),
  getAll: endpoint('GET v1/groups/{groupId}/qualifications', {
    query: type<QualificationsQuery>(),
    answer: GetQualificationsResponse,
  }),
  create: endpoint('POST v1/groups/{groupId}/qualifications', {
    body: type<UpdateQualificationRequest>(),
  }),
  update: endpoint('PATCH v1/groups/{groupId}/qualifications/{qualificationId}', {
    body: type<UpdateQualificationRequest>(),
  }),
  deleteOne: endpoint('DELETE v1/groups/{groupId}/qualifications/{qualificationId}'),
  getTemplate: endpoint('GET v1/groups/{groupId}/qualifications/template'),
  getCategories: endpoint('GET v1/groups/{groupId}/qualifications/categories', {
    answer: GetQualificationCategoriesResponse,
  }),
};

/**
 * Two kinds of id meet here: `memberQualificationId` in an address is the record of one member
 * holding something, while `qualificationId` in the body of `add` is the thing held.
 */
export const memberQualificationEndpoints = {
  get: endpoint('GET v1/groups/{groupId}/members/{memberId}/qualifications', {
    answer: GetMemberQualificationsResponse,
  }),
  getOfAllMembers: endpoint('POST v1/groups/{groupId}/members/qualifications/get', {
    body: type<GetMembersQualificationsRequest>(),
    answer: GetMembersQualificationsResponse,
  }),
  add: endpoint('POST v1/groups/{groupId}/members/{memberId}/qualifications', {
    body: type<AddMemberQualificationsRequest>(),
  }),
  update: endpoint(
    'PATCH v1/groups/{groupId}/members/{memberId}/qualifications/{memberQualificationId}',
    { body: type<UpdateMemberQualificationRequest>() },
  ),
  remove: endpoint(
    'DELETE v1/groups/{groupId}/members/{memberId}/qualifications/{memberQualificationId}',
  ),
};
