import { accountService } from '@/model/account/accountService';
import { useRead } from '@/http/useRead';
import { useCurrentAccount } from '@/model/account/SessionContext';

/** The account of an id, when one is given. */
export function useAccount(accountId?: string) {
  const own = useCurrentAccount();
  const { data: account, ...read } = useRead({
    ...accountService.get.query(accountId ?? ''),
    enabled: !!accountId,
    // One's own is known from the start.
    placeholderData: own?._id === accountId ? own : undefined,
  });
  return { account, read };
}
