/*
 * Reads the company's positions, with an empty list until they arrive. `skillsQuery` can also be
 * used without the hook.
 */
import { seldomChanges } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { skillService } from './skillService';

export const skillsQuery = { ...skillService.getAll.query(), ...seldomChanges };

/** The open company's positions. */
export function useSkills({ enabled = true } = {}) {
  const read = useRead({ ...skillsQuery, enabled });
  return { ...read, skills: read.data ?? [] };
}
