import { apiGateway } from '@/services/gateway/apiGateway';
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
  const path = `${ROOT}/customer/${encodeURIComponent(customerId)}/accessibility-profile`;
  return profileId === undefined ? path : `${path}/${encodeURIComponent(profileId)}`;
};

const getCustomerPath = (customerId: CustomerId, path: string) =>
  customerId ? `${ROOT}/${encodeURIComponent(customerId)}/${path}` : `${ROOT}/${path}`;

const getBookingPath = (customerId: Identifier, sysId: string) =>
  getCustomerPath(customerId, `assisted-travel/${encodeURIComponent(sysId)}`);

/** Null if the customer has saved none. */
export const getAccessibilityProfile = async (
  customerId: CustomerId,
): Promise<AccessibilityProfile | null> => {
  if (!customerId) {
    return null;
  }
  const { data } = await apiGateway.get(getProfilePath(customerId));
  return data.result ?? null;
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

export const postAssistedBooking = async (
  customerId: CustomerId,
  form: AssistedBookingForm,
): Promise<AssistedTravelRequest> => {
  const { data } = await apiGateway.post(
    getCustomerPath(customerId, 'assisted-travel/create'),
    form,
  );
  return data.result.assistedTravelRequest;
};

/** Returns the bookings in the order of the forms; those that were not made are missing. */
export const postAssistedBookingMany = async (
  customerId: CustomerId,
  forms: readonly AssistedBookingForm[],
): Promise<(AssistedTravelRequest | undefined)[]> => {
  const { data } = await apiGateway.post(
    getCustomerPath(customerId, 'assisted-travel/create-many'),
    forms,
  );
  return forms.map((_, index) => data?.[index]?.result?.assistedTravelRequest);
};

export const getAssistedBookings = async (
  customerId: CustomerId,
): Promise<readonly AssistedTravelRequest[]> => {
  if (!customerId) {
    return [];
  }
  const { data } = await apiGateway.get(getCustomerPath(customerId, 'assisted-travels/requests'));
  return data.result.assistedTravelRequests;
};

export const getAssistedBooking = async (
  customerId: CustomerId,
  sysId: string | null | undefined,
): Promise<AssistedTravelRequest | null> => {
  if (!customerId || !sysId) {
    return null;
  }
  const { data } = await apiGateway.get(getBookingPath(customerId, sysId));
  return data.result.assistedTravelRequest;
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
  return data;
};

/** Finds the station for the assistance service. */
export const getUP3Station = async (nlc?: string | null): Promise<UP3Location | undefined> => {
  if (!nlc) {
    return {};
  }
  const { data } = await apiGateway.get(`${ROOT}/assisted-travel/location`, { params: { nlc } });
  return data.result.location;
};
