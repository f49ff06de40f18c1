import { keepPreviousData } from '@tanstack/react-query';
import { useRead } from '@/http/useRead';
import { applicablePremiumsQuery, listPremiums, type PremiumsOfShift } from './shiftPremiums';

/** The premiums that a shift in a form can have, and which of them it has. */
export function usePremiums(shift: PremiumsOfShift) {
  const before = useRead(applicablePremiumsQuery(shift.former));
  const now = useRead({
    ...applicablePremiumsQuery(shift.next),
    // Nothing flickers while somebody tries other hours.
    placeholderData: keepPreviousData,
  });
  return {
    choices: listPremiums(shift, [before.data, now.data]),
    read: {
      isLoading: before.isLoading || now.isLoading,
      error: before.error ?? now.error,
      refresh: async () => {
        await Promise.all([before.refresh(), now.refresh()]);
      },
    },
  };
}
