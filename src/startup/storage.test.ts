import { storage } from './storage';

jest.mock('@/platform/deviceStore', () => ({
  deviceStore: { get: (key: string) => ({ tokens: '{"accessToken', skipModal: 'null' })[key] },
}));

it('takes what cannot be read for absent', () => {
  expect(storage.getMap('tokens')).toBeUndefined();
  expect(storage.getMap('skipModal')).toBeUndefined();
});
