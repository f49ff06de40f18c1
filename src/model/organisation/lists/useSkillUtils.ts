import type { SimplifiedSkill } from '../Skill';
import { useNameOf } from '../useNameOf';

/** The positions as a list offers them. */
export function useSkillUtils() {
  const nameOf = useNameOf();
  return {
    getSkillOptions: (skills: readonly SimplifiedSkill[]) =>
      skills.map((skill) => ({ label: nameOf(skill), value: skill._id })),
  };
}
