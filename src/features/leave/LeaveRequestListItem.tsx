/*
 * Draws a leave request as a card to press, with its kind, dates, member and status. One
 * approbation is settled on first, and the border, the ground, the icon and the status text all
 * follow from it, so they agree with each other. The kind and the member may be absent: the line
 * of the kind is then left out and the name stays empty.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { ApprovalStatusText } from '@/features/approvals/ApprovalStatusText';
import { makeLegible } from '@/model/organisation/colors';
import { useNameOf } from '@/model/organisation/useNameOf';
import { LeaveRequestApprobation } from '@/model/scheduling/leave/LeaveRequest';
import type { LeaveRequestWithRelations } from '@/model/scheduling/leave/LeaveRequestWithRelations';
import { MemberAvatar } from '@/ui/people/MemberAvatar';
import { Text } from '@/ui/Text';
import { LeaveRequestDatesText } from './LeaveRequestDatesText';
import { leaveColors, leaveGrounds, LeaveRequestIcon } from './LeaveRequestIcon';

interface Props {
  leaveRequest: LeaveRequestWithRelations;
  onPress: () => void;
}

/** Who wants to be off, when, and what became of it. */
export function LeaveRequestListItem({ leaveRequest, onPress }: Props) {
  const nameOf = useNameOf();
  const { member, type } = leaveRequest;
  // A value without an entry in leaveColors is drawn as approved. Both colour tables have the same
  // keys, so this one test covers the two lookups below.
  const approbation =
    leaveRequest.approbation in leaveColors
      ? leaveRequest.approbation
      : LeaveRequestApprobation.APPROVED;
  const color = leaveColors[approbation];
  // Also goes to makeLegible with the colour, since the status text stands on this ground.
  const ground = leaveGrounds[approbation];
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [
        styles.card,
        { borderColor: color, backgroundColor: ground },
        pressed && styles.pressed,
      ]}
    >
      <LeaveRequestIcon size={20} type={type} approbation={approbation} />
      <MemberAvatar member={member} size={40} />
      <View style={styles.texts}>
        {type && <Text weight="bold">{nameOf(type)}</Text>}
        <LeaveRequestDatesText leaveRequest={leaveRequest} size={12} />
        <Text>{member?.fullName}</Text>
        <ApprovalStatusText
          status={approbation}
          weight="bold"
          size={12}
          color={makeLegible(color, ground)}
        />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
  },
  pressed: { opacity: 0.7 },
  texts: { flex: 1, gap: 2 },
});
