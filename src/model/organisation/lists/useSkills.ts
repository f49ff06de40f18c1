import { seldomChanges } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { skillService } from './skillService';

export const skillsQuery = (ids: readonly string[] = []) => ({
  queryKey: ['skills', ...ids],
  queryFn: () => skillService.getSkillsIn(ids),
  ...seldomChanges,
});

/** The open company's positions, or those of the ids alone. */
export function useSkills(ids: readonly string[] = [], { enabled = true } = {}) {
  const read = useRead({ ...skillsQuery(ids), enabled });
  return { ...read, skills: read.data ?? [] };
}
