import type { ComponentProps, ReactElement } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import type { Member } from '@/model/organisation/Member';
import { SectionedList } from '../list/SectionedList';
import { groupByInitial, type Initials } from './groupByInitial';
import { SectionHeaderText } from './SectionHeaderText';

type List = ComponentProps<typeof SectionedList<Member>>;

interface Props
  extends Initials, Pick<List, 'read' | 'search' | 'ListEmptyComponent' | 'ListFooterComponent'> {
  /** Absent until they have come. */
  members: readonly Member[] | undefined;
  renderItem: (member: Member) => ReactElement;
}

/** Members under the first letters of their names. */
export function MembersByInitial({ members, of, inCapitals, ...list }: Props) {
  const { language } = useTranslation().i18n;
  return (
    <SectionedList
      {...list}
      sections={
        members &&
        groupByInitial(members, language, { of, inCapitals }).map(({ key, data }) => ({
          header: key,
          data,
        }))
      }
      renderSectionHeader={(initial) =>
        initial ? <SectionHeaderText>{String(initial)}</SectionHeaderText> : null
      }
    />
  );
}
