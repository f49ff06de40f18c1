import type { ComponentProps, ReactElement } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import type { Member } from '@/model/organisation/Member';
import { SectionedList } from '../display/SectionedList';
import { groupByInitial } from './groupByInitial';
import { SectionHeaderText } from './SectionHeaderText';

type List = ComponentProps<typeof SectionedList<Member>>;

interface Props extends Pick<List, 'read' | 'ListEmptyComponent' | 'ListFooterComponent'> {
  /** Absent until they have come. */
  members: readonly Member[] | undefined;
  /** Letters in capitals hold those in small ones too. */
  inCapitals?: boolean;
  renderItem: (member: Member) => ReactElement;
}

/** Members under the first letters of their last names. */
export function MembersByInitial({ members, inCapitals, ...list }: Props) {
  const { language } = useTranslation().i18n;
  return (
    <SectionedList
      {...list}
      sections={
        members &&
        groupByInitial(members, language, inCapitals).map(({ key, data }) => ({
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
