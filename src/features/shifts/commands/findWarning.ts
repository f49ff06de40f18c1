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

export type Warning = { warningMessages: string[]; message: string };

/** Asks whether somebody gets a shift in spite of all that, unless the person knows it. */
export function askUnlessKnown(
  warningMessages: string[],
  code: ActionCode,
  known: readonly string[] = [],
): Warning | undefined {
  if (warningMessages.every((text) => known.includes(text))) return undefined;
  const action = nameOfAction(code);
  const number = warningMessages.length === 1 ? 'singular' : 'plural';
  return {
    warningMessages,
    message: i18n.t(`event:affinityType.affinityMessage_${number}`, { action }),
  };
}

/** What the service has against giving a shift to a member, as a question, unless all of it is `known`. */
export async function findWarning(
  { eventId, ...query }: Gift,
  code: ActionCode,
  known?: readonly string[],
): Promise<Warning | undefined> {
  const asked = { ...query, locale: currentLanguage };
  const { warningMessages = [] } = await eventAnswerApi.getAffinity(eventId, asked);
  return askUnlessKnown(warningMessages, code, known);
}
