import type { RealTimeClassification } from '@/config/journeys';
import type { Leg } from '@/model/journeyPlan/Leg';
import type { Service } from '@/model/journeyPlan/Service';
import type { LiveLeg } from '@/model/live/records';

/** For `CommonJourneyCallingPoints`. */
export type CallingPointsParameters = {
  leg: LiveLeg;
  /** The train's id, as the leg's outlook gives it. */
  serviceId: string;
  realtimeClassification?: RealTimeClassification;
};

/** For `JourneyInfoCallingPointsFuture`. */
export type FutureCallingPointsParameters = {
  leg: Leg;
  journeyService: Service;
  /** The train's id, once the leg's outlook has given it. */
  departureServiceId?: string;
  realtimeClassification?: RealTimeClassification;
  serviceId?: string;
  callingPointsId?: string;
};
