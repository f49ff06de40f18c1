import { useTranslation } from '@/i18n/useTranslation';
import type { SelectableSection } from '@/ui/selection/SelectableSectionList';

/** What belongs to the selected teams comes first; the others have a title where that tells them apart. */
export function useDivideByTeams(kind: 'skill' | 'location' | 'member') {
  const { t } = useTranslation();
  return <Item>(
    found: readonly Item[],
    isAssociated: (item: Item) => boolean,
    isTitled: boolean,
  ): SelectableSection<Item>[] => {
    const associated = found.filter(isAssociated);
    const others = found.filter((item) => !isAssociated(item));
    const sections = [
      {
        key: 'associated',
        title: t('filters:associatedToSelectedTeam', { count: associated.length }),
        data: associated,
      },
      {
        key: 'others',
        title:
          isTitled || associated.length
            ? t(`filters:${kind}`, { count: others.length })
            : undefined,
        data: others,
      },
    ];
    return sections.filter(({ data }) => data.length > 0);
  };
}
