import { currentLanguage } from '@/http/locale';
import { i18n } from '@/i18n/i18n';
import { eventAnswerApi } from '@/model/scheduling/invitation/eventAnswerApi';
import type { ActionCode } from './ActionCode';
import { nameOfAction } from './nameOfAction';

interface Gift {
  eventId: string;
  memberId: string;
  /** What the member would work no longer. */
  skipEventId?: string;
}

/** What the service has against giving a shift to a member, as a question, beside what is `known` already. */
export async function findWarning(
  { eventId, ...query }: Gift,
  code: ActionCode,
  known: readonly string[] = [],
): Promise<{ warningMessages: string[]; message: string } | undefined> {
  const affinity = await eventAnswerApi.getAffinity(eventId, { ...query, locale: currentLanguage });
  const warningMessages = affinity.warningMessages?.filter((text) => !known.includes(text)) ?? [];
  const count = warningMessages.length;
  if (!count) return undefined;
  const action = nameOfAction(code);
  return {
    warningMessages,
    message: i18n.t('event:affinityType.affinityMessage', { count, action }),
  };
}
