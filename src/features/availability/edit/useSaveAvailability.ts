import { useState } from 'react';
import { ChangedByOthersError } from '@/http/ChangedByOthersError';
import { useDialogsContext } from '@/http/DialogsContext';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import { useAvailabilitiesApi } from '@/model/scheduling/availability/AvailabilitiesApi';
import { useMembersAvailabilitiesApi } from '@/model/scheduling/availability/MembersAvailabilitiesApi';
import { useWeekDayAvailabilityUtil } from '@/model/scheduling/availability/useWeekDayAvailabilityUtil';
import type {
  WeekDayAvailability,
  WeekDayAvailabilityWithRelations,
} from '@/model/scheduling/availability/WeekDayAvailability';
import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import { isSaidIn } from '@/ui/form/rebase';
import { useChange } from '@/ui/form/useChange';
import { useCreate } from '@/ui/form/useCreate';
import { keysOfAvailability } from '../availabilityKeys';
import { useWriteDecision } from '../useWriteDecision';
import {
  type AvailabilityManageFormValues,
  createBody,
  createUpdate,
} from './AvailabilityManageFormValues';

interface Saving {
  memberId: string;
  /** The one that is changed. */
  availabilityId?: string;
  /** What the form said as it opened. */
  seen: AvailabilityManageFormValues;
  /** What it would say of a record. */
  read: (record: WeekDayAvailabilityWithRelations) => AvailabilityManageFormValues;
  onDone: () => void;
}

/** The note of a change is a new one each time. */
type Changes = Omit<AvailabilityManageFormValues, 'note'> & { note?: string };

const withoutNote = ({ note: _note, ...values }: AvailabilityManageFormValues): Changes => values;

/** Hands in a new weekly availability, or what was changed in one as long as nobody has decided on it. */
export function useSaveAvailability({ memberId, availabilityId = '', seen, read, onDone }: Saving) {
  const { t } = useTranslation();
  const { alert } = useDialogsContext();
  const writeDecision = useWriteDecision();
  const { sortDaysForCurrentGroup } = useWeekDayAvailabilityUtil();
  const api = useAvailabilitiesApi();
  const memberApi = useMembersAvailabilitiesApi(memberId);
  const ownId = useCurrentMember()?._id;
  const [isDecided, setIsDecided] = useState(false);
  const tell = (outcome: 'updated' | 'needsApproval') =>
    alert(undefined, {
      variant: outcome === 'updated' ? 'success' : 'warning',
      title: t(`availability:manage.${outcome}.title`),
      message: t(`availability:manage.${outcome}.message`),
    });

  const toBody = ({ weeks, note = '', ...values }: Changes) =>
    createBody({
      ...values,
      note,
      weeks: weeks.map(({ days }) => ({ days: sortDaysForCurrentGroup(days, ({ day }) => day) })),
    });
  const update = (values: Changes, now: WeekDayAvailability) =>
    api.updateWeekDayAvailability(now._id, createUpdate(toBody(values), now));

  const creating = useCreate<AvailabilityManageFormValues, WeekDayAvailabilityWithRelations>({
    load: ({ fromDate }) =>
      api.getWeekDays({
        // It answers with those that begin later.
        from: fromDate.minus({ days: 1 }).toMillis(),
        forMemberIds: [memberId],
        includeRelationships: true,
      }),
    isFrom: (record, values) =>
      // What was refused can be handed in anew.
      record.approval?.status !== ApprovalStatus.REFUSED &&
      isSaidIn({ ...read(record), note: record.note ?? '' }, values),
    async write(values, [made]) {
      if (made) await update(values, made);
      else await memberApi.createWeekDayAvailability(toBody(values));
    },
    invalidates: keysOfAvailability,
    onDone() {
      // The screen beneath goes on showing the one that was decided.
      if (isDecided) tell(memberId === ownId ? 'needsApproval' : 'updated');
      onDone();
    },
  });
  const changing = useChange<Changes, WeekDayAvailabilityWithRelations, WeekDayAvailability>({
    seen: withoutNote(seen),
    load: () => api.getWeekDayAvailability(availabilityId),
    read: (record) => withoutNote(read(record)),
    together: ['fromDate', 'toDate'],
    async send(values, now) {
      if (now.isPending) return update(values, now);
      // Nobody changes it from then on: the next press hands in a new one.
      setIsDecided(true);
      const message = [writeDecision(now), t('changedMeanwhile')].filter(Boolean).join('\n\n');
      throw new ChangedByOthersError({}, message);
    },
    invalidates: keysOfAvailability,
    onDone(updated) {
      if (updated) tell(updated.isApproved ? 'updated' : 'needsApproval');
      onDone();
    },
  });
  return availabilityId && !isDecided ? changing : creating;
}
