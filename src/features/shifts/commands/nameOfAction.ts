import { i18n } from '@/i18n/i18n';
import type { TextKey } from '@/i18n/TextKey';
import type { ActionCode } from './ActionCode';

/** The action as a part of a question: "cancel". */
export const nameOfAction = (code: ActionCode): string =>
  i18n.t(`event:recurrence.action.${code}` as TextKey).toLowerCase();
