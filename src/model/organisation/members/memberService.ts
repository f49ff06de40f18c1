import type { DateTime } from 'luxon';
import { httpClient } from '@/http/httpClients';
import { currentMemberId } from '@/http/tokenStore';
import { NUMBER_OF_MILLISECONDS_PER_MINUTE } from '@/model/time/units';
import { mapBy } from '../collections';
import { EntityStatus } from '../EntityStatus';
import { groupPath } from '../groupPath';
import { type MemberChanges, memberEndpoints, type MemberInfoChanges } from './endpoints';
import type { GetAllMembersRequest } from './memberLists';

const PAGE = 50;

const everyone = {
  includeAdmins: true,
  includeManagers: true,
  includeEmployees: true,
  status: EntityStatus.Active,
} satisfies GetAllMembersRequest;
const light = { includeRelationships: false, simplified: true };
const byName = { lfNameLowerCase: 1 } as const;

type PageRequest = {
  pageParam?: number;
  searchQuery?: string;
  /** Only members of certain teams, positions or locations; its fields win over all others. */
  tsl?: GetAllMembersRequest;
};

const getMembers = async (body: GetAllMembersRequest) =>
  httpClient.send(memberEndpoints.getAll, { params: await groupPath(), body });

async function getPage(
  { pageParam = 0, searchQuery, tsl }: PageRequest,
  form: Pick<GetAllMembersRequest, 'includeRelationships' | 'simplified'>,
) {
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
  return { data, included, nextPage: next * PAGE < total ? next : undefined };
}

const ofMember = async (memberId: string) => ({
  params: { ...(await groupPath()), memberId },
});
const ofCurrentMember = async () => ofMember((await currentMemberId()) ?? '');

/** The active members of the open company, and what belongs to one of them. */
export const memberService = {
  /** A page with the teams, positions and locations of its members. */
  async getAll(request: PageRequest) {
    const form = { includeRelationships: true, simplified: false };
    const { data: members, included = {}, nextPage } = await getPage(request, form);
    const { teams = [], skills = [], locations = [] } = included;
    return { data: { members, teams, skills, locations }, nextPage };
  },

  async getAllSimplified(request: PageRequest) {
    const { data, nextPage } = await getPage(request, light);
    return { data, nextPage };
  },

  /** Everybody at once, to be searched on the device. */
  _getSimplified: async () =>
    (await getMembers({ ...everyone, ...light, take: 25_000, sort: byName })).data,

  /** Those of the given ids who are still there, at most 100. */
  getSimplified: async (request: Pick<GetAllMembersRequest, 'forMemberIds' | 'q'>) =>
    (await getMembers({ ...everyone, ...light, ...request, skip: 0, take: 100 })).data ?? [],

  /** Administrators and managers. */
  getRoles: async () =>
    (
      await getMembers({
        ...everyone,
        includeEmployees: false,
        includeRelationships: true,
        skip: 0,
        take: 500,
      })
    ).data,

  update: async (memberId: string, body: MemberChanges) =>
    httpClient.send(memberEndpoints.update, { ...(await ofMember(memberId)), body }),

  getInfo: async (memberId: string) =>
    httpClient.send(memberEndpoints.getInfo, await ofMember(memberId)),
  updateInfo: async (memberId: string, body: MemberInfoChanges) =>
    httpClient.send(memberEndpoints.updateInfo, { ...(await ofMember(memberId)), body }),

  getAvatarUrl: async (memberId: string, avatarVersion: string, signal?: AbortSignal) => {
    const call = { ...(await ofMember(memberId)), query: { avatarVersion } };
    return httpClient.send(memberEndpoints.getAvatarUrl, call, { signal });
  },
  getManagers: async (memberId: string) =>
    httpClient.send(memberEndpoints.getManagers, await ofMember(memberId)),
  getMemberFutureType: async (memberId: string) =>
    httpClient.send(memberEndpoints.getFutureType, await ofMember(memberId)),
  getTimeBanks: async (memberId: string) =>
    httpClient.send(memberEndpoints.getTimeBanks, await ofMember(memberId)),
  /** The hours planned in the week of the date. */
  getWorkingHours: async (memberId: string, dateInWeek: DateTime) =>
    httpClient.send(memberEndpoints.getWorkingHours, {
      ...(await ofMember(memberId)),
      query: {
        dateInWeek: dateInWeek.toMillis(),
        timeZoneOffset: dateInWeek.offset * NUMBER_OF_MILLISECONDS_PER_MINUTE,
      },
    }),

  /** The signed-in member's teams for a position. */
  async getTeamsBySkillId(skillId: string) {
    const { params } = await ofCurrentMember();
    return httpClient.send(memberEndpoints.getTeams, { params: { ...params, skillId } });
  },
  /** The signed-in member's. */
  getLocations: async () => httpClient.send(memberEndpoints.getLocations, await ofCurrentMember()),

  /** With their authors, where those are known. */
  async getNotes(memberId: string) {
    const call = await ofMember(memberId);
    const { memberNotes, members } = await httpClient.send(memberEndpoints.getNotes, call);
    const authors = mapBy(members, '_id');
    for (const note of memberNotes)
      if (note.createdByMemberId) note.createdByMember = authors[note.createdByMemberId];
    return memberNotes;
  },
  getClockingNotes: async (memberId: string) =>
    httpClient.send(memberEndpoints.getClockingNotes, await ofMember(memberId)),
  createNote: async (memberId: string, note: string) =>
    httpClient.send(memberEndpoints.createNote, { ...(await ofMember(memberId)), body: { note } }),
  async updateNote(memberId: string, noteId: string, note: string) {
    const { params } = await ofMember(memberId);
    const call = { params: { ...params, noteId }, body: { note } };
    return httpClient.send(memberEndpoints.updateNote, call);
  },
  async deleteNote(memberId: string, noteId: string) {
    const { params } = await ofMember(memberId);
    return httpClient.send(memberEndpoints.deleteNote, { params: { ...params, noteId } });
  },

  async deleteAttachment(memberId: string, attachmentId: string) {
    const { params } = await ofMember(memberId);
    return httpClient.send(memberEndpoints.deleteAttachment, {
      params: { ...params, attachmentId },
    });
  },
  archiveRequest: async (memberId: string, body: { note: string }) =>
    httpClient.send(memberEndpoints.requestArchive, { ...(await ofMember(memberId)), body }),
  resendGroupInvitation: async (memberId: string) =>
    httpClient.send(memberEndpoints.resendInvitation, await ofMember(memberId)),
};
