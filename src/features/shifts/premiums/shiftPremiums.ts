import { queryClient, staysFresh } from '@/http/queryClient';
import type { EventPremium } from '@/model/scheduling/clocking/EventPremium';
import {
  chosenOf,
  choosePremiums,
  type PremiumDecisions,
} from '@/model/scheduling/premium/choosePremiums';
import type { PremiumEventCharacteristics } from '@/model/scheduling/premium/endpoints';
import { premiumsApi } from '@/model/scheduling/premium/premiumsApi';
import { isSameValue } from '@/ui/form/isSameValue';

const { getApplicable } = premiumsApi;

type Question = PremiumEventCharacteristics | undefined;

/** A shift whose premiums are put together in a form. */
export interface PremiumsOfShift {
  /** What it has; nothing while it is new. */
  stored: readonly EventPremium[];
  /** The shift as it is stored, and as it is to become, as far as they decide on its premiums. */
  former: Question;
  next: Question;
  decided: PremiumDecisions;
}

/** What the service finds right for such a shift: nothing where it has no place yet. */
export const applicablePremiumsQuery = (shift: Question) => ({
  queryKey: getApplicable.key(shift),
  queryFn: async () => (shift ? getApplicable(shift) : []),
  // Whoever saves asks again.
  retry: false,
  ...staysFresh,
});

type Offer = Awaited<ReturnType<typeof getApplicable>> | undefined;

/** Both answers are needed to tell what a changed shift should have; one without a place keeps what it has. */
export const listPremiums = (
  { stored, former, next, decided }: PremiumsOfShift,
  [before, now]: readonly [before: Offer, now: Offer],
) =>
  choosePremiums({
    stored,
    former: before,
    offered: before && next && !isSameValue(former, next) ? now : undefined,
    decided,
  });

/** The premiums to send, by what the service has said so far. */
export function getPremiums(shift: PremiumsOfShift): EventPremium[] {
  const answerTo = (question: Question): Offer =>
    queryClient.getQueryData(applicablePremiumsQuery(question).queryKey);
  return chosenOf(listPremiums(shift, [answerTo(shift.former), answerTo(shift.next)]));
}

/** Resolves once it is known what a changed shift should have; as long as nothing changes it, no answer is needed. */
export async function settlePremiums({
  former,
  next,
  decided,
}: Omit<PremiumsOfShift, 'stored'>): Promise<void> {
  if (isSameValue(former, next) && !Object.keys(decided).length) return;
  await Promise.all(
    [former, next].map((question) =>
      queryClient.ensureQueryData(applicablePremiumsQuery(question)),
    ),
  );
}
