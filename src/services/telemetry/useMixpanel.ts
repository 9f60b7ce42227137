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

/** Nothing before the customer's consent, and never in other builds than Kelvora's. */
export let mixpanel: ProductAnalytics | undefined;
let isStarting = false;

/** Does nothing without a client; a record that is lost troubles nobody. */
const withClient = (use: (client: ProductAnalytics) => void) => {
  try {
    if (mixpanel) {
      use(mixpanel);
    }
  } catch {
    // The record is lost.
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
    // The app runs without it.
  } finally {
    isStarting = false;
  }
};

/** From now on the events are this customer's. */
export const mixpanelIdentifyUser = async (customerId: number | string) => {
  const id = `${customerId}`;
  mixpanelRegisterSuperProperty(MIXPANEL_PROPERTY.USER_ID, id);
  try {
    if (mixpanel) {
      await identify(mixpanel, id);
    }
  } catch {
    // The events go on without an owner.
  }
};

export const mixpanelTrackEvent = (event: string, properties?: Readonly<Record<string, unknown>>) =>
  withClient((client) => client.track(event, properties));

/** The event's next tracking carries the time since. */
export const mixpanelTimeEvent = (event: string) => withClient((client) => client.timeEvent(event));

/** Goes along with every event. */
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

/** At sign-out: what follows is nobody's. */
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

/** The way of every product-analytics record. Code outside views imports the operations themselves. */
export const useMixpanel = () => operations;
