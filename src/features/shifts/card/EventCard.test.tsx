/*
 * Renders the card of a shift with a session and a command context around it. `executeCommand` is
 * a mock, so the tests can read which command a press sends and end it when they choose. They
 * follow the loading state from button to button and from shift to shift, check a text without a
 * colour, and press a button in a card that takes no press.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { deserialize } from '@/http/deserialize';
import { startI18n } from '@/i18n/i18n';
import { SessionContext } from '@/model/account/SessionContext';
import { Member } from '@/model/organisation/Member';
import { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { theme } from '@/ui/theme';
import { EventCommandContext } from '../commands/EventCommandContext';
import { EventCard } from './EventCard';

/**
 * Resolves without calling the callbacks it is given, so an action keeps running until a test ends
 * it.
 */
const executeCommand = jest.fn().mockResolvedValue(undefined);
const onPress = jest.fn();
/**
 * The id is that of the answer below, which makes it the current member's own.
 */
const session = { currentMember: deserialize(Member, { _id: 'me' }) };

/**
 * The shifts made here differ in their id alone, so whatever changes between two of them comes
 * from the id.
 */
const invited = (_id: string) =>
  deserialize(ScheduleEventWithRelations, {
    _id,
    startsAt: 0,
    endsAt: 1,
    request: { type: 3, answers: [{ memberId: 'me', status: 'waiting' }] },
    inlineActions: [
      { code: 'ANSWER_YES', actionText: 'Interested' },
      { code: 'ANSWER_NO', actionText: 'Refuse' },
    ],
  });

const card = (event: ScheduleEventWithRelations, isPressable = true) => (
  <NavigationContainer>
    <SessionContext value={session}>
      <EventCommandContext value={{ executeCommand, dismissCommand: jest.fn() }}>
        <EventCard event={event} onPress={isPressable ? onPress : undefined} />
      </EventCommandContext>
    </SessionContext>
  </NavigationContainer>
);
/**
 * A pattern, because a button can say more than the action's text, such as a question mark after
 * 'Interested'.
 */
const button = (name: RegExp) => screen.getByRole('button', { name });

beforeAll(() => startI18n('en'));
// Forgets the calls but keeps the resolved value, so `mock.calls` starts at 0 in every test.
beforeEach(() => jest.clearAllMocks());

it('runs the action that was pressed last, for the shift that it shows', () => {
  const { rerender } = render(card(invited('first')));
  fireEvent.press(button(/Interested/));
  expect(button(/Interested/)).toBeBusy();
  // The next press ends what is still being asked.
  executeCommand.mockImplementationOnce(async () => executeCommand.mock.calls[0][2]());
  // During this press the mock calls the third argument of the first command, its callback for a
  // failure. That ends 'Interested' while 'Refuse' starts.
  fireEvent.press(button(/Refuse/));
  // A press on a button must not open the card around it as well.
  expect(onPress).not.toHaveBeenCalled();
  expect(button(/Interested/)).not.toBeBusy();
  expect(button(/Refuse/)).toBeBusy();

  // A list gives the same card another shift.
  rerender(card(invited('second')));
  // 'Refuse' was running for the first shift, and that must not show on the second.
  expect(button(/Refuse/)).not.toBeBusy();
  fireEvent.press(button(/Refuse/));
  // The third press has index 2.
  const [command, , fail] = executeCommand.mock.calls[2];
  expect(command).toMatchObject({ actionCode: 'ANSWER_NO', scheduleEvent: { _id: 'second' } });
  // `act` applies the change of state that the callback causes before the next line looks at the
  // button.
  act(fail);
  expect(button(/Refuse/)).not.toBeBusy();
});

it('says in black what comes without a colour', () => {
  const marketText = 'MARKET_REQUEST_LOOKING';
  // `marketText` is a code that the card translates, here to 'Looking for candidates'.
  const event = deserialize(ScheduleEventWithRelations, {
    marketRequest: { status: 'active' },
    uiProperties: { text: null, textColor: null, marketText, marketTextColor: null },
  });
  render(card(event));
  expect(screen.getByText('Looking for candidates')).toHaveStyle({ color: theme.colors.black });
});

it('does nothing by itself inside a row that is pressed as a whole', () => {
  render(card(invited('first'), false));
  // The button is still drawn, but its press sends no command.
  fireEvent.press(button(/Refuse/));
  expect(executeCommand).not.toHaveBeenCalled();
});
