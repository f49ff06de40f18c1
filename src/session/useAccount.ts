import { useMutation, useQuery } from '@tanstack/react-query';
import { accountService } from '@/model/account/accountService';
import type { CreateAccountRequest } from '@/model/account/endpoints';
import { useShowError } from './useShowError';

/** The account of an id, when one is given, and the creation of a new one. */
export function useAccount(accountId?: string) {
  const { data: account } = useQuery({
    queryKey: ['account', accountId],
    queryFn: () => accountService.get(accountId ?? ''),
    enabled: !!accountId,
  });
  const { mutateAsync: createAccount } = useMutation({
    mutationFn: (person: Omit<CreateAccountRequest, 'locale'>) =>
      accountService.create(
        person.password,
        person.fName,
        person.lName,
        person.email,
        person.phone,
      ),
    onError: useShowError(),
  });
  return { account, createAccount };
}
