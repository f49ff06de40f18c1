import { eventActionEndpoints } from '@/model/scheduling/event/endpoints';
import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import { MarketRequestStatus } from '@/model/scheduling/event/EventMarketRequest';
import { publishToMarket } from '../data/shifts/publishToMarket';
import { orNull } from '../frame/fields';
import { handle } from '../frame/handle';
import { Refusal } from '../frame/Refusal';
import { changeShifts } from './changeShifts';
import { scopeFields } from './shiftFields';

const { EDIT_MARKET_EVENT, PUBLISH_TO_MARKET, UNPUBLISH_FROM_MARKET } = EventActionCode;

/** Looking for people outside the company. */
export const jobPortal = [
  handle(eventActionEndpoints.publishToMarket, { body: scopeFields }, (call) =>
    changeShifts(
      call,
      PUBLISH_TO_MARKET,
      (shift, viewer) => {
        const location = call.company.locations.find(({ _id }) => _id === shift.locationId);
        if (!location?.locData.address)
          throw new Refusal(400, {
            en: 'The job portal needs the address of the workplace.',
            fr: 'Le portail d’emploi a besoin de l’adresse du lieu de travail.',
            es: 'El portal de empleo necesita la dirección del lugar de trabajo.',
          });
        publishToMarket(shift, viewer);
      },
      call.body,
    ),
  ),
  handle(eventActionEndpoints.unpublishFromMarket, (call) => {
    changeShifts(call, UNPUBLISH_FROM_MARKET, ({ marketRequest }) => {
      if (marketRequest) marketRequest.status = MarketRequestStatus.inactive;
    });
  }),
  handle(
    eventActionEndpoints.updateMarketRequest,
    {
      body: {
        'hourlyWages?': orNull(['number']),
        'recurrenceEndsAt?': orNull('number'),
        'positionDescriptions?': 'unknown',
      },
    },
    (call) => {
      const changes = Object.entries(call.body).map(([name, value]) => [name, value ?? undefined]);
      changeShifts(
        call,
        EDIT_MARKET_EVENT,
        ({ marketRequest }) => {
          if (marketRequest) Object.assign(marketRequest, Object.fromEntries(changes));
        },
        { andTheFollowing: true },
      );
    },
  ),
];
