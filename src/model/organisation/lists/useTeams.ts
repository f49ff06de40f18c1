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
  const { data = [], isLoading } = useRead({
    queryKey: ['teams'],
    queryFn: teamService.getAll,
    enabled,
    ...seldomChanges,
  });
  return { teams: sortByText(data, nameOf, language), isLoadingTeams: isLoading };
}
