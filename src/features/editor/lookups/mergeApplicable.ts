import type { EventPremium } from '@/model/scheduling/clocking/EventPremium';
import type { ApplicablePremium } from '@/model/scheduling/premium/Premium';

type WithId = { _id: string };

const without = <T extends WithId>(records: readonly T[], others: readonly WithId[]) =>
  records.filter(({ _id }) => !others.some((other) => other._id === _id));

/**
 * Keeps a shift's tasks or qualifications in step with what the service finds right for it. What a
 * stored shift has beyond that was chosen by hand and stays; for a shift that has not changed nothing does.
 */
export function createMerge<T extends WithId>() {
  let own: T[] | undefined;
  return (held: T[], applicable: readonly T[], isUnchanged: boolean): T[] => {
    const isFirst = !own;
    own ??= without(held, applicable);
    return isFirst && isUnchanged ? held : [...without(own, applicable), ...applicable];
  };
}

const isAdHoc = ({ _id, adHoc }: EventPremium) => !_id || !!adHoc;

/**
 * The same for premiums, which people choose among those offered. One that was offered before stays as
 * they left it, a new one comes as the service proposes it, and one that nobody offers stays.
 */
export function createPremiumMerge() {
  let offered: EventPremium[] | undefined;
  return (held: EventPremium[], applicable: readonly ApplicablePremium[], isUnchanged: boolean) => {
    const options = applicable.map((premium) => premium.toEventPremium());
    const find = (premiums: readonly EventPremium[] | undefined, { _id }: { _id?: string }) =>
      premiums?.find((premium) => !isAdHoc(premium) && premium._id === _id);
    const former = offered;
    offered = options;
    if (!former && isUnchanged) return held;
    const kept = held.filter(
      (premium) => isAdHoc(premium) || !(find(former, premium) ?? find(options, premium)),
    );
    const chosen = options.flatMap((option, index) => {
      const isProposed = !find(former, option) && applicable[index]?.selected;
      // Its amount may have been corrected for this shift.
      return find(held, option) ?? (isProposed ? option : []);
    });
    return [...kept, ...chosen];
  };
}

/** What can be chosen: what is offered for the shift now, and what it came with that nobody has offered yet. */
export function createPremiumOptions(stored: readonly EventPremium[]) {
  let own = stored;
  return (applicable: readonly ApplicablePremium[]): EventPremium[] => {
    own = own.filter(
      (premium) => isAdHoc(premium) || !applicable.some(({ _id }) => _id === premium._id),
    );
    return [...own, ...applicable.map((premium) => premium.toEventPremium())];
  };
}
