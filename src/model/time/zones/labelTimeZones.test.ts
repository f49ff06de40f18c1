import { labelTimeZones } from './labelTimeZones';

it('labels every zone and sorts by region, unknown ones first', () => {
  const zones = labelTimeZones([
    { text: 'Nepal', offset: 5.75, utc: ['Asia/Katmandu'] },
    { text: 'Newfoundland', offset: -3.5, utc: ['America/St_Johns'] },
    { text: 'Buenos Aires', offset: -3, utc: ['America/Argentina/Buenos_Aires'] },
    { text: 'UTC', offset: 0, utc: ['UTC'] },
  ]);
  expect(zones.map(({ name, region }) => [region, name])).toEqual([
    ['UTC', '(GTM-00:00) '],
    ['America', '(GTM-03:30) St Johns'],
    ['America', '(GTM-03:00) Argentina - Buenos Aires'],
    ['Asia', '(GTM+05:45) Katmandu'],
  ]);
});
