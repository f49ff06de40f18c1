import { accountService } from '@/model/account/accountService';
import { useRead } from '@/http/useRead';

/** The account of an id, when one is given. */
export function useAccount(accountId?: string) {
  const { data: account, ...read } = useRead({
    queryKey: ['account', accountId],
    queryFn: () => accountService.get(accountId ?? ''),
    enabled: !!accountId,
  });
  return { account, read };
}
