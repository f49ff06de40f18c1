import { useRef } from 'react';
import { isRefusal } from '@/http/HttpError';
import { useWrite } from '@/http/useWrite';
import { useAuthApi } from '@/model/account/AuthApi';
import { useCurrentAccount } from '@/model/account/SessionContext';

type NewPassword = { userName: string; newPassword: string };

/**
 * Gives an account a password. One whose answer was lost may count already: the service then refuses the
 * next, and a login with the former shows why.
 */
export function useSetPassword<Values extends NewPassword>(
  set: (values: Values) => Promise<unknown>,
  onDone?: (values: Values) => void,
) {
  const authApi = useAuthApi();
  const isSignedIn = !!useCurrentAccount();
  const lost = useRef<NewPassword>(undefined);

  const send = (values: Values, call: Promise<unknown>) =>
    call.catch((error: unknown) => {
      if (!isRefusal(error)) lost.current = values;
      throw error;
    });

  /** Signs in, but keeps nothing of that; nothing when the password is wrong. */
  const tryLogin = ({ userName, newPassword: password }: NewPassword) =>
    authApi.login({ userName, password, validateMfa: true }).catch((failure: unknown) => {
      if (isRefusal(failure)) return undefined;
      throw failure;
    });

  return useWrite<[Values], void>({
    mayRepeat: true,
    async write(values) {
      const { userName, newPassword } = values;
      const former = lost.current;
      await send(values, set(values)).catch(async (refusal: unknown) => {
        if (!isRefusal(refusal) || former?.userName !== userName) throw refusal;
        const tokens = await tryLogin(former);
        if (!tokens) {
          // It never counted. Wrong logins lock an account: there is no second one.
          lost.current = undefined;
          throw refusal;
        }
        const { newPassword: oldPassword } = former;
        if (newPassword === oldPassword) return;
        const bearer = isSignedIn ? undefined : tokens.accessToken;
        await send(values, authApi.editPassword({ oldPassword, newPassword }, bearer));
      });
      lost.current = undefined;
    },
    onDone: (_, values) => onDone?.(values),
  });
}
