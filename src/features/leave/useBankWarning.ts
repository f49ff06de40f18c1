import { useRead } from '@/http/useRead';
import { leaveRequestsService } from '@/model/scheduling/leave/leaveRequestsService';

interface Asked {
  /** Its own amount does not count against it. */
  leaveRequestId?: string;
  memberId: string;
  typeId?: string;
  amountToWithdraw?: number;
}

/** What the service has to say when somebody takes more leave than there is. */
export function useBankWarning({ typeId = '', ...asked }: Asked): string | undefined {
  const { data } = useRead({
    ...leaveRequestsService.getBankWarning.query({ typeId, ...asked }),
    enabled: !!typeId,
  });
  return data?.warning;
}
