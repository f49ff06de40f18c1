import { useQuery } from '@tanstack/react-query';
import { useTranslation } from '@/i18n/useTranslation';
import { sortByText } from '../sortByText';
import { useNameOf } from '../useNameOf';
import { teamService } from './teamService';

/** The open company's teams by name. Once a request has failed nobody waits for them, though it is repeated. */
export function useTeams({ enabled = true } = {}) {
  const { language } = useTranslation().i18n;
  const nameOf = useNameOf();
  const {
    data = [],
    isLoading,
    failureCount,
  } = useQuery({ queryKey: ['teams'], queryFn: teamService.getAll, enabled });
  return {
    teams: sortByText(data, nameOf, language),
    isLoadingTeams: isLoading && failureCount === 0,
  };
}
