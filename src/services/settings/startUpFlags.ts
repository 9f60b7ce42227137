import type { FeatureFlags } from './featureFlags';

/** What the app offers while it does not know what the back end allows. */
export const startUpFlags: Partial<FeatureFlags> = {
  enableCardPayments: false,
  enableCommonJourneysWidget: false,
  enableBestFareFinderWidget: false,
  enableRatingsAndReview: false,
  enableRewards: false,
  enablePayPal: false,
  enableRailCardDiscounts: false,
  promoDiscountFeatureEnabled: false,
  enableApplePay: false,
  enableGooglePay: false,
  qorbsInactive: false,
  enableStationCarParkingDetails: false,
  enableQorbs: true,
  enableWebchat: false,
  disableSmartCollection: false,
  warningAtScanning: false,
  enableCarbonCalculator: false,
  enableOCDR: false,
};
