import type { Duration } from 'luxon';
import { numberToHexColor } from '@/model/organisation/colors';
import { lengthBetweenTimes, minutesToDuration } from '@/model/time/instants';
import { EventClockingEntry } from './EventClockingEntry';
import { EventPremium } from './EventPremium';

/** Its colours are 0xRRGGBB. */
export class ClockingResponseEntry extends EventClockingEntry {
  /** From the workplace, in metres. */
  distance?: number;
  accuracy?: number;
  zoneReason?: string;
  color?: number;
  /** That of the punched time. */
  originalColor?: number;
  /** That of the distance. */
  zoneColor?: number;

  get roundedDistance(): number | undefined {
    return this.distance == null ? undefined : Math.round(this.distance);
  }

  get distanceInKilometers(): number | undefined {
    const metres = this.roundedDistance;
    return metres == null ? undefined : metres / 1000;
  }

  get hexColor(): string {
    return numberToHexColor(this.color ?? 0);
  }

  get hexOriginalColor(): string {
    return numberToHexColor(this.originalColor ?? 0);
  }

  get hexZoneColor(): string {
    return numberToHexColor(this.zoneColor ?? 0);
  }

  /** Whether somebody punched without anything that tells where. */
  get isUnlocated(): boolean {
    return (
      this.at != null &&
      this.inZone === false &&
      !this.checkHasPosition() &&
      !this.checkHasPicture()
    );
  }
}

export class ClockingResponseTotal {
  /** In minutes. */
  value!: number;
  /** In minutes, what the service compares the value with. */
  diff?: number;
  /** 0xRRGGBB */
  color?: number;

  get valueDuration(): Duration {
    return minutesToDuration(this.value ?? 0);
  }

  get diffDuration(): Duration {
    return minutesToDuration(this.diff ?? 0);
  }

  get hexColor(): string {
    return numberToHexColor(this.color ?? 0);
  }
}

export class ClockingResponseWorkedHours {
  static nested = {
    in: ClockingResponseEntry,
    out: ClockingResponseEntry,
    total: ClockingResponseTotal,
    originalTotal: ClockingResponseTotal,
  };

  in?: ClockingResponseEntry;
  out?: ClockingResponseEntry;
  total!: ClockingResponseTotal;
  /** By the punched times. */
  originalTotal!: ClockingResponseTotal;

  checkHasPicture(): boolean {
    return !!(this.in?.checkHasPicture() || this.out?.checkHasPicture());
  }

  checkHasPosition(): boolean {
    return !!(this.in?.checkHasPosition() || this.out?.checkHasPosition());
  }

  unknownClockInPosition(): boolean {
    return !!this.in?.isUnlocated;
  }

  unknownClockOutPosition(): boolean {
    return !!this.out?.isUnlocated;
  }
}

export class ClockingResponseBreak {
  static nested = { in: ClockingResponseEntry, out: ClockingResponseEntry };

  in?: ClockingResponseEntry;
  out?: ClockingResponseEntry;
  /** Nobody punched it: the service took it off the worked time. */
  durationOnly?: boolean;

  get duration(): Duration | undefined {
    const [start, end] = [this.in?.at, this.out?.at];
    return start && end ? lengthBetweenTimes(start, end) : undefined;
  }
}

export class ClockingResponseBreaks {
  static nested = { breaksTaken: ClockingResponseBreak, total: ClockingResponseTotal };

  breaksTaken: ClockingResponseBreak[] = [];
  total!: ClockingResponseTotal;
}

export class ClockingResponsePreparationTime {
  static nested = { total: ClockingResponseTotal };

  total!: ClockingResponseTotal;
}

/** The clocking of a shift as its details show it. */
export class GetClockingResponse {
  static nested = {
    workedHours: ClockingResponseWorkedHours,
    breaks: ClockingResponseBreaks,
    paidBreaks: ClockingResponseBreaks,
    preparationTime: ClockingResponsePreparationTime,
    total: ClockingResponseTotal,
    planned: ClockingResponseTotal,
    premiums: EventPremium,
  };

  workedHours!: ClockingResponseWorkedHours;
  /** The unpaid ones. */
  breaks!: ClockingResponseBreaks;
  paidBreaks!: ClockingResponseBreaks;
  preparationTime!: ClockingResponsePreparationTime;
  total!: ClockingResponseTotal;
  planned!: ClockingResponseTotal;
  premiums: EventPremium[] = [];
}
