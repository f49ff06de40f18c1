/*
 * Joins the company's list of skills to the general picker sheet. Selection and visibility belong
 * to the parent, and only the list is read here.
 */
import { useSkills } from '@/model/organisation/lists/useSkills';
import type { SimplifiedSkill } from '@/model/organisation/Skill';
import { SkillPickerBottomSheet } from '@/ui/selection/SkillPickerBottomSheet';

interface Props {
  visible: boolean;
  selectedSkills: readonly SimplifiedSkill[];
  /**
   * Has to get the complete choice, since CandidateSkills sends it as the candidate's new skills.
   */
  onSelect: (skills: SimplifiedSkill[]) => void;
  onDismiss: () => void;
}

/** Offers all positions of the company, those of the candidate ticked. */
export function CandidateSkillsPicker({ visible, selectedSkills, onSelect, onDismiss }: Props) {
  // What remains beside the list is the state of its loading, which the sheet gets as a whole.
  const { skills, ...read } = useSkills();
  return (
    <SkillPickerBottomSheet
      multiple
      visible={visible}
      skills={skills}
      read={read}
      selected={selectedSkills}
      valueChanged={onSelect}
      onDismiss={onDismiss}
    />
  );
}
