import { i18n } from '@/i18n/i18n';
import { Validators } from '@/model/validation/Validators';
import type { Schema, ValidatorsBuilder } from '@/model/validation/ValidatorsBuilder';
import type { UpdateMarketRequest } from '@/model/scheduling/event/endpoints';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { getEndOfSeries } from '@/model/time/recurrence/getLastDay';
import { isSameValue } from '@/ui/form/isSameValue';
import { marketHourlyWagesValidator } from '@/ui/form/validators';

/** What candidates on the job portal see of the pay. */
export enum DisplayMarketSalaryOptions {
  noDisplay = 'noDisplay',
  fixed = 'fixed',
  range = 'range',
}

const { fixed, noDisplay, range } = DisplayMarketSalaryOptions;

/** What a form holds about the publication of a shift on the job portal. */
export type MarketSalaryValues = {
  displayMarketSalaryOption: DisplayMarketSalaryOptions;
  /** What was typed for one option stays when another one is chosen. */
  marketHourlyWages: { fixed: number | null; range: (number | null)[] };
  showMarketEndsAt: boolean;
};

/** One stored value is a fixed wage, several are a range. They are null once they were taken away. */
function readWages(hourlyWages?: readonly number[] | null) {
  const [first = null, second = null] = hourlyWages ?? [];
  const isRange = second !== null;
  return {
    displayMarketSalaryOption: isRange ? range : first === null ? noDisplay : fixed,
    marketHourlyWages: isRange
      ? { fixed: null, range: [first, second] }
      : { fixed: first, range: [null, null] },
  };
}

export const getMarketSalaryValues = ({ marketRequest }: ScheduleEvent): MarketSalaryValues => ({
  ...readWages(marketRequest?.hourlyWages),
  showMarketEndsAt: !!marketRequest?.recurrenceEndsAt,
});

/** What the shift will say once this is saved: nothing of what was typed for another option. */
export const keepChosenWages = (values: MarketSalaryValues): MarketSalaryValues => ({
  ...values,
  ...readWages(getWages(values)),
});

/** Only the chosen option has to be right. */
export function validateMarketSalary(
  { displayMarketSalaryOption: option, marketHourlyWages: wages }: MarketSalaryValues,
  builder: ValidatorsBuilder,
): object {
  const schemas: Record<DisplayMarketSalaryOptions, Schema> = {
    [fixed]: { fixed: [Validators.required, Validators.min(1)] },
    [range]: { range: [Validators.required, marketHourlyWagesValidator] },
    [noDisplay]: {},
  };
  return builder.validate(
    { marketHourlyWages: { ...wages, range: wages.range.filter((wage) => wage !== null) } },
    { marketHourlyWages: schemas[option] },
    { customErrorMessages: { range: i18n.t('validationErrors.marketHourlyWages') } },
  );
}

/** The wages that are set for the chosen option, the lowest first. */
export function getWages({
  displayMarketSalaryOption: option,
  marketHourlyWages,
}: MarketSalaryValues): number[] | undefined {
  if (option === noDisplay) return undefined;
  const wages = option === fixed ? [marketHourlyWages.fixed] : marketHourlyWages.range;
  return wages.filter((wage) => wage !== null).sort((a, b) => a - b);
}

/** What has to be sent for a published shift to become what the form says; null takes something away. */
export function getMarketChanges(
  event: ScheduleEvent,
  values: MarketSalaryValues,
): Pick<UpdateMarketRequest, 'hourlyWages' | 'recurrenceEndsAt'> {
  const { hourlyWages, recurrenceEndsAt } = event.marketRequest ?? {};
  const rule = event.getRecurrenceRule();
  const wages = getWages(values);
  // An endless series may have had an end when it was published.
  const until = (rule && getEndOfSeries(rule)) ?? recurrenceEndsAt;
  const endsAt = values.showMarketEndsAt ? until : undefined;
  return {
    ...(!isSameValue(wages, hourlyWages) && { hourlyWages: wages ?? null }),
    // Of a single shift nobody sees an end that they could change.
    ...(rule && endsAt !== recurrenceEndsAt && { recurrenceEndsAt: endsAt ?? null }),
  };
}
