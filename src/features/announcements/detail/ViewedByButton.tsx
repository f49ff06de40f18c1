import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { ChatRoomMember } from '@/model/scheduling/chat/ChatRoom';
import { Button } from '@/ui/Button';

interface Props {
  /** Whom the announcement is for. */
  members: readonly ChatRoomMember[];
  memberCount: number;
  onPress: () => void;
}

/** How many have seen an announcement; a press tells who. */
export function ViewedByButton({ members, memberCount: total, onPress }: Props) {
  const { t } = useTranslation();
  const count = members.filter(({ chatRoomViewedAt }) => chatRoomViewedAt).length;
  return (
    <Button variant="outlined" icon="material-community/eye" onPress={onPress} style={styles.space}>
      {count === total
        ? t('announcement:detail.viewedByAll')
        : t('announcement:detail.viewedBy', { count, total })}
    </Button>
  );
}

const styles = StyleSheet.create({ space: { marginTop: 8 } });
