let isTracking = false;
let isSocialNetworkTracking = false;
let isAnalyticsTracking = false;

/** Whether the app may track this phone. */
export const isTrackingAllowed = () => isTracking;
export const setIsTrackingAllowed = (isAllowed: boolean) => {
  isTracking = isAllowed;
};

/** Whether the customer has agreed to tracking by the social network. */
export const isFacebookTrackingAllowed = () => isSocialNetworkTracking;
export const setIsFacebookTrackingAllowed = (isAllowed: boolean) => {
  isSocialNetworkTracking = isAllowed;
};

/** Whether the customer has agreed to analytics. */
export const setIsFirebaseTrackingAllowed = (isAllowed: boolean) => {
  isAnalyticsTracking = isAllowed;
};

export const isAnalyticsAllowed = () => isTracking && isAnalyticsTracking;
