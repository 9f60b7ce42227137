/*
 * Turns a pinned journey into a journey plan request and runs it as an async thunk. getRequestBody
 * builds the body both for sending and for isSameQuery, so two queries count as equal exactly when
 * their departure times and request bodies match as text. Failures reject with a message to show.
 */
import { createAsyncThunk } from '@reduxjs/toolkit';
import { APIErrorMessage } from '@/config/apiErrors';
import { Config } from '@/config/Config';
import { OperatorCodesByBrands } from '@/config/operators';
import { FallbackStationCrsByNlc } from '@/config/stations';
import type { MomentDate } from '@/model/londonTime';
import { ServiceTime } from '@/model/ServiceTime';
import type { StationRecord } from '@/model/Station';
import type { CommonJourney } from './CommonJourney';
import { type JourneyPlanAnswer, postJourneyPlan } from './postJourneyPlan';

export interface CommonJourneyQuery {
  /** `getRealTimeJourneyUniqueKey` of the journey. */
  readonly uniqueKey: string;
  readonly journey: CommonJourney;
  /** Now, if missing. */
  readonly departTime?: string | MomentDate;
  readonly adult?: number;
  readonly child?: number;
  /** Keeps the current result on screen instead of showing a loading state. */
  readonly isRefreshing?: boolean;
}

const { appTenant } = Config;

/**
 * An empty crs falls through to the fallback table as well, because of ||. A station in neither
 * gives undefined.
 */
const getCode = ({ crs, nlc }: StationRecord) => crs || FallbackStationCrsByNlc[nlc ?? ''];

/**
 * Only the flag of the running app's own brand restricts the request. Flags of other brands are
 * ignored here, and the quindle tenant never restricts.
 */
const isOwnTrainsOnly = (journey: CommonJourney) =>
  appTenant !== 'quindle' && journey[`${appTenant}Only`] === true;

/**
 * From ASH to BEX via CRA gives via ['CRA'], avoid [] and directTrains false. Missing passenger
 * counts become 1 adult and 0 children, so leaving them out equals giving those numbers.
 */
export const getRequestBody = ({
  journey,
  adult = 1,
  child = 0,
}: Pick<CommonJourneyQuery, 'journey' | 'adult' | 'child'>) => ({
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

/** Whether both ask for the same trains; a refresh asks for those of the fetch before. */
export const isSameQuery = (a: CommonJourneyQuery, b: CommonJourneyQuery) =>
  String(a.departTime ?? '') === String(b.departTime ?? '') &&
  JSON.stringify(getRequestBody(a)) === JSON.stringify(getRequestBody(b));

interface Refusal {
  readonly response?: { readonly data?: { readonly errors?: { readonly message?: string } } };
}

export const fetchCommonJourney = createAsyncThunk<
  { journey: JourneyPlanAnswer },
  CommonJourneyQuery,
  { rejectValue: { message: string } }
>('common-journeys-widget/fetchCommonJourneyServices', async (query, { rejectWithValue }) => {
  try {
    // A missing or empty time is passed as null. This stands inside the try, so a time that fails
    // to parse by throwing also ends as a rejection.
    const outwardTime = new ServiceTime(query.departTime || null).formatISOForAPI();
    return { journey: await postJourneyPlan(getRequestBody(query), outwardTime) };
  } catch (error) {
    // Each step is optional because anything can be thrown, such as a network error without a
    // response; UNKNOWN then stands in.
    const message = (error as Refusal | undefined)?.response?.data?.errors?.message;
    return rejectWithValue({ message: message ?? APIErrorMessage.UNKNOWN });
  }
});
