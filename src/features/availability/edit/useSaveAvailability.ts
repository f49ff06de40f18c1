import { useTranslation } from '@/i18n/useTranslation';
import { useAvailabilitiesApi } from '@/model/scheduling/availability/AvailabilitiesApi';
import type { WeekDayAvailabilityBody } from '@/model/scheduling/availability/endpoints';
import { useMembersAvailabilitiesApi } from '@/model/scheduling/availability/MembersAvailabilitiesApi';
import type {
  WeekDayAvailability,
  WeekDayAvailabilityWithRelations,
} from '@/model/scheduling/availability/WeekDayAvailability';
import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import { NUMBER_OF_MILLISECONDS_PER_DAY } from '@/model/time/units';
import { useDialogsContext } from '@/http/DialogsContext';
import { mergeFields } from '@/ui/form/mergeFields';
import { useCreateOnce } from '@/ui/form/useCreateOnce';
import { keysOfAvailability } from '../availabilityKeys';
import { createUpdate } from './AvailabilityManageFormValues';
import { saysTheSame } from './saysTheSame';

interface Save {
  memberId: string;
  /** The one that is changed, as it was when the form opened. */
  shown?: WeekDayAvailabilityWithRelations;
  /** What the form would send for a record that nobody has changed. */
  toBody: (record: WeekDayAvailabilityWithRelations) => WeekDayAvailabilityBody;
  onDone: () => void;
}

/** Hands in a new weekly availability, or what was changed in one. */
export function useSaveAvailability({ memberId, shown, toBody, onDone }: Save) {
  const { t } = useTranslation();
  const { alert } = useDialogsContext();
  const api = useAvailabilitiesApi();
  const memberApi = useMembersAvailabilitiesApi(memberId);
  return useCreateOnce<WeekDayAvailabilityBody, WeekDayAvailability>({
    async create(body) {
      if (!shown) {
        await memberApi.createWeekDayAvailability(body);
        return undefined;
      }
      const now = await api.getWeekDayAvailability(shown._id);
      const inseparable = ['fromDate', 'toDate'] as const;
      const merged =
        now.isPending && mergeFields({ wanted: body, shown, now, read: toBody, inseparable });
      // Somebody has decided on it meanwhile, or changed the same: that is what the person sees next.
      if (!merged) return undefined;
      return api.updateWeekDayAvailability(now._id, createUpdate(merged, now));
    },
    async find(body) {
      if (shown) return undefined;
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
    change: (record, body) => api.updateWeekDayAvailability(record._id, createUpdate(body, record)),
    invalidates: keysOfAvailability,
    onDone(updated) {
      if (shown && updated) {
        const isApproved = updated.approval?.status === ApprovalStatus.APPROVED;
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
