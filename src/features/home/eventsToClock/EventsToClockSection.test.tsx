import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { deserialize } from '@/http/deserialize';
import { startI18n } from '@/i18n/i18n';
import { SessionContext } from '@/model/account/SessionContext';
import { Group } from '@/model/organisation/Group';
import { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { EventsToClockSection } from './EventsToClockSection';

const MONTREAL = 'America/Toronto';
const VANCOUVER = 'America/Vancouver';

beforeAll(() => startI18n('en'));
afterEach(() => jest.useRealTimers());

function showMorningShift(date: string, timeZone: string) {
  const at = (time: string) => DateTime.fromISO(`${date}T${time}`, { zone: timeZone }).toMillis();
  const shift = deserialize(ScheduleEventWithRelations, {
    _id: 'shift',
    startsAt: at('06:00'),
    endsAt: at('14:00'),
    timeZone,
  });
  render(
    <NavigationContainer>
      <SessionContext value={{ currentGroup: deserialize(Group, { timeZone: MONTREAL }) }}>
        <EventsToClockSection eventsToClock={[shift]} punchEnabled fromPunchEnabled={false} />
      </SessionContext>
    </NavigationContainer>,
  );
}

it.each([
  ['the company', MONTREAL, 'Today'],
  ['a branch further west', VANCOUVER, 'Tomorrow'],
])('late in the evening tells the day of a morning shift as it is at %s', (_, timeZone, day) => {
  jest.useFakeTimers({ now: DateTime.fromISO('2027-01-12T21:30', { zone: VANCOUVER }).toMillis() });
  showMorningShift('2027-01-13', timeZone);
  expect(screen.getByRole('heading')).toHaveTextContent(day);
});

it('knows a shift of today also where the clocks were changed at midnight', () => {
  jest.useFakeTimers({ now: Date.parse('2027-09-05T05:00-03:00') });
  showMorningShift('2027-09-05', 'America/Santiago');
  expect(screen.getByRole('heading')).toHaveTextContent('Today');
});
