import type { Duration } from 'luxon';
import { i18n } from '@/i18n/i18n';
import { MarketRequestStatus } from '@/model/scheduling/event/EventMarketRequest';
import { EventText } from '@/model/scheduling/event/EventText';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { minutesToDuration } from '@/model/time/instants';

const { t } = i18n;

/** What the service says of the shift's state, in words. */
export function getDisplayStatusText(
  event: ScheduleEvent,
  formatDuration: (duration: Duration) => string,
): string | undefined {
  const { clocking, request, uiProperties } = event;
  const text = uiProperties?.text;
  const name = uiProperties?.args?.name ?? '';
  const count = request?.interestedAnswersCount ?? 0;
  const paid = () => formatDuration(minutesToDuration(clocking?.paidDurationInM ?? 0));
  if (!text) return undefined;
  switch (text) {
    case EventText.PAID_DURATION:
      return paid();
    case EventText.IRREGULAR:
    case EventText.IRREGULAR_CLOCKING:
      return `${t('event:text.IRREGULAR')} - ${paid()}`;
    case EventText.IRREGULAR_LOCATION:
      return `${t('event:text.IRREGULAR_LOCATION')} - ${paid()}`;
    case EventText.REQUEST_INTERESTED:
      return count === 1
        ? t('event:text.REQUEST_TO_APPROVE', { value: name })
        : t('event:text.REQUEST_INTERESTED', { value: count });
    case EventText.SWAP_REQUEST_INTERESTED:
      return count === 1
        ? t('event:text.SWAP_REQUEST_INTERESTED', { name })
        : t('event:text.SWAP_REQUEST_INTERESTED_PLURAL', { value: count });
    case EventText.MARKET_REQUEST_PENDING:
    case EventText.MARKET_REQUEST_LOOKING:
      return nameMarketState(text, event);
    default: {
      const key = `event:text.${text}`;
      return i18n.has(key) ? t(key, { name, value: name }) : undefined;
    }
  }
}

/** The same of its publication on the job portal, as long as that lasts. */
export const getMarketStatusText = (event: ScheduleEvent): string | undefined =>
  event.marketRequest?.status === MarketRequestStatus.active
    ? nameMarketState(event.uiProperties?.marketText, event)
    : undefined;

function nameMarketState(state: EventText | undefined, { marketRequest }: ScheduleEvent) {
  if (state === EventText.MARKET_REQUEST_PENDING)
    return t('event:text.CANDIDATE_INTERESTED', {
      count: marketRequest?.applicationIds?.length ?? 0,
    });
  if (state === EventText.MARKET_REQUEST_LOOKING) return t('event:text.CANDIDATES_LOOKING');
  return undefined;
}
