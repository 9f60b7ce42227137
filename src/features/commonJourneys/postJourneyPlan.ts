import { CMJ_SERVICES_LIST_LENGTH } from '@/config/home';
import { RealTimeClassification } from '@/config/journeys';
import type { LiveService } from '@/model/live/records';
import { withoutNulls } from '@/model/withoutNulls';
import { apiGateway } from '@/services/gateway/apiGateway';

/** The part of the planner's response that the app reads. */
export interface JourneyPlanAnswer {
  readonly outwardJourney?: readonly LiveService[];
  readonly generatedTime?: string;
}

const getDeparture = ({ journeySequence }: LiveService) =>
  journeySequence?.legs?.[0]?.scheduledTime?.departure ?? '';

const plan = async (body: object, outwardTime: string, realtimeEnquiry: string) => {
  const { data } = await apiGateway.post(
    '/ojp-gateway/journey-plan',
    {
      ...body,
      realtimeEnquiry,
      outwardTime,
      planAnytimeToday: true,
    },
    { readsErrors: true },
  );
  return withoutNulls<JourneyPlanAnswer>(data);
};

/** The next trains with live alternatives, cancelled ones included. */
export const postJourneyPlan = async (
  body: object,
  outwardTime: string,
): Promise<JourneyPlanAnswer> => {
  const standard = await plan(body, outwardTime, 'STANDARD');
  const alternatives = await plan(body, outwardTime, 'CHECK_ALTERNATIVES');
  const cancelled = (standard.outwardJourney ?? []).filter(
    ({ realtimeClassification }) => realtimeClassification === RealTimeClassification.CANCELLED,
  );
  // All times have the same format, so sorting the strings sorts the times.
  const outwardJourney = [...(alternatives.outwardJourney ?? []), ...cancelled]
    .sort((a, b) => getDeparture(a).localeCompare(getDeparture(b)))
    .slice(0, CMJ_SERVICES_LIST_LENGTH);
  return { ...alternatives, outwardJourney };
};
