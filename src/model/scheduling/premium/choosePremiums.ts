import type { EventPremium } from '../clocking/EventPremium';
import { keyPremiums } from './keyPremiums';
import type { ApplicablePremium } from './Premium';

/** Which premiums somebody has ticked or taken away for a shift. */
export type PremiumDecisions = Readonly<Record<string, boolean>>;

/** A premium that a shift can have, and whether it does. */
export type PremiumChoice = { key: string; premium: EventPremium; isChosen: boolean };

interface Known {
  /** What the shift has; nothing while it is new. */
  stored: readonly EventPremium[];
  /** What the service offers for the shift as it is stored. */
  former?: readonly ApplicablePremium[];
  /** The same for what a form makes of it. Without it, what the shift has holds. */
  offered?: readonly ApplicablePremium[];
  decided: PremiumDecisions;
}

/**
 * What a shift pays beyond the hours. Whatever was left as the service had proposed it follows the next
 * proposal, and what is no longer offered goes; what a person has decided stays, now or before.
 */
export function choosePremiums({ stored, former = [], offered, decided }: Known): PremiumChoice[] {
  const isProposed = (offer: readonly ApplicablePremium[], key: string) =>
    offer.some(({ _id, selected }) => _id === key && selected);

  const own = keyPremiums(stored).flatMap(([key, premium]): PremiumChoice[] => {
    const isOfRule = !!premium._id && !premium.adHoc;
    if (!offered || !isOfRule) return [{ key, premium, isChosen: true }];
    if (!offered.some(({ _id }) => _id === key)) return [];
    return [{ key, premium, isChosen: !isProposed(former, key) || isProposed(offered, key) }];
  });
  const others = (offered ?? former)
    .filter(({ _id }) => !stored.some((premium) => premium._id === _id))
    .map((premium) => ({
      key: premium._id,
      premium: premium.toEventPremium(),
      // One that was proposed before has been taken away by somebody.
      isChosen: !!offered && premium.selected && !isProposed(former, premium._id),
    }));

  return [...own, ...others].map((choice) => ({
    ...choice,
    isChosen: decided[choice.key] ?? choice.isChosen,
  }));
}

export const chosenOf = (choices: readonly PremiumChoice[]): EventPremium[] =>
  choices.flatMap(({ premium, isChosen }) => (isChosen ? premium : []));

/** What was decided before, and whatever is ticked now that was not, or the other way round. */
export const decide = (
  decided: PremiumDecisions,
  choices: readonly PremiumChoice[],
  ticked: readonly { key: string }[],
): PremiumDecisions =>
  choices.reduce((all, { key, isChosen }) => {
    const isTicked = ticked.some((one) => one.key === key);
    return isTicked === isChosen ? all : { ...all, [key]: isTicked };
  }, decided);
