/*
 * Reads and changes members, their notes, details and time banks. The searches among all members
 * go through `getMembers` and are put together from `everyone`, `light` and `byName`, where a
 * later spread overrides an earlier one; `getPage` adds the paging for the two paged lists.
 * `operation` serves where an endpoint can be called as it is. `reading` pairs an endpoint with a
 * function of its own where ids must be looked up, arguments converted or answers joined.
 */
import type { DateTime } from 'luxon';
import { reading } from '@/http/reading';
import { operation, send } from '@/http/service';
import { currentMemberId } from '@/http/tokenStore';
import { NUMBER_OF_MILLISECONDS_PER_MINUTE } from '@/model/time/units';
import { mapBy } from '@/model/collections/collections';
import { EntityStatus } from '../EntityStatus';
import { memberEndpoints } from './endpoints';
import { MemberInfo } from './MemberInfo';
import type { GetAllMembersRequest } from './memberLists';

/**
 * Sets the start, the size and the test for a next page alike, so that the three agree.
 */
const PAGE = 50;

/**
 * Spread first, so that a request can override a part of it, as `getRoles` does with
 * `includeEmployees`. Supervisors have no flag here; `getRoles` adds it.
 */
const everyone = {
  includeAdmins: true,
  includeManagers: true,
  includeEmployees: true,
  status: EntityStatus.Active,
} satisfies GetAllMembersRequest;
/**
 * Shared by the paged list, the whole list and the one by ids, so that they ask for the same form
 * of record.
 */
const light = { includeRelationships: false, simplified: true };
/**
 * Without `as const` the 1 would widen to `number`, which does not fit `1 | -1`.
 */
const byName = { lfNameLowerCase: 1 } as const;

export type MemberPageRequest = {
  /**
   * Counted from zero; without it the first page is meant.
   */
  pageParam?: number;
  searchQuery?: string;
  /** Only members of certain teams, positions or locations; its fields win over all others. */
  tsl?: GetAllMembersRequest;
};

const getMembers = operation(memberEndpoints.getAll);

/**
 * Fetches one page and tells the number of the next. Page 2 skips 2 * 50 = 100 members; if there
 * are 151, page 3 follows because 3 * 50 = 150 is less, and with 150 the list ends.
 */
async function getPage(
  { pageParam = 0, searchQuery, tsl }: MemberPageRequest,
  form: Pick<GetAllMembersRequest, 'includeRelationships' | 'simplified'>,
) {
  // `tsl` comes last, so its `q` replaces `searchQuery`. A `skip` or `take` in it would also
  // replace those given here, while the next page is still reckoned from `pageParam` and `PAGE`.
  const {
    data,
    included,
    total = 0,
  } = await getMembers({
    ...everyone,
    ...form,
    skip: pageParam * PAGE,
    take: PAGE,
    sort: byName,
    q: searchQuery,
    ...tsl,
  });
  const next = pageParam + 1;
  // Undefined marks the end, as infinite queries expect it. A missing `total` counts as 0 and
  // therefore ends the list too.
  return { data, included, nextPage: next * PAGE < total ? next : undefined };
}

/** The active members of the open company, and what belongs to one of them. */
export const memberService = {
  /** A page with the teams, positions and locations of its members. */
  getAll: reading(memberEndpoints.getAll, async (request: MemberPageRequest) => {
    const form = { includeRelationships: true, simplified: false };
    const { data: members, included = {}, nextPage } = await getPage(request, form);
    // Each kind of record that the answer leaves out becomes an empty list, so callers can join
    // without checks.
    const { teams = [], skills = [], locations = [] } = included;
    return { data: { members, teams, skills, locations }, nextPage };
  }),

  getAllSimplified: reading(memberEndpoints.getAll, async (request: MemberPageRequest) => {
    const { data, nextPage } = await getPage(request, light);
    return { data, nextPage };
  }),

  /** Everybody at once, to be searched on the device. */
  _getSimplified: reading(
    memberEndpoints.getAll,
    async () => (await getMembers({ ...everyone, ...light, take: 25_000, sort: byName })).data,
  ),

  /** Those of the given ids who are still there, at most 100. */
  getSimplified: async (request: Pick<GetAllMembersRequest, 'forMemberIds' | 'q'>) =>
    (await getMembers({ ...everyone, ...light, ...request, skip: 0, take: 100 })).data ?? [],

  /** Everybody with a role. */
  getRoles: reading(memberEndpoints.getAll, async () => {
    // Only one request is made, for at most 500 members, and it names no order.
    const { data } = await getMembers({
      ...everyone,
      includeSupervisors: true,
      includeEmployees: false,
      includeRelationships: true,
      skip: 0,
      take: 500,
    });
    return data;
  }),

  update: operation(memberEndpoints.update),
  /** Of somebody new the service may have nothing at all. */
  getInfo: reading(
    memberEndpoints.getInfo,
    async (memberId: string) =>
      (await send(memberEndpoints.getInfo, { params: { memberId } })) || new MemberInfo(),
  ),
  updateInfo: operation(memberEndpoints.updateInfo),
  // The `signal` lets the caller cancel the request once the picture is no longer wanted.
  getAvatarUrl: (memberId: string, avatarVersion: string, signal?: AbortSignal) =>
    send(
      memberEndpoints.getAvatarUrl,
      { params: { memberId }, query: { avatarVersion } },
      { signal },
    ),
  getManagers: operation(memberEndpoints.getManagers),
  getMemberFutureType: operation(memberEndpoints.getFutureType),
  getTimeBanks: operation(memberEndpoints.getTimeBanks),
  /** The hours planned in the week of the date. */
  getWorkingHours: reading(
    memberEndpoints.getWorkingHours,
    (memberId: string, dateInWeek: DateTime) =>
      send(memberEndpoints.getWorkingHours, {
        params: { memberId },
        query: {
          dateInWeek: dateInWeek.toMillis(),
          timeZoneOffset: dateInWeek.offset * NUMBER_OF_MILLISECONDS_PER_MINUTE,
        },
      }),
  ),

  /** The signed-in member's teams for a position. */
  getTeamsBySkillId: reading(memberEndpoints.getTeams, async (skillId: string) => {
    // The caller names only the position. The id is read at each call, so it belongs to whoever is
    // signed in at that moment.
    const memberId = (await currentMemberId()) ?? '';
    return send(memberEndpoints.getTeams, { params: { memberId, skillId } });
  }),
  /** The signed-in member's. */
  getLocations: reading(memberEndpoints.getLocations, async () => {
    // Looked up at each call, as in `getTeamsBySkillId`.
    const memberId = (await currentMemberId()) ?? '';
    return send(memberEndpoints.getLocations, { params: { memberId } });
  }),

  /** With their authors, where those are known. */
  getNotes: reading(memberEndpoints.getNotes, async (memberId: string) => {
    const { memberNotes, members } = await send(memberEndpoints.getNotes, { params: { memberId } });
    // Indexed once, so that the authors need not be searched for each note.
    const authors = mapBy(members, '_id');
    // The notes just received are changed in place. A note without an author's id is passed over,
    // and an id that is not in the index gives undefined, so callers must expect a missing author.
    for (const note of memberNotes)
      if (note.createdByMemberId) note.createdByMember = authors[note.createdByMemberId];
    return memberNotes;
  }),
  getClockingNotes: operation(memberEndpoints.getClockingNotes),
  // Takes the bare text and wraps it in the body that the endpoint declares, as `updateNote` does.
  createNote: (memberId: string, note: string) =>
    send(memberEndpoints.createNote, { params: { memberId }, body: { note } }),
  updateNote: (memberId: string, noteId: string, note: string) =>
    send(memberEndpoints.updateNote, { params: { memberId, noteId }, body: { note } }),
  deleteNote: operation(memberEndpoints.deleteNote),

  deleteAttachment: operation(memberEndpoints.deleteAttachment),
  archiveRequest: operation(memberEndpoints.requestArchive),
  resendGroupInvitation: operation(memberEndpoints.resendInvitation),
};
