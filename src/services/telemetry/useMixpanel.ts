import { Config } from '@/config/Config';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import {
  applicationVersion,
  getDeviceUniqueId,
  getFirstInstallTime,
} from '@/platform/installation';
import { attribution } from '@/platform/vendors/attribution';
import { createProductAnalytics, type ProductAnalytics } from '@/platform/vendors/productAnalytics';
import { getSession } from '@/services/session/sessionSlice';
import { store } from '@/store/handle';

/** Undefined before the customer's consent, and always in builds for tenants other than Kelvora. */
export let mixpanel: ProductAnalytics | undefined;
let isStarting = false;

/** Does nothing without a client, and ignores errors. */
const withClient = (use: (client: ProductAnalytics) => void) => {
  try {
    if (mixpanel) {
      use(mixpanel);
    }
  } catch {
    // The event is lost.
  }
};

const identify = async (client: ProductAnalytics, id: string) => {
  await client.identify(id);
  attribution.setRequestMetadata('$mixpanel_distinct_id', id);
};

const start = async (client: ProductAnalytics, sessionId: string) => {
  const { isAuthenticated, customerId } = getSession(store.getState());
  const userId = isAuthenticated && customerId ? `${customerId}` : undefined;
  await client.start({
    ...(userId
      ? { [MIXPANEL_PROPERTY.USER_ID]: userId }
      : { [MIXPANEL_PROPERTY.DISTINCT_ID]: await getDeviceUniqueId() }),
    [MIXPANEL_PROPERTY.SESSION_ID]: sessionId,
  });
  mixpanel = client;
  if (userId) {
    await identify(client, userId);
  }
  client.registerSuperPropertiesOnce({
    [MIXPANEL_PROPERTY.FIRST_INSTALL_DATE]: (await getFirstInstallTime()).toISOString(),
    [MIXPANEL_PROPERTY.INITIAL_VERSION]: applicationVersion,
  });
};

export const mixpanelInit = async (sessionId: string) => {
  if (!Config.isKelvora || !Config.mixpanelToken || mixpanel || isStarting) {
    return;
  }
  isStarting = true;
  try {
    await start(createProductAnalytics(Config.mixpanelToken), sessionId);
  } catch {
    // The app works without product analytics.
  } finally {
    isStarting = false;
  }
};

/** Assigns all later events to this customer. */
export const mixpanelIdentifyUser = async (customerId: number | string) => {
  const id = `${customerId}`;
  mixpanelRegisterSuperProperty(MIXPANEL_PROPERTY.USER_ID, id);
  try {
    if (mixpanel) {
      await identify(mixpanel, id);
    }
  } catch {
    // Later events are not assigned to the customer.
  }
};

export const mixpanelTrackEvent = (event: string, properties?: Readonly<Record<string, unknown>>) =>
  withClient((client) => client.track(event, properties));

/** Starts a timer whose duration is added to the next event of this name. */
export const mixpanelTimeEvent = (event: string) => withClient((client) => client.timeEvent(event));

/** Added to every event. */
export const mixpanelRegisterSuperProperty = (name: string, value: unknown) =>
  withClient((client) => client.registerSuperProperties({ [name]: value }));

export const mixpanelRegisterSuperPropertiesOnce = (name: string, value: unknown) =>
  withClient((client) => client.registerSuperPropertiesOnce({ [name]: value }));

export const mixpanelSetProfileProperties = (name: string, value: unknown) =>
  withClient((client) => client.setProfileProperties({ [name]: value }));

export const mixpanelSendIncrementPropertyGrouped = (amounts: Readonly<Record<string, number>>) =>
  withClient((client) => client.incrementProfileProperties(amounts));

export const mixpanelSendIncrementProperty = (name: string, amount: number) =>
  mixpanelSendIncrementPropertyGrouped({ [name]: amount });

/** Called at the sign-out: later events are anonymous. */
export const resetMixpanel = () => withClient((client) => client.reset());

const operations = {
  mixpanelInit,
  mixpanelIdentifyUser,
  mixpanelTrackEvent,
  mixpanelTimeEvent,
  mixpanelRegisterSuperProperty,
  mixpanelRegisterSuperPropertiesOnce,
  mixpanelSetProfileProperties,
  mixpanelSendIncrementProperty,
  mixpanelSendIncrementPropertyGrouped,
} as const;

/** Sends all product-analytics events. Code outside components imports the functions directly. */
export const useMixpanel = () => operations;
