import { HttpClient } from '@/http/HttpClient';
import { SupportApi } from './SupportApi';

const httpClient = new HttpClient();
const request = jest.spyOn(httpClient.transport, 'request');
const api = new SupportApi(httpClient, 'https://api', {});

it.each([
  [{ id: { data: [0, 15, 255] } }, '000fff'],
  ['000fff', '000fff'],
  [undefined, undefined],
])('reads the id %j of a configuration as %j', async (_id, expected) => {
  request.mockResolvedValue({ config: { _id, isActive: true } });
  const { config } = await api.getGroupIntegrationConfigurations('g');
  expect(config).toEqual({ _id: expected, isActive: true });
});

it('tells who made a change, where that is known', async () => {
  request.mockResolvedValue({
    members: [{ _id: 'm', fName: 'Ana', lName: 'Roy' }],
    updateLogs: [{ updatedBy: 'm' }, { updatedBy: 'gone' }],
  });
  const { updateLogs } = await api.getUpdateLogs('g', 'shift');
  expect(updateLogs.map((log) => log.updatedByMember?.fullName)).toEqual(['Ana Roy', undefined]);
});
