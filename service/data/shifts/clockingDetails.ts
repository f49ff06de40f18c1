import type { Json } from '@/http/Json';
import { getDistanceInMFromLatLng } from '@/model/organisation/getDistanceInMFromLatLng';
import type { EventClockingEntry } from '@/model/scheduling/clocking/EventClockingEntry';
import type {
  ClockingResponseEntry,
  GetClockingResponse,
} from '@/model/scheduling/clocking/GetClockingResponse';
import { EventIconColor } from '@/model/scheduling/event/EventUiProperties';
import { payOf } from '../pay';
import type { Viewer } from '../Viewer';
import { minutesBetween, minutesOfBreaks, readClocking } from './readClocking';
import type { Shift } from './Shift';
import { plannedHours } from './workingHours';

const { HIGH, SPECIAL } = EventIconColor;

/** What was punched for a shift, what counts of it, and how far off it was. */
export function clockingDetailsOf(shift: Shift, viewer: Viewer): Json<GetClockingResponse> {
  const clocking = readClocking(shift, viewer.now);
  const location = viewer.company.locations.find(({ _id }) => _id === shift.locationId);
  const [longitude, latitude] = location?.locData.geo?.coordinates ?? [];

  const show = (entry: Json<EventClockingEntry> = {}, planned = 0): Json<ClockingResponseEntry> => {
    const isKnown = entry.latitude && entry.longitude && latitude && longitude;
    const isOff = planned > 0 && !!entry.at && entry.at !== planned;
    return {
      ...entry,
      color: isOff ? HIGH : SPECIAL,
      originalColor: isOff ? HIGH : SPECIAL,
      ...(isKnown && {
        accuracy: 12,
        distance:
          entry.inZone === false
            ? getDistanceInMFromLatLng(
                latitude,
                longitude,
                entry.latitude ?? 0,
                entry.longitude ?? 0,
              )
            : 0,
        zoneColor: entry.inZone === false ? HIGH : SPECIAL,
      }),
    };
  };
  const total = (value: number, expected: number) => ({
    value,
    diff: value - expected,
    color: value === expected ? SPECIAL : HIGH,
  });
  const pauses = (isPaying: boolean, expected: number) => {
    const taken = (clocking.breaks ?? []).filter((pause) => pause.isPaying === isPaying);
    return {
      breaksTaken: taken.map((pause) => ({ in: show(pause.in), out: show(pause.out) })),
      total: total(minutesOfBreaks(clocking.breaks, isPaying), expected),
    };
  };

  const { breakPeriodInM = 0, extraPaidTimeInM = 0, paidBreaks = [] } = shift.settings ?? {};
  const planned = Math.round(plannedHours(shift) * 60);
  const worked = clocking.paidDurationInM ?? 0;
  const punched = minutesBetween(clocking.in?.originalAt, clocking.out?.originalAt);
  return {
    workedHours: {
      in: show(clocking.in, shift.startsAt),
      out: show(clocking.out, shift.endsAt),
      total: total(worked, planned),
      originalTotal: total(punched && punched - (clocking.breakDurationInM ?? 0), planned),
    },
    breaks: pauses(false, breakPeriodInM),
    paidBreaks: pauses(
      true,
      paidBreaks.reduce((sum, { duration }) => sum + duration, 0),
    ),
    preparationTime: {
      total: total(clocking.extraPaidTimeInM ?? extraPaidTimeInM, extraPaidTimeInM),
    },
    total: total(worked, planned),
    planned: total(planned, planned),
    premiums: payOf(shift, viewer).premiums,
  };
}
