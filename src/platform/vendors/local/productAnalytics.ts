import { createLocalService } from '../outsideCalls';
import type { ProductAnalytics, Properties } from '../productAnalytics';

const service = createLocalService('productAnalytics');

export const createLocalProductAnalytics = (): ProductAnalytics => {
  let superProperties: Properties = {};
  const timers = new Map<string, number>();

  // The service expects seconds.
  const takeDuration = (event: string) => {
    const started = timers.get(event);
    timers.delete(event);
    return started === undefined ? {} : { $duration: (Date.now() - started) / 1000 };
  };

  return {
    start: async (properties) => {
      await service.send('start', properties);
      superProperties = properties;
    },
    identify: (id) => service.send('identify', id),
    track: (event, properties) =>
      service.take('track', event, { ...superProperties, ...takeDuration(event), ...properties }),
    timeEvent: (event) => {
      timers.set(event, Date.now());
    },
    registerSuperProperties: (properties) => {
      service.take('registerSuperProperties', properties);
      superProperties = { ...superProperties, ...properties };
    },
    registerSuperPropertiesOnce: (properties) => {
      service.take('registerSuperPropertiesOnce', properties);
      superProperties = { ...properties, ...superProperties };
    },
    setProfileProperties: (properties) => service.take('setProfileProperties', properties),
    incrementProfileProperties: (amounts) => service.take('incrementProfileProperties', amounts),
    reset: () => {
      service.take('reset');
      superProperties = {};
      timers.clear();
    },
  };
};
