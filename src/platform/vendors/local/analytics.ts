import type { Analytics } from '../analytics';
import { createLocalService } from '../outsideCalls';

const service = createLocalService('analytics');

export const localAnalytics: Analytics = {
  // The id stays on the phone, so it needs no consent.
  getAppInstanceId: async () => {
    service.take('getAppInstanceId');
    return 'local-app-instance';
  },
  setCollectionEnabled: (isEnabled) => service.send('setCollectionEnabled', isEnabled),
  setConsent: (consent) => service.send('setConsent', consent),
  setUserId: (id) => service.send('setUserId', id),
  logEvent: (name, parameters) => service.send('logEvent', name, parameters),
};
