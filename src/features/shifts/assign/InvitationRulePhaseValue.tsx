/*
 * Turns the phase value of a member into a short text, according to the property that the rule
 * sorts by: a rating with a star, the month of hiring or a number of hours. Nothing is rendered
 * for a custom rule, for a missing value or for a property that has no such text.
 */
import { formatHours } from '@/model/formatting/formatHours';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentGroup } from '@/model/account/SessionContext';
import {
  type InvitationRule,
  InvitationSortProperty,
} from '@/model/scheduling/invitation/InvitationRule';
import { readInstant } from '@/model/time/instants';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

interface Props {
  invitationRule: InvitationRule;
  phaseValue?: number;
}

const { SKILL_RATING, EXPERIENCE, HIRING_DATE, WORKING_HOURS, BI_WEEKLY_WORKING_HOURS } =
  InvitationSortProperty;

/** What the rule ranks a member by. */
export function InvitationRulePhaseValue({ invitationRule, phaseValue }: Props) {
  const { i18n } = useTranslation();
  const group = useCurrentGroup();
  // The loose comparison catches null and undefined but lets 0 pass, so that no hours are still
  // written as '0h'.
  if (invitationRule.isCustom || phaseValue == null) return null;
  const write = () => {
    switch (invitationRule.inviteSortProperty) {
      case SKILL_RATING:
        // The value counts halves: 9 is written as 4.5.
        return i18n.writeNumber(phaseValue / 2);
      case HIRING_DATE:
        // Around the turn of a month the zone decides which month is named, so the company's is
        // used.
        return readInstant(phaseValue, group?.timeZone).toLocaleString(
          { month: 'short', year: 'numeric' },
          { locale: i18n.language },
        );
      case EXPERIENCE:
      case WORKING_HOURS:
      case BI_WEEKLY_WORKING_HOURS:
        return formatHours(phaseValue);
      default:
        return undefined;
    }
  };
  const text = write();
  // '0h' is not an empty string and passes.
  if (!text) return null;
  return (
    <View style={styles.value}>
      <Text weight="medium">{text}</Text>
      {invitationRule.inviteSortProperty === SKILL_RATING && (
        <Icon inText name="material-community/star" size={16} color={theme.colors.warning[300]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  value: { flexDirection: 'row', alignItems: 'center', gap: 2 },
});
