import { useTranslation } from '@/i18n/useTranslation';
import type { SimplifiedSkill } from '@/model/organisation/Skill';
import { sortByText } from '@/model/collections/sortByText';
import { useNameOf } from '@/model/organisation/useNameOf';
import { type PickerProps, PickerSheet } from './PickerSheet';

interface Props<Skill> extends PickerProps<Skill> {
  skills: readonly Skill[];
  /** Positions that are listed, last, but cannot be the single choice. */
  getIsDisabled?: (skill: Skill) => boolean;
  /** Says why, under their names. */
  disabledMessage?: string;
}

export function SkillPickerBottomSheet<Skill extends SimplifiedSkill>({
  skills,
  getIsDisabled = () => false,
  disabledMessage,
  ...picker
}: Props<Skill>) {
  const { t, i18n } = useTranslation();
  const nameOf = useNameOf();
  const sorted = sortByText(skills, nameOf, i18n.language);
  return (
    <PickerSheet
      {...picker}
      title={t('tsl.skill_plural')}
      options={[
        ...sorted.filter((skill) => !getIsDisabled(skill)),
        ...sorted.filter(getIsDisabled),
      ]}
      label={nameOf}
      note={(skill) => (getIsDisabled(skill) ? disabledMessage : undefined)}
      isDisabled={getIsDisabled}
    />
  );
}
