/*
 * Checks what the service sends and how it shapes the answers, with a mocked transport beneath the
 * real client.
 */
import { DateTime } from 'luxon';
import { httpClient } from '@/http/httpClients';
import { memberService } from './memberService';

const request = jest.spyOn(httpClient.transport, 'request');

// Jest moves this call above the imports, so the service is loaded with the fixed ids and needs no
// signed-in member.
jest.mock('@/http/tokenStore', () => ({
  ...jest.requireActual('@/http/tokenStore'),
  currentGroupId: async () => 'g',
  currentMemberId: async () => 'me',
}));

// The rows stand at the edges of a page of 50: a total of 50 ends the list, while 51 leaves one
// member for page 1. Page 2 skips 100, and with 151 members one is left for page 3. Without a
// total there is no next page.
it.each([
  { page: undefined, total: 50, skip: 0, nextPage: undefined },
  { page: 0, total: 51, skip: 0, nextPage: 1 },
  { page: 2, total: 151, skip: 100, nextPage: 3 },
  { page: 0, total: undefined, skip: 0, nextPage: undefined },
])('asks for page $page of $total members and names the next', async (row) => {
  request.mockResolvedValue({ data: [], total: row.total });
  // `q` competes with the `searchQuery` "ana" here, and must be the one that is sent.
  const tsl = { forTeamIds: ['t'], q: 'wins' };
  const answer = await memberService.getAll({ pageParam: row.page, searchQuery: 'ana', tsl });
  expect(answer.nextPage).toBe(row.nextPage);
  expect(request.mock.lastCall?.[0].data).toMatchObject({ skip: row.skip, take: 50, ...tsl });
});

it('gives notes their authors, where those are known', async () => {
  // One author is known, one is not among the members, and one note names nobody.
  request.mockResolvedValue({
    members: [{ _id: 'm', fName: 'Ana', lName: 'Roy' }],
    memberNotes: [{ createdByMemberId: 'm' }, { createdByMemberId: 'gone' }, {}],
  });
  const notes = await memberService.getNotes('n');
  expect(notes.map(({ createdByMember }) => createdByMember?.fullName)).toEqual([
    'Ana Roy',
    undefined,
    undefined,
  ]);
});

it('tells how far the week is from UTC', async () => {
  request.mockResolvedValue(37.5);
  // In January Toronto is five hours behind UTC, which makes -18,000,000 milliseconds.
  const winter = DateTime.fromISO('2025-01-06T12:00', { zone: 'America/Toronto' });
  await memberService.getWorkingHours('m', winter);
  expect(request.mock.lastCall?.[0].params).toEqual({
    dateInWeek: winter.toMillis(),
    timeZoneOffset: -5 * 3_600_000,
  });
});
