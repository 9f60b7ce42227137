/** Ids of the services that need the customer's consent. */
export const USER_CENTRICS_TEMPLATES = {
  FACEBOOK: 'ocv9HNX_g',
  FIREBASE_ANALYTICS: 'diWdt4yLB',
  FIREBASE_GOOGLE_ANALYTICS_ADVERTISING: 'GqhZxB-iiydzEk',
  FIREBASE_GOOGLE_ANALYTICS: 'kjk3gPD2cxt_Ea',
  BRANCH: 'Me_LwKiEK',
  SENTRY: 'rH1vNPCFR',
  MIXPANEL: 'N5uvpK-j',
} as const;
/**
 * The list below takes each `templateId` from the same object, so an id changed there reaches both
 * places. The compiler does not check that every id has an entry in the list: a new service must
 * be added to both by hand. Go by the id and not by the similar display names, since 'Google
 * Analytics for Firebase' belongs to `FIREBASE_ANALYTICS` and 'Google Firebase Analytics' to
 * `FIREBASE_GOOGLE_ANALYTICS`. In the list `status` is true for every service but Mixpanel, and no
 * entry is marked essential.
 */
export type USER_CENTRICS_TEMPLATES =
  (typeof USER_CENTRICS_TEMPLATES)[keyof typeof USER_CENTRICS_TEMPLATES];

/** The decisions that apply when a build has no consent management. */
export const HVL_USER_CENTRICS_VALUES = [
  {
    dataProcessor: 'Branch SDK',
    type: 0,
    version: '1.0.3',
    templateId: USER_CENTRICS_TEMPLATES.BRANCH,
    isEssential: false,
    status: true,
  },
  {
    dataProcessor: 'Facebook SDK',
    type: 0,
    version: '1.1.2',
    templateId: USER_CENTRICS_TEMPLATES.FACEBOOK,
    isEssential: false,
    status: true,
  },
  {
    dataProcessor: 'Google Analytics Advertising for Firebase',
    type: 0,
    version: '1.0.1',
    templateId: USER_CENTRICS_TEMPLATES.FIREBASE_GOOGLE_ANALYTICS_ADVERTISING,
    isEssential: false,
    status: true,
  },
  {
    dataProcessor: 'Google Analytics for Firebase',
    type: 0,
    version: '1.0.3',
    templateId: USER_CENTRICS_TEMPLATES.FIREBASE_ANALYTICS,
    isEssential: false,
    status: true,
  },
  {
    dataProcessor: 'Google Firebase Analytics',
    type: 0,
    version: '1.0.1',
    templateId: USER_CENTRICS_TEMPLATES.FIREBASE_GOOGLE_ANALYTICS,
    isEssential: false,
    status: true,
  },
  {
    dataProcessor: 'Sentry',
    type: 0,
    version: '8.1.5',
    templateId: USER_CENTRICS_TEMPLATES.SENTRY,
    isEssential: false,
    status: true,
  },
  {
    dataProcessor: 'Mixpanel',
    type: 0,
    version: '4.0.0',
    templateId: USER_CENTRICS_TEMPLATES.MIXPANEL,
    isEssential: false,
    status: false,
  },
] as const;
