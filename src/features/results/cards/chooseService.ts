import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { getOrderDetails } from '@/features/order/openOrder';
import type { ServiceSelection } from '@/features/order/serviceSelection';
import type { Fare } from '@/model/journeyPlan/Fare';
import { Fares } from '@/model/journeyPlan/Fares';
import type { Service } from '@/model/journeyPlan/Service';
import { getPriceUtil } from '@/model/price';
import { mixpanelTrackEvent } from '@/services/telemetry/useMixpanel';
import { recordFare, recordTicket } from '../fares/basketRecords';
import type { PointToPointService } from '../fares/chooseFare';
import { compareToReturn } from './cheaperReturn';

interface Choice {
  readonly service: Service;
  /** The fare shown on the card. */
  readonly fare: Fare;
  readonly isCheapest: boolean;
  /** The price of both journeys in pence. */
  readonly overallPrice?: number;
  readonly serviceNumber: number;
  /** The outward service that was chosen when the card was rendered. */
  readonly outboundService?: ServiceSelection;
}

/** Two taps within this time, in milliseconds, count as one. */
const DOUBLE_TAP = 300;

/** When each outward service was chosen. */
const choiceTimes = new WeakMap<ServiceSelection, number>();

/** Orders the service. For a return ticket, the first call only selects the outward service. */
export const chooseService = (
  pointToPointService: PointToPointService,
  { service, fare, isCheapest, overallPrice, serviceNumber, outboundService }: Choice,
) => {
  const search = pointToPointService.getSnapshot();
  // A double press must not order the outward service for the return journey, too.
  const isOutdated = (search.context.outboundService ?? undefined) !== outboundService;
  if (isOutdated || search.hasTag('loading') || search.hasTag('orderLoading')) {
    return;
  }
  const { journey, fares } = service;
  const record = (event: string) => {
    recordFare(fare, getOrderDetails().orderId);
    mixpanelTrackEvent(event, { list_position: serviceNumber });
  };

  if (!search.matches('return')) {
    recordTicket({ fare, outward: journey, value: fare.getPrice() });
    record(MIXPANEL_PROPERTY.OUTBOUND_ADDED);
    pointToPointService.send({
      type: 'OUTBOUND_SERVICE_ORDERED',
      outboundService: { fare, journey, isCheapest, fares },
    });
    return;
  }

  if (!outboundService) {
    record(MIXPANEL_PROPERTY.OUTBOUND_ADDED);
    const cheapestReturnFare = Fares.getCheapestFromList(fares.returns);
    const selected = { fare, journey, isCheapest, cheapestReturnFare };
    choiceTimes.set(selected, Date.now());
    pointToPointService.send({ type: 'OUTBOUND_SERVICE_SELECTED', outboundService: selected });
    return;
  }

  if (Date.now() - (choiceTimes.get(outboundService) ?? 0) < DOUBLE_TAP) {
    // The list of return journeys has appeared under the finger.
    return;
  }
  const value = getPriceUtil(overallPrice || fare.getPrice());
  recordTicket({ fare, outward: outboundService.journey, inward: journey, value });
  record(MIXPANEL_PROPERTY.RETURN_ADDED);
  const comparison = compareToReturn(outboundService, fare, service);
  if (comparison) {
    pointToPointService.send({
      type: 'RETURN_SERVICE_CHEAPER_DETECTED',
      returnService: { fare, journey, isCheapest: false },
      ...comparison,
    });
  } else {
    pointToPointService.send({
      type: 'RETURN_SERVICE_ORDERED',
      returnService: { fare, journey, isCheapest },
    });
  }
};
