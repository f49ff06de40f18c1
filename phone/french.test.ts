import { DateTime } from 'luxon';
import { formatTimeAgo } from '@/model/formatting/formatTimeAgo';
import { getWeekDayNames } from '@/model/time/weekdays';

it('writes days and distances in time with what the phone knows of French', () => {
  expect(getWeekDayNames('long', 'fr')[1]).toBe('lundi');
  const now = DateTime.utc();
  expect(formatTimeAgo(now, now.minus({ hours: 3 }), 'fr')).toBe('il y a 3 heures');
});
