import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/ui/Button';
import { EmptyState } from '@/ui/display/EmptyState';
import { LongList } from '@/ui/list/LongList';
import { SearchBar } from '@/ui/SearchBar';
import { LeaveRequestListItem } from '../LeaveRequestListItem';
import type { useLeaveRequests } from './useLeaveRequests';

const emptyTitles = {
  PENDING: 'leaveRequests:zero_approved',
  APPROVED: 'leaveRequests:zero_pending',
  DECLINED: 'leaveRequests:zero_denied',
} as const;

interface Props {
  list: ReturnType<typeof useLeaveRequests>;
  onOpen: (leaveRequestId: string) => void;
}

/** The requests that wait, or those that were decided one way. */
export function LeaveRequestListTab({ list, onOpen }: Props) {
  const { t } = useTranslation();
  const { status, leaveRequests, search, setSearch, read, loadMore } = list;
  return (
    <>
      <SearchBar value={search} onChangeText={setSearch} />
      <LongList
        data={leaveRequests}
        read={read}
        keyOf={({ _id }) => _id}
        renderRow={(leaveRequest) => (
          <View style={styles.card}>
            <LeaveRequestListItem
              leaveRequest={leaveRequest}
              onPress={() => onOpen(leaveRequest._id)}
            />
          </View>
        )}
        footer={
          loadMore && (
            <View style={styles.more}>
              <Button color="primary" variant="text" onPress={loadMore}>
                {t('loadMore')}
              </Button>
            </View>
          )
        }
        empty={<EmptyState stats="leaveRequests" title={t(emptyTitles[status])} />}
      />
    </>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 16, marginTop: 10 },
  more: { padding: 8 },
});
