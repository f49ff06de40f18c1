import { StyleSheet, View } from 'react-native';
import type { Read } from '@/http/useRead';
import { useTranslation } from '@/i18n/useTranslation';
import type { SimplifiedMember } from '@/model/organisation/Member';
import { AvatarGroup } from '@/ui/display/AvatarGroup';
import { NotLoadedRow } from '@/ui/display/NotLoadedRow';
import { Spinner } from '@/ui/display/Spinner';
import { PressableRow } from '@/ui/PressableRow';
import { RowArrow } from '@/ui/RowArrow';
import { Text } from '@/ui/Text';

interface Props {
  /** Absent until they are known: before, there is nobody to choose among. */
  members: readonly SimplifiedMember[] | undefined;
  read: Pick<Read<unknown>, 'error' | 'refresh'>;
  /** Leads to where others are chosen; without it they are only shown. */
  onPress?: () => void;
}

const MOST_AVATARS = 5;

/** Who will be invited to a shift, or why nobody can tell. */
export function Invitees({ members, read, onPress }: Props) {
  const { t } = useTranslation();
  if (!members && read.error) return <NotLoadedRow {...read} />;
  return (
    <PressableRow
      role={onPress && 'button'}
      disabled={!onPress || !members}
      onPress={onPress}
      style={styles.row}
    >
      {members ? (
        <>
          <Text style={styles.count}>
            {t('event:manageShift.employeesWillBeInvited', { count: members.length })}
          </Text>
          <View>
            <AvatarGroup members={members} size={25} max={MOST_AVATARS} />
          </View>
        </>
      ) : (
        <Spinner style={styles.count} />
      )}
      {onPress && <RowArrow />}
    </PressableRow>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48 },
  count: { flex: 1 },
});
