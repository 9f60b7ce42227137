import { createAsyncThunk } from '@reduxjs/toolkit';
import { NETWORK_TIMEOUT_CODE } from '@/config/apiErrors';
import { PASSENGER_ASSIST_BOOKING_ERROR } from '@/config/assistedTravel';
import type { GatewayError } from '@/services/gateway/gatewayError';
import type { AppDispatch } from '@/store/state';
import type { AssistedBookingForm, AssistedTravelRequest } from '../assistanceRecords';
import type { getContactPreferences } from '../checkout/passengerAssistSlice';
import type { SelectedAssistanceJourney } from '../checkout/selectedJourneys';
import { convertProfileToAssistedBookingForm } from '../conversions';
import type { AccessibilityProfile } from '../profile/AccessibilityProfile';
import {
  getAccessibilityProfile,
  postAccessibilityProfile,
  postAssistedBookingMany,
} from '../requests';
import { convertJourney } from './createUP3Journey';

export interface WantedAssistance {
  /** Used in place of the saved profile. */
  readonly customA11yProfile: AccessibilityProfile | null;
  readonly customerId?: number | null;
  readonly email: string;
  readonly journeys: readonly SelectedAssistanceJourney[];
  readonly orderId?: string;
  readonly contactPreferences: ReturnType<typeof getContactPreferences>;
}

/**
 * - Null if nothing was sent because a customer, an e-mail address or journeys are missing.
 * - The bookings in the order of the journeys, with null for each that was refused. The others have been made, also
 *   those that are not in the answer.
 * - The error if nothing was booked, or if that is unknown.
 */
export type BookingResult =
  | null
  | readonly (AssistedTravelRequest | null | undefined)[]
  | typeof PASSENGER_ASSIST_BOOKING_ERROR;

const fetchA11yProfile = createAsyncThunk(
  'passengerAssist/fetchA11yProfile',
  (customerId: number) => getAccessibilityProfile(customerId),
);

const saveA11yProfile = createAsyncThunk(
  'passengerAssist/saveA11yProfile',
  ({ customerId, profile }: { customerId: number; profile: AccessibilityProfile }) =>
    postAccessibilityProfile(customerId, profile),
);

const answer = (isYes: boolean) => (isYes ? 'yes' : 'no');

/** Nothing if the customer has no profile, or if it is not known. */
const chooseProfile = async (
  { customA11yProfile: profile, contactPreferences }: WantedAssistance,
  customerId: number,
  dispatch: AppDispatch,
): Promise<AccessibilityProfile | undefined> => {
  const read = await dispatch(fetchA11yProfile(customerId));
  const saved = fetchA11yProfile.fulfilled.match(read) ? read.payload : undefined;
  if (profile) {
    if (saved === null) {
      await dispatch(saveA11yProfile({ customerId, profile }));
    }
    return profile;
  }
  return (
    (saved && {
      ...saved,
      participateSurvey: answer(contactPreferences.participateSurvey),
      participateImprovementSurvey: answer(contactPreferences.participateImprovementSurvey),
    }) ||
    undefined
  );
};

const getJourneyDetails = async (
  entry: SelectedAssistanceJourney,
  orderId: string | undefined,
): Promise<AssistedBookingForm['journeyDetails']> => {
  const { outboundJourney, returnJourney, outwardFareId, returnFareId } = entry;
  const [outward, inward] = await Promise.all([
    convertJourney({ journey: outboundJourney }),
    convertJourney({ journey: returnJourney }),
  ]);
  const isReturnOnly = !outboundJourney && returnJourney !== null;
  return {
    ...(orderId && {
      orderId,
      outwardFareId: isReturnOnly ? returnFareId : outwardFareId,
      returnFareId: isReturnOnly ? null : (returnFareId ?? null),
    }),
    outwardJourney: isReturnOnly ? inward : outward,
    returnJourney: isReturnOnly ? null : inward,
  };
};

/** Whether the service may still be working on the request. */
const hasTimedOut = (failure: unknown) => {
  const { code, status } = (failure ?? {}) as Partial<GatewayError>;
  return code === NETWORK_TIMEOUT_CODE || status === 504;
};

/**
 * Books assistance for all journeys in one request. `bookWishOf` is what screens need: it knows whether
 * an earlier try has booked already.
 */
export const bookAssistance = createAsyncThunk<
  BookingResult,
  WantedAssistance,
  { fulfilledMeta: { readonly hasTimedOut: boolean } }
>('passengerAssist/bookAssistance', async (wanted, { dispatch, fulfillWithValue }) => {
  const end = (result: BookingResult, failure?: unknown) =>
    fulfillWithValue(result, { hasTimedOut: hasTimedOut(failure) });
  const { customA11yProfile, customerId, email, journeys, orderId, contactPreferences } = wanted;
  if (!customerId || !email || !journeys?.length) {
    return end(null);
  }
  try {
    const profile = await chooseProfile(wanted, customerId, dispatch as AppDispatch);
    if (!profile) {
      return end(PASSENGER_ASSIST_BOOKING_ERROR);
    }
    const common = convertProfileToAssistedBookingForm({ ...profile, email });
    const { pushNotify } = customA11yProfile ?? contactPreferences;
    const forms = await Promise.all(
      journeys.map(async (entry) => ({
        ...common,
        journeyDetails: { ...(await getJourneyDetails(entry, orderId)), pushNotify },
      })),
    );
    return end(await postAssistedBookingMany(customerId, forms));
  } catch (failure) {
    return end(PASSENGER_ASSIST_BOOKING_ERROR, failure);
  }
});
