/*
 * Renders the value for one sort property and one phase value at a time and compares the text on
 * the screen, or makes sure that there is none. The expected texts are English, so that language
 * is started before.
 */
import { render, screen } from '@testing-library/react-native';
import { deserialize } from '@/http/deserialize';
import { startI18n } from '@/i18n/i18n';
import { SessionContext } from '@/model/account/SessionContext';
import { Group } from '@/model/organisation/Group';
import { InvitationRule } from '@/model/scheduling/invitation/InvitationRule';
import { InvitationRulePhaseValue } from './InvitationRulePhaseValue';

/**
 * Toronto is five hours behind UTC in winter: 03:00 UTC on 1 February 2020 is still 22:00 on 31
 * January there.
 */
const currentGroup = deserialize(Group, { timeZone: 'America/Toronto' });

beforeAll(() => startI18n('en'));

it.each([
  ['skillRating', 9, '4.5'],
  ['experience', 120, '120h'],
  ['biWeeklyWorkingHours', 0, '0h'],
  // In the company's zone it is still January.
  ['hiringDate', Date.UTC(2020, 1, 1, 3), 'Jan 2020'],
  ['name', 3, undefined],
])('shows what %s ranks by', (inviteSortProperty, phaseValue, text) => {
  const invitationRule = deserialize(InvitationRule, { inviteSortProperty, mode: 'CLASSIC' });
  render(
    <SessionContext value={{ currentGroup }}>
      <InvitationRulePhaseValue invitationRule={invitationRule} phaseValue={phaseValue} />
    </SessionContext>,
  );
  // The pattern matches any character, so a single letter on the screen would fail the row without
  // a text.
  if (text) expect(screen.getByText(text)).toBeTruthy();
  else expect(screen.queryByText(/./)).toBeNull();
});
