import { seldomChanges } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { skillService } from './skillService';

/** The open company's positions, or those of the ids alone. */
export function useSkills(ids: readonly string[] = [], { enabled = true } = {}) {
  const read = useRead({
    queryKey: ['skills', ...ids],
    queryFn: () => skillService.getSkillsIn(ids),
    enabled,
    ...seldomChanges,
  });
  return { ...read, skills: read.data ?? [] };
}
