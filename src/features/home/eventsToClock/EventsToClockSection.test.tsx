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

it.each([
  ['the company', MONTREAL, 'Today'],
  ['a branch further west', VANCOUVER, 'Tomorrow'],
])('late in the evening tells the day of a morning shift as it is at %s', (_, timeZone, day) => {
  const at = (time: string) => DateTime.fromISO(time, { zone: timeZone }).toMillis();
  jest.useFakeTimers({ now: DateTime.fromISO('2027-01-12T21:30', { zone: VANCOUVER }).toMillis() });
  const shift = deserialize(ScheduleEventWithRelations, {
    _id: 'shift',
    startsAt: at('2027-01-13T06:00'),
    endsAt: at('2027-01-13T14:00'),
    timeZone,
  });
  render(
    <NavigationContainer>
      <SessionContext value={{ currentGroup: deserialize(Group, { timeZone: MONTREAL }) }}>
        <EventsToClockSection eventsToClock={[shift]} punchEnabled fromPunchEnabled={false} />
      </SessionContext>
    </NavigationContainer>,
  );
  expect(screen.getByRole('heading')).toHaveTextContent(day);
});
