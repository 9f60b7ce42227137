import { CMJ_SERVICES_LIST_LENGTH } from '@/config/home';
import { RealTimeClassification } from '@/config/journeys';
import { apiGateway } from '@/services/gateway/apiGateway';

export interface LiveJourney {
  readonly realtimeClassification?: string;
  readonly journeySequence?: {
    readonly legs?: readonly { readonly scheduledTime?: { readonly departure?: string } }[];
  };
}

/** The planner's answer; it carries more than is named here. */
export interface JourneyPlanAnswer {
  readonly outwardJourney?: readonly LiveJourney[];
  readonly generatedTime?: string;
}

const getDeparture = ({ journeySequence }: LiveJourney) =>
  journeySequence?.legs?.[0]?.scheduledTime?.departure ?? '';

const plan = async (body: object, outwardTime: string, realtimeEnquiry: string) => {
  const { data } = await apiGateway.post('/ojp-gateway/journey-plan', {
    ...body,
    realtimeEnquiry,
    outwardTime,
    planAnytimeToday: true,
  });
  return data as JourneyPlanAnswer;
};

/** The next trains with live alternatives, and among them those that were cancelled. */
export const postJourneyPlan = async (
  body: object,
  outwardTime: string,
): Promise<JourneyPlanAnswer> => {
  const standard = await plan(body, outwardTime, 'STANDARD');
  const alternatives = await plan(body, outwardTime, 'CHECK_ALTERNATIVES');
  const cancelled = (standard.outwardJourney ?? []).filter(
    ({ realtimeClassification }) => realtimeClassification === RealTimeClassification.CANCELLED,
  );
  // The back end writes all times alike, so their texts sort as the times do.
  const outwardJourney = [...(alternatives.outwardJourney ?? []), ...cancelled]
    .sort((a, b) => getDeparture(a).localeCompare(getDeparture(b)))
    .slice(0, CMJ_SERVICES_LIST_LENGTH);
  return { ...alternatives, outwardJourney };
};
