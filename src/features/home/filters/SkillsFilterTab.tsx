import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useSkills } from '@/model/organisation/lists/useSkills';
import type { Skill } from '@/model/organisation/Skill';
import { useNameOf } from '@/model/organisation/useNameOf';
import { usePreferredLocales } from '@/model/organisation/usePreferredLocales';
import { SelectableSectionList } from '@/ui/selection/SelectableSectionList';
import { useFilterContext } from './FilterContext';
import { FilterRow } from './FilterRow';
import { useDivideByTeams } from './useDivideByTeams';

export function SkillsFilterTab() {
  const { t } = useTranslation();
  const nameOf = useNameOf();
  const { state, dispatch } = useFilterContext();
  const [search, setSearch] = useState('');
  const divide = useDivideByTeams('skill');
  const read = useSkills();
  const associated = new Set(state.associatedSkillIds);
  return (
    <SelectableSectionList
      // Other teams have others listed first.
      key={state.selectedTeamIds.join()}
      items={read.data}
      read={read}
      search={search}
      onSearch={setSearch}
      textOf={nameOf}
      divide={(found) => divide(found, ({ _id }) => associated.has(_id), !!search)}
      allLabel={t('filters:allSkills')}
      selectedIds={state.selectedSkillIds}
      onChange={(selectedSkillIds) => dispatch({ type: 'SELECT', payload: { selectedSkillIds } })}
      renderItem={(skill, isSelected, onPress) => (
        <SkillFilterItem skill={skill} isSelected={isSelected} onPressItem={onPress} />
      )}
    />
  );
}

interface Props {
  skill: Skill;
  isSelected: boolean;
  onPressItem: () => void;
}

function SkillFilterItem({ skill, isSelected, onPressItem }: Props) {
  const { language } = useTranslation().i18n;
  const preferredLocales = usePreferredLocales();
  return (
    <FilterRow
      status={isSelected ? 'checked' : 'unchecked'}
      icon={<View style={[styles.dot, { backgroundColor: skill.getColorToHex() }]} />}
      onPress={onPressItem}
    >
      {skill.getAbbreviationOrName(language, preferredLocales)}
    </FilterRow>
  );
}

const styles = StyleSheet.create({ dot: { width: 12, height: 12, borderRadius: 6 } });
