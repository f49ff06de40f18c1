import { IANAZone, type Zone } from 'luxon';
import { remember } from '@/model/remember';
import { NUMBER_OF_MILLISECONDS_PER_MINUTE } from '../units';

/** Clocks change on a quarter hour, wherever they do. */
const QUARTER = 15 * NUMBER_OF_MILLISECONDS_PER_MINUTE;

/** Asking the device for an offset takes longer than everything else about a date, and shifts begin at few times. */
class ZoneWithMemory extends IANAZone {
  private readonly offsets = new Map<number, number>();

  override offset(ms: number): number {
    const quarter = Math.floor(ms / QUARTER);
    const known = this.offsets.get(quarter);
    if (known !== undefined) return known;
    const offset = super.offset(ms);
    this.offsets.set(quarter, offset);
    return offset;
  }
}

/** The zone of that name, for lists that read the dates of thousands of records. */
export const findZone = remember((name: string): Zone | string => {
  const zone = new ZoneWithMemory(name);
  return zone.isValid ? zone : name;
});
