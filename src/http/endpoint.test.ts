import { fillPath, toAddress } from './endpoint';

it('keeps every value within its own segment', () => {
  expect(
    fillPath('v1/groups/{groupId}/events/{eventId}', { groupId: 'a/../b?c', eventId: 'é#' }),
  ).toBe('v1/groups/a%2F..%2Fb%3Fc/events/%C3%A9%23');
});

it.each(['', '.', '..'])('refuses the segment "%s"', (groupId) => {
  expect(() => toAddress('v1/groups/{groupId}', { groupId })).toThrow('groupId');
});
