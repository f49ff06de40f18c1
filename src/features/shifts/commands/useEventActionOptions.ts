import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import type { ActionCode } from './ActionCode';
import { accept, actionTable } from './actionTable';

/** How a dialog looks that asks about an action on a shift, and what it asks. */
export function useEventActionOptions(event: ScheduleEvent, actionCode: ActionCode) {
  const { t } = useTranslation();
  const memberId = useCurrentMember()?._id ?? '';
  const question = actionTable[actionCode]?.question ?? [accept];
  const [look, text] = typeof question === 'function' ? question(event, memberId) : question;
  const key: TextKey | undefined = text && `event:detail.actionConfirmation.${text}`;
  return { look, description: key && t(key) };
}
