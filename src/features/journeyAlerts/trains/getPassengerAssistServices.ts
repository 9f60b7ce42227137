import type { LegStop } from '@/model/journeyPlan/Leg';
import { ServiceTime } from '@/model/ServiceTime';
import { apiGateway } from '@/services/gateway/apiGateway';
import type { AlertJourney } from '../records';

export interface TrainSearch {
  /** NLC codes. */
  readonly origin: string;
  readonly destination: string;
  /** A London time in the back end's format. */
  readonly time: string;
  /** Whether to list departures after the time, or arrivals before it. */
  readonly isDepart?: boolean;
  /** Lists only trains whose delays are claimed for automatically. */
  readonly delayRepayFiltering?: boolean;
}

/** A journey as the planner returns it; its `id` is the same in every search. */
export interface FoundJourney extends AlertJourney {
  readonly id: string;
  readonly changes: number;
  readonly origin: LegStop;
  readonly destination: LegStop;
}

/** Up to five journeys, without fares. */
export const getPassengerAssistServices = async ({
  origin,
  destination,
  time,
  isDepart = true,
  delayRepayFiltering = false,
}: TrainSearch): Promise<readonly FoundJourney[]> => {
  const asked = new ServiceTime(time);
  const [start, end] = isDepart
    ? [asked.minus({ minutes: 1 }), asked.plus({ hours: 2 })]
    : [asked.minus({ hours: 2 }), asked.plus({ minutes: 1 })];
  const { data } = await apiGateway.post(
    '/jp/journey-plan',
    {
      origin,
      destination,
      outward: {
        rangeStart: start.formatISOForAPI(),
        rangeEnd: end.formatISOForAPI(),
        arriveDepart: isDepart ? 'Depart' : 'Arrive',
      },
      openReturn: false,
      adults: 1,
      children: 0,
      disableGroupSavings: true,
      numJourneys: 5,
      showCheapest: false,
      doRealTime: false,
      keepAllZoneFares: false,
      filterFares: true,
      delayRepayFiltering,
    },
    { readsErrors: true },
  );
  const services: readonly { journey: FoundJourney }[] = data?.result?.outward ?? [];
  return services.map(({ journey }) => journey);
};
