/** Zones that share a text and an offset, as the service lists them. */
export type TimeZoneEntry = {
  text: string;
  /** In hours, such as -3.5. */
  offset: number;
  /** The names of the zones, such as "America/Toronto". */
  utc: string[];
};

export type LabelledTimeZone = { name: string; region: string; offset: number; value: string };

const REGIONS = [
  'America',
  'Europe',
  'Asia',
  'Indian',
  'Africa',
  'Pacific',
  'Australia',
  'Arctic',
  'Atlantic',
  'Antarctica',
];

function offsetLabel(offset: number): string {
  const minutes = Math.round(Math.abs(offset) * 60);
  const [hour, minute] = [Math.floor(minutes / 60), minutes % 60].map((part) =>
    String(part).padStart(2, '0'),
  );
  return `GTM${offset > 0 ? '+' : '-'}${hour}:${minute}`;
}

/** Every zone as a choice: "(GTM-03:00) Argentina - Buenos Aires". The regions come in a fixed order. */
export const labelTimeZones = (entries: readonly TimeZoneEntry[]): LabelledTimeZone[] =>
  entries
    .flatMap(({ offset, utc }) =>
      utc.map((value) => {
        const [region = '', ...places] = value.split('/');
        const place = places.join(' - ').replaceAll('_', ' ');
        return { name: `(${offsetLabel(offset)}) ${place}`, region, offset, value };
      }),
    )
    .sort((a, b) => REGIONS.indexOf(a.region) - REGIONS.indexOf(b.region));
