import { i18n } from '@/i18n/i18n';
import { toLowerFirstLetter } from '@/model/formatting/toLowerFirstLetter';
import type { RecurrenceOption } from '@/model/scheduling/event/RecurrenceRequest';
import type { ActionCode } from './ActionCode';
import { nameOfAction } from './nameOfAction';

/** Whether the action reaches this shift alone, with nothing to choose. */
export function isThisShiftOnly([only, ...others]: RecurrenceOption[]): boolean {
  const { andTheFollowing, all } = only?.request ?? {};
  return !!only && !others.length && !andTheFollowing && !all;
}

/** What is asked about the scopes that an action can have. */
export function describeScope(
  options: RecurrenceOption[],
  code: ActionCode,
  warnings: number,
): string {
  const action = nameOfAction(code);
  const [only, ...others] = options;
  if (!only || others.length) return i18n.t('event:recurrence.howToApply', { action });
  const recurrence = isThisShiftOnly(options)
    ? i18n.t('event:recurrence.thisShift')
    : toLowerFirstLetter(only.text);
  if (!warnings) return i18n.t('event:recurrence.descriptionSingle', { action, recurrence });
  return i18n.t(
    warnings > 1 ? 'event:affinityType.recurrencePlural' : 'event:affinityType.recurrenceSingular',
    { action, recurrence },
  );
}
