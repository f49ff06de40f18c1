import { useTranslation } from '@/i18n/useTranslation';
import { useSkills } from '@/model/organisation/lists/useSkills';
import type { SimplifiedSkill } from '@/model/organisation/Skill';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { BottomSheet } from '@/ui/overlay/BottomSheet';
import { SkillPickerBottomSheet } from '@/ui/selection/SkillPickerBottomSheet';

interface Props {
  visible: boolean;
  selectedSkills: readonly SimplifiedSkill[];
  onSelect: (skills: SimplifiedSkill[]) => void;
  onDismiss: () => void;
}

/** Offers all positions of the company, those of the candidate ticked. */
export function CandidateSkillsPicker({ visible, selectedSkills, onSelect, onDismiss }: Props) {
  const { t } = useTranslation();
  const { skills, ...read } = useSkills();
  if (!read.data)
    return (
      <BottomSheet visible={visible} title={t('tsl.skill_plural')} onDismiss={onDismiss}>
        <NotLoaded {...read} />
      </BottomSheet>
    );
  return (
    <SkillPickerBottomSheet
      multiple
      visible={visible}
      skills={skills}
      selected={selectedSkills}
      valueChanged={onSelect}
      onDismiss={onDismiss}
    />
  );
}
