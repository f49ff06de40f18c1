import type { DateTime } from 'luxon';
import { type Read, useRead } from '@/http/useRead';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import { useCompanyTime } from '@/model/organisation/useCompanyTime';
import { useGroupId } from '@/model/organisation/useGroupId';
import { sortByText } from '@/model/collections/sortByText';
import { useNameOf } from '@/model/organisation/useNameOf';
import { wallClockIn } from '@/model/time/wallClock';
import { groupModulesQuery } from '@/session/company/GroupModulesProvider';
import { useUserPermissionSettings } from '@/session/company/UserPermissionSettingsProvider';
import { type EventFormStart, loadEventForm } from './loadEventForm';
import { useEventFormService } from './values/useEventFormService';

interface Options {
  eventId?: string;
  /** The calendar day of a new shift, in whatever zone. */
  initialDate?: DateTime;
  isReplacement?: boolean;
}

/** Loads what the form starts from, once for each time that it opens. */
export function useEventFormStart({
  eventId,
  initialDate,
  isReplacement = false,
}: Options): Read<EventFormStart> {
  const { language } = useTranslation().i18n;
  const nameOf = useNameOf();
  const modules = groupModulesQuery(useGroupId());
  const service = useEventFormService();
  const readTime = useCompanyTime();
  const { skillIds = [], locationIds = [] } = useCurrentMember() ?? {};
  const { manager, employee } = useUserPermissionSettings().shiftPermissionSettings;

  /** Managers use whatever their teams have, employees what is their own. */
  const mayUse = (ids: readonly string[] | 'ALL' | undefined, { _id }: { _id: string }) =>
    ids === 'ALL' || !!ids?.includes(_id);
  const ofManager = manager.canCreate ? 'ALL' : undefined;

  /** The chosen day, or today, by the clocks of the company. */
  function getDay(): DateTime {
    const now = readTime(Date.now());
    return initialDate ? wallClockIn(initialDate, now.zoneName ?? 'utc') : now;
  }

  return useRead({
    queryKey: ['event-form', eventId, initialDate, isReplacement],
    queryFn: () =>
      loadEventForm({
        service,
        modules,
        eventId,
        day: getDay(),
        isReplacement,
        arrange: ({ teams, skills, locations }) => ({
          teams: sortByText(teams, nameOf, language).filter(
            (team) => mayUse(manager.teamIds, team) || mayUse(employee.teamIds, team),
          ),
          skills: sortByText(skills, nameOf, language).filter((skill) =>
            mayUse(ofManager ?? skillIds, skill),
          ),
          locations: sortByText(locations, (location) => location.getName(), language).filter(
            (location) => mayUse(ofManager ?? locationIds, location),
          ),
        }),
      }),
    // Nobody's half-written shift begins anew.
    staleTime: Infinity,
    gcTime: 0,
  });
}
