import { useRead } from '@/http/useRead';
import { operation } from '@/http/service';
import { mapBy } from '@/model/collections/collections';
import { eventEndpoints } from '@/model/scheduling/event/endpoints';
import { useGroupModulesContext } from '@/session/company/GroupModulesProvider';

const getQualifications = operation(eventEndpoints.getQualifications);

export const eventQualificationsQuery = (eventId: string) => ({
  ...getQualifications.query(eventId),
  retry: false,
});

/** What a shift requires of whoever works it, in companies that look after such things. */
export function useEventQualifications(eventId: string) {
  const { isLoadingGroupModules, showQualifications } = useGroupModulesContext();
  const { data, isLoading, error, refresh } = useRead({
    ...eventQualificationsQuery(eventId),
    enabled: showQualifications && !!eventId,
  });
  return {
    qualifications: data?.qualifications ?? [],
    categoriesMap: mapBy(data?.categories, '_id'),
    /** Why nobody knows. */
    failure: !data && error ? { error, refresh } : undefined,
    isLoadingQualifications: isLoading || isLoadingGroupModules,
  };
}
