import { apiGateway } from '@/services/gateway/apiGateway';
import { toPathSegment } from '@/services/gateway/pathSegment';
import { getProfile } from '@/services/session/requests';
import { setAutoDrOptedIn } from '@/services/session/sessionSlice';
import { dispatch } from '@/store/handle';

type Id = number | string;

/** What the customer gets, and by which channels. Each part of the app knows some of them. */
export type Preferences = Readonly<Record<string, boolean>>;

/** Takes the whole record. */
export const postPreferences = async (customerId: Id, preferences: Preferences) => {
  const { data } = await apiGateway.post(
    `/customers/${toPathSegment(customerId)}/preferences`,
    preferences,
  );
  return data;
};

export const getNotificationSettings = async (customerId?: Id | null): Promise<Preferences> =>
  customerId ? ((await getProfile(customerId)).preferences ?? {}) : {};

const keepAnswer = (customerId: Id, autoDrOptedIn: boolean) =>
  dispatch(setAutoDrOptedIn({ customerId: Number(customerId), autoDrOptedIn }));

/** Signs the customer up for One Click Delay Repay, or changes how it tells them of new claims. */
export const putOCDRSubscribe = async (
  customerId: Id,
  emailOptedIn?: boolean,
  appOptedIn?: boolean,
) => {
  const body = { customerId, emailOptedIn, appOptedIn };
  const { data } = await apiGateway.put('/delay-repay/auto/subscribe', body);
  keepAnswer(customerId, true);
  return data.result;
};

/** Ends One Click Delay Repay for the customer. */
export const deleteRepaySubscribe = async (customerId: Id) => {
  const { data } = await apiGateway.delete('/delay-repay/auto/subscribe', { data: { customerId } });
  keepAnswer(customerId, false);
  return data.result;
};
