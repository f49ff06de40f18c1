import { seldomChanges } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { useTranslation } from '@/i18n/useTranslation';
import { sortByText } from '../sortByText';
import { useNameOf } from '../useNameOf';
import { teamService } from './teamService';

/** The open company's teams by name. */
export function useTeams({ enabled = true } = {}) {
  const { language } = useTranslation().i18n;
  const nameOf = useNameOf();
  const read = useRead({
    queryKey: ['teams'],
    queryFn: teamService.getAll,
    enabled,
    ...seldomChanges,
  });
  return {
    ...read,
    teams: sortByText(read.data ?? [], nameOf, language),
    isLoadingTeams: read.isLoading,
  };
}
