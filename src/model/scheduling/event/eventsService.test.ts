import { DateTime } from 'luxon';
import { httpClient } from '@/http/httpClients';
import { eventsService } from './eventsService';

const request = jest.spyOn(httpClient.transport, 'request');

jest.mock('@/http/tokenStore', () => ({
  ...jest.requireActual('@/http/tokenStore'),
  currentGroupId: async () => 'g',
}));

it.each([
  ['an ordinary week', '2027-01-10', -5],
  ['the week that begins with a change', '2027-11-07', -5],
  ['the week that ends with one', '2027-11-01', -4],
])('counts the days of %s as their clocks do', async (_, first, hours) => {
  request.mockResolvedValue({ dayStatuses: {} });
  const from = DateTime.fromISO(first, { zone: 'America/Toronto' });
  await eventsService.getDayStatuses(from, from.plus({ weeks: 1 }), {});
  expect(request.mock.lastCall?.[0].data).toMatchObject({ timeZoneOffset: hours * 3_600_000 });
});
