import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import type { ChatRoomMember } from '@/model/scheduling/chat/ChatRoom';
import { AvatarGroup } from '@/ui/display/AvatarGroup';
import { REACH, Reach } from '@/ui/Reach';

/** So many are shown and named before the rest is counted. */
const MOST = 3;

interface Props {
  /** All who have read up to here. */
  viewers: readonly ChatRoomMember[];
  onPress?: (viewerIds: string[]) => void;
}

/** The others among the viewers. Its place stays free for the first of them. */
export function ReadReceipts({ viewers, onPress }: Props) {
  const { t } = useTranslation();
  const ownId = useCurrentMember()?._id;
  const others = viewers.filter(({ _id }) => _id !== ownId);
  if (!others.length) return <View style={styles.row} />;
  const names = others.slice(0, MOST).map(({ fullName }) => fullName);
  if (others.length > MOST) names.push(`+${others.length - MOST}`);
  return (
    <Pressable
      role={onPress ? 'button' : undefined}
      aria-label={`${t('chat:listMembers.seen')}: ${names.join(', ')}`}
      disabled={!onPress}
      onPress={() => onPress?.(viewers.map(({ _id }) => _id))}
      hitSlop={REACH}
      style={styles.row}
    >
      {onPress && <Reach />}
      <AvatarGroup members={others} max={MOST} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { alignSelf: 'flex-end', minHeight: 18, marginTop: 4 },
});
