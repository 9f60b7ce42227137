import { Mixpanel } from 'mixpanel-react-native';
import { hasModule } from './hasModule';
import { createLocalProductAnalytics } from './local/productAnalytics';
import type { CreateProductAnalytics } from './productAnalytics';

const createClient: CreateProductAnalytics = (token) => {
  const client = new Mixpanel(token, false);
  return {
    start: (superProperties) => client.init(false, superProperties),
    identify: (id) => client.identify(id),
    track: (event, properties) => client.track(event, properties),
    timeEvent: (event) => client.timeEvent(event),
    registerSuperProperties: (properties) => client.registerSuperProperties(properties),
    registerSuperPropertiesOnce: (properties) => client.registerSuperPropertiesOnce(properties),
    setProfileProperties: (properties) => client.getPeople().set(properties),
    incrementProfileProperties: (amounts) => client.getPeople().increment(amounts),
    reset: () => client.reset(),
  };
};

export const createProductAnalytics = hasModule('MixpanelReactNative')
  ? createClient
  : createLocalProductAnalytics;
