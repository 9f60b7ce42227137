import { localAnalytics } from './local/analytics';

export interface ConsentMode {
  readonly analytics_storage: boolean;
  readonly ad_storage: boolean;
  readonly ad_user_data: boolean;
  readonly ad_personalization: boolean;
}

/** The analytics service. */
export interface Analytics {
  readonly getAppInstanceId: () => Promise<string | null>;
  readonly setCollectionEnabled: (isEnabled: boolean) => Promise<void>;
  readonly setConsent: (consent: ConsentMode) => Promise<void>;
  readonly setUserId: (id: string | null) => Promise<void>;
  /** Use the service's own names for its standard events, such as "screen_view". */
  readonly logEvent: (name: string, parameters: object) => Promise<void>;
}

export const analytics: Analytics = localAnalytics;
