import { useQuery } from '@tanstack/react-query';
import { skillService } from './skillService';

/** The open company's positions, or those of the ids alone. */
export function useSkills(ids: readonly string[] = [], { enabled = true } = {}) {
  const query = useQuery({
    queryKey: ['skills', ...ids],
    queryFn: () => skillService.getSkillsIn(ids),
    enabled,
  });
  return { ...query, skills: query.data ?? [] };
}
