import { useTranslation } from '@/i18n/useTranslation';
import { useAvailabilitiesApi } from '@/model/scheduling/availability/AvailabilitiesApi';
import type { WeekDayAvailabilityBody } from '@/model/scheduling/availability/endpoints';
import { useMembersAvailabilitiesApi } from '@/model/scheduling/availability/MembersAvailabilitiesApi';
import type { WeekDayAvailability } from '@/model/scheduling/availability/WeekDayAvailability';
import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import { NUMBER_OF_MILLISECONDS_PER_DAY } from '@/model/time/units';
import { useDialogsContext } from '@/http/DialogsContext';
import { useWrite } from '@/http/useWrite';
import { keysOfAvailability } from '../availabilityKeys';
import { saysTheSame } from './saysTheSame';

type Save = { memberId: string; availabilityId?: string; onDone: () => void };

/** Hands in a new weekly availability, or what was changed in one. */
export function useSaveAvailability({ memberId, availabilityId, onDone }: Save) {
  const { t } = useTranslation();
  const { alert } = useDialogsContext();
  const api = useAvailabilitiesApi();
  const memberApi = useMembersAvailabilitiesApi(memberId);
  return useWrite<[WeekDayAvailabilityBody], WeekDayAvailability | undefined>({
    async write(body) {
      if (availabilityId) return api.updateWeekDayAvailability(availabilityId, body);
      await memberApi.createWeekDayAvailability(body);
      return undefined;
    },
    async findAnswer(body) {
      if (availabilityId) return undefined;
      const records = await api.getWeekDays({
        from: (body.fromDate ?? 0) - NUMBER_OF_MILLISECONDS_PER_DAY,
        forMemberIds: [memberId],
        includeRelationships: true,
      });
      return records.find(
        (record) =>
          // What was refused can be handed in anew.
          record.approval?.status !== ApprovalStatus.REFUSED && saysTheSame(record, body),
      );
    },
    invalidates: keysOfAvailability,
    onDone(updated) {
      if (availabilityId) {
        const isApproved = updated?.approval?.status === ApprovalStatus.APPROVED;
        const outcome = isApproved ? 'updated' : 'needsApproval';
        alert(undefined, {
          variant: isApproved ? 'success' : 'warning',
          title: t(`availability:manage.${outcome}.title`),
          message: t(`availability:manage.${outcome}.message`),
        });
      }
      onDone();
    },
  });
}
