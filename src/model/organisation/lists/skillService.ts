import { send } from '@/http/service';
import { organisationEndpoints } from '../endpoints';

export const skillService = {
  /** The positions of these ids, or all of them without any. */
  async getSkillsIn(ids: readonly string[]) {
    const skills = await send(organisationEndpoints.getSkills, {});
    return ids.length ? skills.filter(({ _id }) => ids.includes(_id)) : skills;
  },
};
