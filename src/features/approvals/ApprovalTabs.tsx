import { type ReactElement, useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { LeaveRequestApprobation } from '@/model/scheduling/leave/LeaveRequest';
import { NoResults } from '@/ui/display/NoResults';
import { TabPages } from '@/ui/layout/TabPages';
import { LoadMore } from '@/ui/list/LoadMore';
import { LongList } from '@/ui/list/LongList';
import { SearchBar } from '@/ui/SearchBar';
import { useLastKnown } from '@/ui/useLastKnown';
import { type ApprovalSource, totals, useApprovals } from './useApprovals';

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
  const [shown, setShown] = useState(PENDING);
  const pending = useApprovals(PENDING, source, shown === PENDING);
  const approved = useApprovals(APPROVED, source, shown === APPROVED);
  const declined = useApprovals(DECLINED, source, shown === DECLINED);
  const { counts, isSearched } = { PENDING: pending, APPROVED: approved, DECLINED: declined }[
    shown
  ];
  // Every answer counts all three, and what a search finds is counted for its own tab alone.
  const allCounts = useLastKnown(isSearched ? undefined : counts);

  const toTab = ({ status, rows, read, loadMore, ...list }: typeof pending) => {
    const total = (list.isSearched ? list.counts : allCounts)?.[totals[status]];
    return {
      name: status,
      title: `${t(`availability:nav_${status}`)}${total === undefined ? '' : ` (${total})`}`,
      content: (
        <>
          {canSearch && <SearchBar value={list.search} onChangeText={list.setSearch} />}
          <LongList
            data={rows}
            read={read}
            search={list.search}
            keyOf={({ _id }) => _id}
            renderRow={renderRow}
            footer={loadMore && <LoadMore loadMore={loadMore} />}
            empty={list.isSearched ? <NoResults /> : renderEmpty(status)}
          />
        </>
      ),
    };
  };
  return <TabPages onOpen={setShown} tabs={[toTab(pending), toTab(approved), toTab(declined)]} />;
}
