import { act, renderHook } from '@testing-library/react-native';
import { HttpError } from '@/http/HttpError';
import { useSetPassword } from './useSetPassword';

/** An account that wants its present password, and counts the wrong logins that will lock it. */
const mockAccount = {
  password: 'first',
  wrongLogins: 0,
  async editPassword({ oldPassword, newPassword }: { oldPassword: string; newPassword: string }) {
    if (oldPassword !== this.password) throw new HttpError('Not your password', 400, {});
    this.password = newPassword;
  },
  async login({ password }: { password: string }) {
    if (password === this.password) return { accessToken: '' };
    this.wrongLogins += 1;
    throw new HttpError('Wrong password', 401, {});
  },
};
jest.mock('@/model/account/AuthApi', () => ({ useAuthApi: () => mockAccount }));

beforeEach(() => Object.assign(mockAccount, { password: 'first', wrongLogins: 0 }));

type Press = [oldPassword: string, newPassword: string, line?: 'unsent' | 'unheard'];

it.each<[what: string, presses: Press[], password: string, wrongLogins: number]>([
  [
    'takes the place of one that counts though no answer came',
    [
      ['first', 'second', 'unheard'],
      ['first', 'third'],
    ],
    'third',
    0,
  ],
  [
    'is known to count when it is sent again',
    [
      ['first', 'second', 'unheard'],
      ['first', 'second'],
    ],
    'second',
    0,
  ],
  [
    'that never arrived is sent again',
    [
      ['first', 'second', 'unsent'],
      ['first', 'second'],
    ],
    'second',
    0,
  ],
  [
    'locks no account, however often the present one is wrong',
    [['first', 'second', 'unsent'], ...Array<Press>(5).fill(['furst', 'second'])],
    'first',
    1,
  ],
])('a new password %s', async (_, presses, password, wrongLogins) => {
  let line: Press[2];
  const { result } = renderHook(() =>
    useSetPassword(
      async (values: { userName: string; oldPassword: string; newPassword: string }) => {
        if (line === 'unsent') throw new HttpError('');
        await mockAccount.editPassword(values);
        if (line === 'unheard') throw new HttpError('');
      },
    ),
  );
  let failure: unknown;
  for (const [oldPassword, newPassword, next] of presses) {
    line = next;
    await act(async () => {
      failure = await result.current.run({ userName: 'liam', oldPassword, newPassword });
    });
  }
  expect(mockAccount).toMatchObject({ password, wrongLogins });
  if (password === 'first') expect(failure).toMatchObject({ message: 'Not your password' });
  else expect(failure).toBeUndefined();
});
