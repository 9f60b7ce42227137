import { createLocalService } from './outsideCalls';

export interface ConsentMode {
  readonly analytics_storage: boolean;
  readonly ad_storage: boolean;
  readonly ad_user_data: boolean;
  readonly ad_personalization: boolean;
}

/** The analytics service. A phone build puts its SDK behind this type in `analytics.native.ts`. */
export interface Analytics {
  readonly getAppInstanceId: () => Promise<string | null>;
  readonly setCollectionEnabled: (isEnabled: boolean) => Promise<void>;
  readonly setConsent: (consent: ConsentMode) => Promise<void>;
  readonly setUserId: (id: string | null) => Promise<void>;
  /** Use the service's own names for its standard events, such as "screen_view". */
  readonly logEvent: (name: string, parameters: object) => Promise<void>;
}

const service = createLocalService('analytics');

export const analytics: Analytics = {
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
