import { fields, toId } from '@/model/build';
import { withoutNulls } from '@/model/withoutNulls';
import { apiGateway } from '@/services/gateway/apiGateway';
import { holdsErrors } from '@/services/gateway/gatewayError';
import { toPathSegment } from '@/services/gateway/pathSegment';
import type {
  AssistedBookingForm,
  AssistedTravelRequest,
  PreviousAssistedJourney,
  UP3Location,
} from './assistanceRecords';
import type { AccessibilityProfile } from './profile/AccessibilityProfile';

type Identifier = string | number;
type CustomerId = Identifier | null | undefined;

const ROOT = '/travel-assist';

const getProfilePath = (customerId: Identifier, profileId?: Identifier) => {
  const path = `${ROOT}/customer/${toPathSegment(customerId)}/accessibility-profile`;
  return profileId === undefined ? path : `${path}/${toPathSegment(profileId)}`;
};

const getCustomerPath = (customerId: CustomerId, path: string) =>
  customerId ? `${ROOT}/${toPathSegment(customerId)}/${path}` : `${ROOT}/${path}`;

const getBookingPath = (customerId: Identifier, sysId: string) =>
  getCustomerPath(customerId, `assisted-travel/${toPathSegment(sysId)}`);

/** Null if the customer has saved none. */
export const getAccessibilityProfile = async (
  customerId: CustomerId,
): Promise<AccessibilityProfile | null> => {
  if (!customerId) {
    return null;
  }
  const { data } = await apiGateway.get(getProfilePath(customerId));
  return withoutNulls(data.result) ?? null;
};

/** The back end takes the e-mail address from the account, and does not know the form's own answers. */
const toSavedProfile = ({
  email,
  isWheelchairUser,
  isMobilityImpaired,
  ...profile
}: AccessibilityProfile) => profile;

export const postAccessibilityProfile = async (
  customerId: Identifier,
  profile: AccessibilityProfile,
) => {
  const { data } = await apiGateway.post(getProfilePath(customerId), toSavedProfile(profile));
  return data.result;
};

export const putAccessibilityProfile = async ({
  customerId = '',
  id = '',
  ...profile
}: AccessibilityProfile) => {
  const { data } = await apiGateway.put(getProfilePath(customerId, id), toSavedProfile(profile));
  return data.result;
};

export const deleteAccessibilityProfile = async (customerId: Identifier, profileId: Identifier) => {
  const { data } = await apiGateway.delete(getProfilePath(customerId, profileId));
  return data.result;
};

/** A booking is sent back when it is changed, so its legs stay as they came. */
const readBooking = (booking: AssistedTravelRequest): AssistedTravelRequest => ({
  ...booking,
  sysId: toId(booking.sysId ?? ''),
  personalDetails: withoutNulls(booking.personalDetails) ?? {},
  caseDetails: withoutNulls(booking.caseDetails) ?? {},
  journeyDetails: {
    ...booking.journeyDetails,
    outwardJourney: fields.records(booking.journeyDetails?.outwardJourney),
    returnJourney: fields.records(booking.journeyDetails?.returnJourney),
  },
});

interface RequestBody {
  readonly result?: { readonly assistedTravelRequest?: AssistedTravelRequest };
}

const readRequest = ({ result }: RequestBody) =>
  result?.assistedTravelRequest && readBooking(result.assistedTravelRequest);

/** Null for a refusal; an accepted booking need not be in the answer. */
const readEntry = (entry?: RequestBody) =>
  holdsErrors(entry) && !entry?.result ? null : ((entry && readRequest(entry)) ?? undefined);

/** An accepted booking need not be in the answer. */
export const postAssistedBooking = async (
  customerId: CustomerId,
  form: AssistedBookingForm,
): Promise<AssistedTravelRequest | undefined> => {
  const { data } = await apiGateway.post(
    getCustomerPath(customerId, 'assisted-travel/create'),
    form,
  );
  return readRequest(data);
};

/** Returns the bookings in the order of the forms, with null for each that was refused. */
export const postAssistedBookingMany = async (
  customerId: CustomerId,
  forms: readonly AssistedBookingForm[],
): Promise<(AssistedTravelRequest | null | undefined)[]> => {
  const { data } = await apiGateway.post(
    getCustomerPath(customerId, 'assisted-travel/create-many'),
    forms,
  );
  return forms.map((_, index) => readEntry(data[index]));
};

export const getAssistedBookings = async (
  customerId: CustomerId,
): Promise<readonly AssistedTravelRequest[]> => {
  if (!customerId) {
    return [];
  }
  const { data } = await apiGateway.get(getCustomerPath(customerId, 'assisted-travels/requests'));
  return fields
    .records<AssistedTravelRequest>(data.result?.assistedTravelRequests)
    .map(readBooking);
};

export const getAssistedBooking = async (
  customerId: CustomerId,
  sysId: string | null | undefined,
): Promise<AssistedTravelRequest | null> => {
  if (!customerId || !sysId) {
    return null;
  }
  const { data } = await apiGateway.get(getBookingPath(customerId, sysId));
  return readRequest(data) ?? null;
};

/** Cancels the booking, which stays in the list. */
export const deleteAssistedBooking = async (customerId: Identifier, sysId: string) => {
  const { data } = await apiGateway.put(`${getBookingPath(customerId, sysId)}/cancel`);
  return data.result;
};

export const putAssistedBooking = async (
  customerId: Identifier,
  request: AssistedTravelRequest,
) => {
  const { data } = await apiGateway.put(
    `${getBookingPath(customerId, request.sysId)}/update`,
    request,
  );
  return data.result;
};

/** Takes the day as "yyyy-MM-dd". */
export const getTravelAssistPreviousJourneys = async (
  customerId: CustomerId,
  day: string,
): Promise<readonly PreviousAssistedJourney[] | null> => {
  if (!customerId) {
    return null;
  }
  const { data } = await apiGateway.get(getCustomerPath(customerId, 'previous-journeys/'), {
    params: { size: 5, date: day.split('-').reverse().join('/') },
  });
  return fields
    .records<PreviousAssistedJourney>(withoutNulls(data))
    .filter(({ origin, destination }) => origin?.nlc && destination?.nlc)
    .map((journey) => ({ ...journey, legs: fields.records(journey.legs) }));
};

/** Finds the station for the assistance service. */
export const getUP3Station = async (nlc?: string | null): Promise<UP3Location | undefined> => {
  if (!nlc) {
    return {};
  }
  const { data } = await apiGateway.get(`${ROOT}/assisted-travel/location`, { params: { nlc } });
  return data.result?.location;
};
