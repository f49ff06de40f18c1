/*
 * Draws one member as a row that can be chosen: the picture, the lines of text beside it and, if
 * there is a rule, the value by which it ranks. A warning goes below in a banner. The row holds no
 * state: the owner passes `selected` in and hears of a press through `onPress`.
 */
import { StyleSheet, View } from 'react-native';
import { formatHours } from '@/model/formatting/formatHours';
import { keepTogether } from '@/model/formatting/keepTogether';
import type { ScheduleMemberAvailability } from '@/model/scheduling/availability/scheduleAvailability';
import type { InvitationRule } from '@/model/scheduling/invitation/InvitationRule';
import type { MemberAffinity } from '@/model/scheduling/invitation/MemberAffinity';
import { Choice } from '@/ui/controls/Choice';
import { AlertBanner } from '@/ui/display/AlertBanner';
import { Icon } from '@/ui/Icon';
import { MemberAvatar } from '@/ui/people/MemberAvatar';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { AvailabilityPreferencesLine } from './AvailabilityPreferencesLine';
import { InvitationRulePhaseValue } from './InvitationRulePhaseValue';
import { MemberRoleText } from './MemberRoleText';

interface Props {
  memberAffinity: MemberAffinity;
  /**
   * May be undefined, for instance while the preferences are being read. Spreading undefined adds
   * no props, so the line of preferences then gets just an undefined note.
   */
  memberAvailability?: ScheduleMemberAvailability;
  /** The name of the member's category of employment. */
  memberType?: string;
  /**
   * Says how `phaseValue` is to be read; without it the value is left out.
   */
  invitationRule?: InvitationRule;
  /**
   * Picks a checkbox or a radio button. How many members can be selected is up to the owner.
   */
  multiple?: boolean;
  selected?: boolean;
  /**
   * Carries no member: the owner binds it when it renders the row.
   */
  onPress: () => void;
}

const { grey, highlight, secondary } = theme.colors;

/** Somebody who could take the shift, with what speaks for and against it. */
export function MemberAffinityItem({
  memberAffinity: { member, weekWorkingHours, phaseValue, warningMessage },
  memberAvailability,
  memberType,
  invitationRule,
  multiple = true,
  selected = false,
  onPress,
}: Props) {
  // 0 hours are written too; a missing number gives false, which adds nothing to the line. With
  // the code 'A7' and 120 hours that line reads 'Name - A7 - 120h', without a code 'Name - 120h'.
  const hours = weekWorkingHours != null && formatHours(weekWorkingHours);
  // The alert icon after the name marks a member without an account. The `!!` matter: an empty
  // string would otherwise become a child of a View, and React Native takes text only inside a
  // Text.
  return (
    <Choice
      kind={multiple ? 'checkbox' : 'radio'}
      status={selected ? 'checked' : 'unchecked'}
      color={secondary[400]}
      onPress={onPress}
      style={styles.row}
    >
      <View style={styles.block}>
        <View style={styles.person}>
          <MemberAvatar member={member} size={40} />
          <View style={styles.lines}>
            <Text>
              <Text weight="medium">{member.fullName}</Text>
              {[member.code, hours].map((text) => text && ` - ${keepTogether(text)}`)}
              {!member.accountId && (
                <>
                  {' '}
                  <Icon inText name="material-community/alert" size={14} color={highlight.medium} />
                </>
              )}
            </Text>
            {!!memberType && (
              <Text size={12} color={grey[700]}>
                {memberType}
              </Text>
            )}
            <MemberRoleText member={member} style={styles.role} />
            <AvailabilityPreferencesLine
              {...memberAvailability}
              availabilityNote={memberAvailability?.note}
            />
          </View>
          {invitationRule && (
            <InvitationRulePhaseValue invitationRule={invitationRule} phaseValue={phaseValue} />
          )}
        </View>
        {!!warningMessage && (
          <AlertBanner>
            <Text size={12}>{warningMessage}</Text>
          </AlertBanner>
        )}
      </View>
    </Choice>
  );
}

/**
 * `lines` takes the width that the picture and the value leave, so a long name wraps instead of
 * pushing the value out of the row.
 */
const styles = StyleSheet.create({
  row: {
    alignItems: 'flex-start',
    paddingEnd: 16,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderColor: grey[200],
  },
  block: { flex: 1, gap: 8 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  lines: { flex: 1, gap: 2 },
  role: { fontSize: 12, color: grey[700] },
});
