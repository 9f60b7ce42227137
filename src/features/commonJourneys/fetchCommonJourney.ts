import { createAsyncThunk } from '@reduxjs/toolkit';
import { APIErrorMessage } from '@/config/apiErrors';
import { Config } from '@/config/Config';
import { OperatorCodesByBrands } from '@/config/operators';
import { FallbackStationCrsByNlc } from '@/config/stations';
import { formatDateTime, getLondonDateTimeNow } from '@/model/live/railTime';
import type { StationRecord } from '@/model/Station';
import type { CommonJourney } from './CommonJourney';
import { type JourneyPlanAnswer, postJourneyPlan } from './postJourneyPlan';

export interface CommonJourneyQuery {
  /** `getRealTimeJourneyUniqueKey` of the journey. */
  readonly uniqueKey: string;
  readonly journey: CommonJourney;
  /** A text is what London's clocks show. */
  readonly departTime?: string | Date;
  readonly adult?: number;
  readonly child?: number;
  /** The answer replaces one on screen, without a loading state. */
  readonly isRefreshing?: boolean;
}

const { appTenant } = Config;

const getCode = ({ crs, nlc }: StationRecord) => crs || FallbackStationCrsByNlc[nlc ?? ''];

const isOwnTrainsOnly = (journey: CommonJourney) =>
  appTenant !== 'quindle' && journey[`${appTenant}Only`] === true;

const getRequestBody = ({ journey, adult = 1, child = 0 }: CommonJourneyQuery) => ({
  origin: getCode(journey.from),
  destination: getCode(journey.to),
  via: journey.via?.crs ? [journey.via.crs] : [],
  avoid: journey.avoid?.crs ? [journey.avoid.crs] : [],
  directTrains: Boolean(journey.directOnly),
  fareRequestDetails: { passengers: { adult, child }, fareClass: 'STANDARD' },
  ...(isOwnTrainsOnly(journey) && {
    operator: { code: OperatorCodesByBrands[appTenant], show: true },
  }),
});

interface Refusal {
  readonly response?: { readonly data?: { readonly errors?: { readonly message?: string } } };
}

export const fetchCommonJourney = createAsyncThunk<
  { journey: JourneyPlanAnswer },
  CommonJourneyQuery,
  { rejectValue: { message: string } }
>('common-journeys-widget/fetchCommonJourneyServices', async (query, { rejectWithValue }) => {
  try {
    const outwardTime = query.departTime ? new Date(query.departTime) : getLondonDateTimeNow();
    return { journey: await postJourneyPlan(getRequestBody(query), formatDateTime(outwardTime)) };
  } catch (error) {
    const message = (error as Refusal | undefined)?.response?.data?.errors?.message;
    return rejectWithValue({ message: message ?? APIErrorMessage.UNKNOWN });
  }
});
