import { httpClient } from '@/http/httpClients';
import { organisationEndpoints } from '../endpoints';
import { groupPath } from '../groupPath';

export const skillService = {
  /** The positions of these ids, or all of them without any. */
  async getSkillsIn(ids: readonly string[]) {
    const call = { params: await groupPath() };
    const skills = await httpClient.send(organisationEndpoints.getSkills, call);
    return ids.length ? skills.filter(({ _id }) => ids.includes(_id)) : skills;
  },
};
