/*
 * Declares the requests about members as data: method and path, the types of query and body, and
 * the form of the answer. `memberService`, `MembersApi` and `MemberInfoApi` turn the entries into
 * calls, so a path or a field is changed here and the callers are checked against it by the
 * compiler. An answer given as a class, such as `MemberInfo`, offers its getters to the callers.
 * One given by `type<...>()` exists for the compiler alone, since type arguments are gone at run
 * time.
 */
import { endpoint, type } from '@/http/endpoint';
import type { Json } from '@/http/Json';
import { Location } from '../Location';
import { Member } from '../Member';
import type { MemberFutureType } from '../MemberFutureChanges';
import { Team } from '../Team';
import { GetAllMembersResponse, type GetAllMembersRequest } from './memberLists';
import { MemberClockingNotesResponse } from './MemberClockingNotesResponse';
import { MemberInfo } from './MemberInfo';
import { MemberNotesResponse } from './MemberNote';
import { GetMemberTypesResponse, type MemberType } from './MemberType';
import { MemberWithFutureChanges } from './MemberWithRelations';

/** What may be changed of a member; only the changed fields travel. */
export type MemberChanges = Partial<
  Pick<
    Member,
    | 'code'
    | 'comChannels'
    | 'email'
    | 'fName'
    | 'gender'
    | 'hiringDate'
    | 'hourlyWage'
    | 'isAdmin'
    | 'lName'
    | 'locale'
    | 'locationIds'
    | 'managedTeamIds'
    | 'maxHoursPerPayPeriod'
    | 'maxHoursPerWeek'
    | 'skillIds'
    | 'supervisedTeamIds'
    | 'teamIds'
    | 'typeId'
  >
> & { phone?: string };

/** Asks for a copy of what the service knows about the member. */
export type MemberDataRequest = { contactEmail: string };

/**
 * `birthday` is taken out first because in `MemberInfo` it is a getter that gives a `DateTime`.
 * Without the `Omit`, the intersection would ask for a value that is a `DateTime` and a string at
 * once, which nobody could supply. As all fields are optional, a change may consist of
 * `homeAddress` alone.
 */
export type MemberInfoChanges = Partial<Omit<MemberInfo, 'birthday'>> & {
  /** Beside `birthdayAt`: the same day and time of day in the device's zone, as ISO text. */
  birthday?: string;
};

/** A member's leave by the id of its type, in the type's unit. */
export type MemberTimeBanks = Record<string, { totalBank: number; approvedHoursInFuture: number }>;

/**
 * Shared by `addType` and `updateType`. All fields are optional, so an update can send the
 * `status` alone, but the compiler will not point out a field that is left out when a type is
 * added.
 */
const typeChanges = type<Partial<Json<MemberType>>>();

/**
 * The names in braces are the keys that callers give as `params`, such as `memberId` and `noteId`,
 * so renaming one affects every caller that sends it. Callers in `memberService` and `MembersApi`
 * give no `groupId`. `getAll` is a POST although it only reads, because its filters travel in the
 * body. An answer in brackets, such as `[Team]`, is a list of that class. Some entries share a
 * path and differ only by method, as `getTypes` and `addType` do. For `getWorkingHours`,
 * `memberService` gives both numbers in milliseconds.
 */
export const memberEndpoints = {
  getAll: endpoint('POST v1/groups/{groupId}/members/get', {
    body: type<GetAllMembersRequest>(),
    answer: GetAllMembersResponse,
  }),
  get: endpoint('GET v1/groups/{groupId}/members/{memberId}', {
    query: type<{ includeRelationships: boolean; includeFutureChanges: boolean }>(),
    answer: MemberWithFutureChanges,
  }),
  update: endpoint('PATCH v1/groups/{groupId}/members/{memberId}', {
    body: type<MemberChanges>(),
    answer: Member,
  }),
  getTypes: endpoint('GET v1/groups/{groupId}/members/types', {
    query: type<{ withDeleted?: boolean }>(),
    answer: GetMemberTypesResponse,
  }),
  getInfo: endpoint('GET v1/groups/{groupId}/members/{memberId}/info', { answer: MemberInfo }),
  updateInfo: endpoint('PATCH v1/groups/{groupId}/members/{memberId}/info', {
    body: type<MemberInfoChanges>(),
    answer: MemberInfo,
  }),
  getFutureType: endpoint('GET v1/groups/{groupId}/members/{memberId}/status/future', {
    /** Null while no change is planned. */
    answer: type<MemberFutureType | null>(),
  }),
  /** Whoever is in the path, the signed-in member's teams for that position. */
  getTeams: endpoint('GET v1/groups/{groupId}/members/{memberId}/teams/{skillId}', {
    answer: [Team],
  }),
  /** Whoever is in the path, the signed-in member's. */
  getLocations: endpoint('GET v1/groups/{groupId}/members/{memberId}/locations', {
    answer: [Location],
  }),
  getManagers: endpoint('GET v1/groups/{groupId}/members/{memberId}/managers', {
    answer: [Member],
  }),
  getTimeBanks: endpoint('GET v1/groups/{groupId}/members/{memberId}/banks', {
    answer: type<MemberTimeBanks>(),
  }),
  getWorkingHours: endpoint('GET v1/groups/{groupId}/members/{memberId}/workinghours', {
    query: type<{ dateInWeek: number; timeZoneOffset: number }>(),
    answer: type<number>(),
  }),
  getAvatarUrl: endpoint('GET v1/groups/{groupId}/members/{memberId}/avatar-url', {
    query: type<{ avatarVersion: string }>(),
    answer: type<string>(),
  }),
  /** The form's part "file" is the picture. */
  uploadAvatar: endpoint('POST v1/groups/{groupId}/files/members/{memberId}/upload/avatar', {
    body: type<FormData>(),
  }),
  getNotes: endpoint('GET v1/groups/{groupId}/members/{memberId}/notes', {
    answer: MemberNotesResponse,
  }),
  getClockingNotes: endpoint('GET v1/groups/{groupId}/members/{memberId}/notes/clocking', {
    answer: MemberClockingNotesResponse,
  }),
  createNote: endpoint('POST v1/groups/{groupId}/members/{memberId}/notes', {
    body: type<{ note: string }>(),
  }),
  updateNote: endpoint('PATCH v1/groups/{groupId}/members/{memberId}/notes/{noteId}', {
    body: type<{ note: string }>(),
  }),
  deleteNote: endpoint('DELETE v1/groups/{groupId}/members/{memberId}/notes/{noteId}'),
  requestArchive: endpoint('POST v1/groups/{groupId}/members/{memberId}/archive/request', {
    body: type<{ note: string }>(),
  }),
  resendInvitation: endpoint('POST v1/groups/{groupId}/members/{memberId}/send-group-invitation'),
  requestData: endpoint('POST v1/groups/{groupId}/members/data-request', {
    body: type<MemberDataRequest>(),
  }),
  deleteAttachment: endpoint(
    'DELETE v1/groups/{groupId}/members/{memberId}/attachments/{attachmentId}',
  ),
  addType: endpoint('POST v1/groups/{groupId}/members/types', { body: typeChanges }),
  updateType: endpoint('PATCH v1/groups/{groupId}/members/types/{typeId}', { body: typeChanges }),
  deleteType: endpoint('DELETE v1/groups/{groupId}/members/types/{typeId}'),
};
