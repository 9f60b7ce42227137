import type { RealTimeClassification } from '@/config/journeys';
import type { Leg } from '@/model/journeyPlan/Leg';
import type { Service } from '@/model/journeyPlan/Service';

export type FutureCallingPointsParameters = {
  leg: Leg;
  journeyService: Service;
  /** The id of the live service, where it is known. */
  departureServiceId?: string;
  realtimeClassification?: RealTimeClassification;
  serviceId?: string;
  callingPointsId?: string;
};
