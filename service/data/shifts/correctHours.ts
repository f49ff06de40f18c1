import { deserialize } from '@/http/deserialize';
import type { NormalizeClockingBody } from '@/model/scheduling/clocking/endpoints';
import { EventClocking } from '@/model/scheduling/clocking/EventClocking';
import { EntryUpdate } from '@/model/scheduling/clocking/EventClockingEntry';
import { keyPremiums } from '@/model/scheduling/premium/keyPremiums';
import { DAY, MINUTE } from '../../frame/durations';
import { Refusal } from '../../frame/Refusal';
import { setAmountOf } from '../pay';
import type { Viewer } from '../Viewer';
import { minutesOfBreaks } from './readClocking';
import type { Shift } from './Shift';

type Correction = Omit<NormalizeClockingBody, 'dryRun'>;
type Breaks = NonNullable<NonNullable<Shift['clocking']>['breaks']>;

const tooShort = new Refusal(400, {
  en: 'The departure has to be after the arrival.',
  fr: 'Le départ doit suivre l’arrivée.',
  es: 'La salida debe ser posterior a la llegada.',
});
const tooLong = new Refusal(400, {
  en: 'Nobody works longer than a day.',
  fr: 'Personne ne travaille plus d’une journée.',
  es: 'Nadie trabaja más de un día.',
});

const paidBreaksOf = ({ settings }: Shift) =>
  (settings?.paidBreaks ?? []).reduce((sum, { duration }) => sum + duration, 0);

const planOf = (shift: Shift): Correction => ({
  startsAt: shift.startsAt,
  endsAt: shift.endsAt,
  breakPeriodInM: shift.settings?.breakPeriodInM ?? 0,
  paidBreaksInM: paidBreaksOf(shift),
  extraPaidTimeInM: shift.settings?.extraPaidTimeInM ?? 0,
});

/**
 * The shift with corrected hours, and nothing changed in the one that is kept. What the correction leaves
 * out stays as it was; an empty one stands for the plan.
 */
export function correctHours(
  shift: Shift,
  { premiums, ...given }: Correction,
  { id, now }: Viewer,
): Shift {
  const { clocking = {}, settings } = shift;
  const corrected = new Map(keyPremiums(premiums));
  const hours = Object.keys(given).length ? given : planOf(shift);
  const start = hours.startsAt ?? clocking.in?.at ?? shift.startsAt;
  const end = hours.endsAt ?? clocking.out?.at;
  if (end && end <= start) throw tooShort;
  if (end && end - start > DAY) throw tooLong;

  const correct = (entry: typeof clocking.in = {}, at = entry.at) =>
    at === entry.at ? entry : { ...entry, at, updatedBy: EntryUpdate.MANUAL };
  const correctBreaks = (isPaying: boolean, afterMinutes = 0, minutes?: number): Breaks => {
    const taken = (clocking.breaks ?? []).filter((pause) => pause.isPaying === isPaying);
    // The app counts the seconds of those that are paid, too.
    const known = isPaying
      ? deserialize(EventClocking, clocking).getRealPaidBreakDurationInM()
      : minutesOfBreaks(taken, false);
    if (minutes === undefined || minutes === known) return taken;
    const at = start + afterMinutes * MINUTE;
    return minutes ? [{ in: { at }, out: { at: at + minutes * MINUTE }, isPaying }] : [];
  };
  return {
    ...shift,
    clocking: {
      ...clocking,
      in: correct(clocking.in, hours.startsAt),
      out: correct(clocking.out, hours.endsAt),
      breaks: [
        ...correctBreaks(true, settings?.paidBreaks?.[0]?.startInM, hours.paidBreaksInM),
        ...correctBreaks(false, settings?.breakPeriodStartInM, hours.breakPeriodInM),
      ],
      extraPaidTimeInM: hours.extraPaidTimeInM ?? clocking.extraPaidTimeInM,
      updatedAt: now,
      updatedByMemberId: id,
    },
    // Without an amount of its own, a premium is worked out from the hours.
    premiums:
      shift.premiums &&
      keyPremiums(shift.premiums).map(([key, premium]) => {
        const known = corrected.get(key);
        return { ...premium, paidAmount: known && setAmountOf(known) };
      }),
  };
}
