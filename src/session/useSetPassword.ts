import { useRef } from 'react';
import { isRefusal } from '@/http/HttpError';
import { currentAccessToken } from '@/http/tokenStore';
import { useWrite } from '@/http/useWrite';
import { useAuthApi } from '@/model/account/AuthApi';

type NewPassword = { userName: string; newPassword: string };

/**
 * Gives an account a password, once also when the answer is lost on the way: whether it counts, a login
 * tells. One that the person has thought of since takes its place.
 */
export function useSetPassword<Values extends NewPassword>(
  set: (values: Values) => Promise<unknown>,
  onDone?: (values: Values) => void,
) {
  const authApi = useAuthApi();
  /** The last one first. */
  const sent = useRef<string[]>([]);

  /** Signs in with it, but keeps nothing of that; nothing when it is wrong. */
  const tryPassword = (userName: string, password: string) =>
    authApi.login({ userName, password, validateMfa: true }).catch((failure: unknown) => {
      if (isRefusal(failure)) return undefined;
      throw failure;
    });

  return useWrite<[Values], unknown>({
    write(values) {
      sent.current.unshift(values.newPassword);
      return set(values);
    },
    async findAnswer({ userName, newPassword }) {
      for (const oldPassword of sent.current) {
        const tokens = await tryPassword(userName, oldPassword);
        if (!tokens) continue;
        if (oldPassword === newPassword) return tokens;
        sent.current = [newPassword, oldPassword];
        const isSignedIn = !!(await currentAccessToken());
        await authApi.editPassword(
          { oldPassword, newPassword },
          isSignedIn ? undefined : tokens.accessToken,
        );
        return tokens;
      }
      return undefined;
    },
    idOf: ({ userName }) => userName,
    onDone: (_, values) => onDone?.(values),
  });
}
