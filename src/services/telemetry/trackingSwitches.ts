let isTracking = false;
let isSocialNetworkTracking = false;
let isAnalyticsTracking = false;

/** The app may track this phone. */
export const isTrackingAllowed = () => isTracking;
export const setIsTrackingAllowed = (isAllowed: boolean) => {
  isTracking = isAllowed;
};

/** The customer agreed to the social network. */
export const isFacebookTrackingAllowed = () => isSocialNetworkTracking;
export const setIsFacebookTrackingAllowed = (isAllowed: boolean) => {
  isSocialNetworkTracking = isAllowed;
};

/** The customer agreed to analytics. */
export const setIsFirebaseTrackingAllowed = (isAllowed: boolean) => {
  isAnalyticsTracking = isAllowed;
};

export const isAnalyticsAllowed = () => isTracking && isAnalyticsTracking;
