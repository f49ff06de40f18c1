import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { LeaveRequestApprobation } from '@/model/scheduling/leave/LeaveRequest';
import { Button } from '@/ui/Button';
import { LongList } from '@/ui/list/LongList';
import { SearchBar } from '@/ui/SearchBar';
import { TabPages } from '@/ui/selection/TabPages';
import { type ApprovalSource, useApprovals } from './useApprovals';

const { APPROVED, DECLINED, PENDING } = LeaveRequestApprobation;

interface Props<Row> {
  source: ApprovalSource<Row>;
  canSearch?: boolean;
  renderRow: (row: Row) => ReactElement;
  /** In place of rows when there are none. */
  renderEmpty: (status: LeaveRequestApprobation) => ReactElement;
}

/** What people have asked for, by what became of it: each state has a tab with a list and its search. */
export function ApprovalTabs<Row extends { _id: string }>({
  source,
  canSearch = true,
  renderRow,
  renderEmpty,
}: Props<Row>) {
  const { t } = useTranslation();
  const pending = useApprovals(PENDING, source);
  const approved = useApprovals(APPROVED, source);
  const declined = useApprovals(DECLINED, source);
  const toTab = ({ status, total, rows, read, loadMore, ...list }: typeof pending) => ({
    name: status,
    title: `${t(`availability:nav_${status}`)}${total === undefined ? '' : ` (${total})`}`,
    content: (
      <>
        {canSearch && <SearchBar value={list.search} onChangeText={list.setSearch} />}
        <LongList
          data={rows}
          read={read}
          keyOf={({ _id }) => _id}
          renderRow={renderRow}
          footer={
            loadMore && (
              <View style={styles.more}>
                <Button color="primary" variant="text" onPress={loadMore}>
                  {t('loadMore')}
                </Button>
              </View>
            )
          }
          empty={renderEmpty(status)}
        />
      </>
    ),
  });
  return <TabPages tabs={[toTab(pending), toTab(approved), toTab(declined)]} />;
}

const styles = StyleSheet.create({ more: { padding: 8 } });
