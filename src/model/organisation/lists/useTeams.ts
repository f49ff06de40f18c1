/*
 * Reads the company's teams and sorts them by the name that `nameOf` gives, following the rules of
 * the current language. The sorting is done while rendering and not in the query, so another
 * language needs no new request.
 */
import { seldomChanges } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { useTranslation } from '@/i18n/useTranslation';
import { sortByText } from '@/model/collections/sortByText';
import { useNameOf } from '../useNameOf';
import { teamService } from './teamService';

export const teamsQuery = { ...teamService.getAll.query(), ...seldomChanges };

/** The open company's teams by name. */
export function useTeams({ enabled = true } = {}) {
  const { language } = useTranslation().i18n;
  const nameOf = useNameOf();
  const read = useRead({ ...teamsQuery, enabled });
  return {
    ...read,
    teams: sortByText(read.data ?? [], nameOf, language),
    isLoadingTeams: read.isLoading,
  };
}
