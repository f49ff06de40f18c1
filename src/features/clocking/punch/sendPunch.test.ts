import { deserialize } from '@/http/deserialize';
import { ClockInResponse } from '@/model/scheduling/clocking/ClockingResponse';
import {
  type DevicePosition,
  PositionError,
  type PositionFailure,
} from '@/platform/DevicePosition';
import { clockingService } from '../clockingService';
import { geolocationService } from '../geolocationService';
import { sendPunch } from './sendPunch';

jest.mock('../clockingService', () => ({
  clockingService: { dryRunClockIn: jest.fn(), clockIn: jest.fn() },
}));
jest.mock('../geolocationService', () => ({ geolocationService: { getLocation: jest.fn() } }));

const here = { coords: { latitude: 45.5, longitude: -73.5, accuracy: 5 }, timestamp: 1 };
const denied = { code: PositionError.PERMISSION_DENIED, message: 'permission denied' };

it.each<[string, DevicePosition | PositionFailure, string, unknown[][]]>([
  ['is found where the service asks for it', here, 'punched', [['bar', 5, undefined, here]]],
  ['is asked for once only', denied, 'unlocated', []],
])('a position that nobody had looked for %s', async (_, found, state, punches) => {
  const { clockIn, dryRunClockIn } = jest.mocked(clockingService);
  clockIn.mockReset();
  dryRunClockIn.mockImplementation(async (_id, _at, place) =>
    deserialize(ClockInResponse, {
      event: { _id: 'bar' },
      problems: place === here ? [] : [{ type: 'GEO_LOCATION_REQUIRED' }],
    }),
  );
  jest.mocked(geolocationService.getLocation).mockResolvedValue(found);
  const result = await sendPunch({ kind: 'in', eventId: 'bar', at: 5, place: undefined });
  expect(result.state).toBe(state);
  expect(clockIn.mock.calls).toEqual(punches);
});
