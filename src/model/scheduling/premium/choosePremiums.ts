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
 * proposal, and goes once it is offered no more; what a person has decided stays, now or before.
 */
export function choosePremiums({ stored, former = [], offered, decided }: Known): PremiumChoice[] {
  const own = keyPremiums(stored).flatMap(([key, premium]): PremiumChoice[] => {
    const before = premium.adHoc ? undefined : former.find(({ _id }) => _id === key);
    // What the service has never offered was given to the shift in another way.
    if (!offered || !before) return [{ key, premium, isChosen: true }];
    const now = offered.find(({ _id }) => _id === key);
    return now ? [{ key, premium, isChosen: !before.selected || now.selected }] : [];
  });
  const others = (offered ?? former)
    .filter(({ _id }) => !stored.some((premium) => premium._id === _id))
    .map((premium) => ({
      key: premium._id,
      premium: premium.toEventPremium(),
      // One that was proposed before has been taken away by somebody.
      isChosen:
        !!offered &&
        premium.selected &&
        !former.some(({ _id, selected }) => _id === premium._id && selected),
    }));

  return [...own, ...others].map((choice) => ({
    ...choice,
    isChosen: decided[choice.key] ?? choice.isChosen,
  }));
}

export const chosenOf = (choices: readonly PremiumChoice[]): EventPremium[] =>
  choices.flatMap(({ premium, isChosen }) => (isChosen ? premium : []));
