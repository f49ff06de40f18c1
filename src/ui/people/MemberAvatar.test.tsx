import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Image } from 'react-native';
import { queryClient } from '@/http/queryClient';
import { memberService } from '@/model/organisation/members/memberService';
import { MemberAvatar } from './MemberAvatar';

const getAvatarUrl = jest.spyOn(memberService, 'getAvatarUrl');
const ana = { _id: 'ana', avatarVersion: '1', fName: 'Ana', lName: 'Roy' };
const ben = { _id: 'ben', avatarVersion: '1', fName: 'Ben' };

const avatars = (...members: (typeof ana | typeof ben)[]) => (
  <QueryClientProvider client={queryClient}>
    {members.map((member, i) => (
      <MemberAvatar key={i} member={member} />
    ))}
  </QueryClientProvider>
);
const pictures = () => screen.UNSAFE_queryAllByType(Image).map(({ props }) => props.source.uri);
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 10)));

afterEach(() => queryClient.clear());

it('asks once for a picture, and never shows it for somebody else', async () => {
  let answerForAna: (url: string) => void = () => undefined;
  getAvatarUrl.mockImplementation((id) =>
    id === 'ana' ? new Promise((resolve) => (answerForAna = resolve)) : Promise.resolve('/ben'),
  );
  const { rerender } = render(avatars(ana, ana));
  await settle();
  expect(getAvatarUrl).toHaveBeenCalledTimes(1);

  rerender(avatars(ben));
  await settle();
  answerForAna('/ana');
  await settle();
  expect(pictures()).toEqual(['/ben']);

  getAvatarUrl.mockRejectedValue(new Error('down'));
  rerender(avatars({ ...ben, avatarVersion: '2' }));
  expect(pictures()).toEqual([]);
  await settle();
  expect(pictures()).toEqual([]);
});

it('shows the initials in place of a picture that cannot be loaded', async () => {
  getAvatarUrl.mockResolvedValue('/gone');
  render(avatars(ana));
  fireEvent(await waitFor(() => screen.UNSAFE_getByType(Image)), 'error');
  expect(pictures()).toEqual([]);
  expect(screen.getByText('AR', { includeHiddenElements: true })).toBeTruthy();
});

it('shows the initials that there are', () => {
  render(<MemberAvatar member={{ _id: 'ben', fName: 'Ben', lName: null }} />);
  expect(screen.getByText('B', { includeHiddenElements: true })).toBeTruthy();
});
