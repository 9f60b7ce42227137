/*
 * Determines which features are on before the back end has said anything. The table lists tenants
 * by flag, and `getDefaults` turns it round into one record of booleans per tenant. This happens
 * once, when the module loads, and the running tenant's record is exported as `featureFlags`, over
 * which the settings slice lays each answer. The types of the flags are derived from the table, so
 * a flag is added or removed there.
 */
import { Config } from '@/config/Config';
import { AppTenants } from '@/config/tenants';

const { KELVORA, FENNAVAR, QUINDLE, ORVANE, VELMOOR, PEMBERLO } = AppTenants;
/**
 * A tenant added to `AppTenants` gets the flags marked with this at once, but has to be entered by
 * hand in the rows that name tenants.
 */
const everyone = Object.values(AppTenants);
/**
 * A flag that is off for all tenants still needs its row: the merge with the back end's answer
 * drops names that the defaults lack, so without the row it could never be turned on.
 */
const noTenant: readonly AppTenants[] = [];

/** The tenants for which each flag is on until the back end changes it. */
const tenantsByFlag = {
  enableCardPayments: everyone,
  enableCommonJourneysWidget: everyone,
  enableCommonJourneysWidgetEdit: [KELVORA, FENNAVAR, QUINDLE, ORVANE, VELMOOR],
  enableJourneyPlannerWidget: [FENNAVAR, QUINDLE, ORVANE, VELMOOR, PEMBERLO],
  enableRatingsAndReview: everyone,
  enableRewards: [KELVORA, FENNAVAR, ORVANE],
  enablePayPal: [KELVORA, FENNAVAR, ORVANE, VELMOOR, PEMBERLO],
  enableRailCardDiscounts: noTenant,
  promoDiscountFeatureEnabled: noTenant,
  enablePromoDiscountValidationErrors: [KELVORA, QUINDLE],
  enableAccessibilityMenuSection: [KELVORA, FENNAVAR, ORVANE, VELMOOR, PEMBERLO],
  enableApplePay: [KELVORA, FENNAVAR, ORVANE],
  enableGooglePay: [KELVORA, FENNAVAR, ORVANE],
  enableAssistanceSchemesSupportLink: [FENNAVAR, ORVANE, VELMOOR, PEMBERLO],
  enableJamSchemeCard: [KELVORA],
  enablePrioritySchemeCard: [KELVORA, FENNAVAR, ORVANE, VELMOOR, PEMBERLO],
  enableSunflowerSchemeCard: [KELVORA],
  enableSmartcard: [KELVORA, FENNAVAR, QUINDLE, ORVANE, VELMOOR],
  enableSmartcardTicketTab: [KELVORA, FENNAVAR, QUINDLE, ORVANE, VELMOOR],
  enablePassengerAssist: [KELVORA],
  enableNativePassengerAssist: [KELVORA],
  enablePassengerAssistInfo: [QUINDLE],
  enableAssistanceSchemes: [KELVORA, FENNAVAR, ORVANE, VELMOOR, PEMBERLO],
  enableAccessibleTravelPolicy: [KELVORA, FENNAVAR, ORVANE],
  enableDelayRepay: [KELVORA, FENNAVAR, ORVANE, VELMOOR, PEMBERLO],
  enableDelayRepayInfo: [QUINDLE],
  enableDelayRepayCharityDonations: everyone,
  enableSeasonTickets: [KELVORA, FENNAVAR, ORVANE, VELMOOR],
  enableQorbs: [KELVORA, FENNAVAR, ORVANE],
  enableQorbChangeovers: [KELVORA, FENNAVAR, ORVANE],
  qorbsInactive: noTenant,
  enableRoutesWidget: [KELVORA],
  enableMagazine: [KELVORA],
  enableStationCarParkingDetails: everyone,
  enableStationCarParkingMoreInfoLink: [KELVORA, FENNAVAR, ORVANE, VELMOOR],
  enableWebchat: noTenant,
  enableMessages: [KELVORA, FENNAVAR, ORVANE, VELMOOR, PEMBERLO],
  enableWelcomeCarousel: everyone,
  disableSmartCollection: noTenant,
  warningAtScanning: noTenant,
  enableBestFareFinderWidget: [KELVORA],
  enableCarbonCalculator: [KELVORA, ORVANE],
  enablePassengerAssistWidget: [KELVORA],
  enableVexoGo: [FENNAVAR, ORVANE, VELMOOR],
  enableOCDR: [KELVORA],
  enableFavourites: [KELVORA, FENNAVAR, QUINDLE, ORVANE, VELMOOR],
  enableMyTicketsTab: everyone,
  enableMyStationsWidget: everyone,
  enableMyStationsWidgetEdit: [KELVORA, FENNAVAR, QUINDLE, ORVANE, VELMOOR],
  enablePersonalizedNotifications: everyone,
  enableFaultReporting: [KELVORA],
  enableDigitalRailcards: [KELVORA, FENNAVAR, QUINDLE, ORVANE, VELMOOR],
  showTicketWalletDayJourneyInfo: noTenant,
  enableAppRefunds: everyone,
  enableNonStandardItsoSeasonRefundFromLink: noTenant,
  enableItsoDayTicketRefunds: everyone,
  enableItsoSeasonRefunds: everyone,
  enableSeasonRefundsMoreInfo: everyone,
  enableETicketRefundBlockingForTravelToday: everyone,
  enableQorbsRefunds: everyone,
  enableETicketRefunds: everyone,
  enablePaperRefunds: everyone,
  enableBookingFeeRefunds: noTenant,
  enableSeasonRefundsZeroAdminFee: noTenant,
  enableETicketRefundAdminFee: everyone,
  enableDayTicketsAdminFee: everyone,
  enableSmartcardAssociations: everyone,
  enableSmartcardJourneyHistory: [KELVORA, QUINDLE],
} satisfies Record<string, readonly AppTenants[]>;

/**
 * Gives the exact names because the table uses `satisfies`, which checks the rows but keeps the
 * keys. With a type annotation of `Record<string, ...>` this would be just `string`, and a
 * misspelt flag would compile.
 */
export type FeatureFlag = keyof typeof tenantsByFlag;
export type FeatureFlags = Readonly<Record<FeatureFlag, boolean>>;

/**
 * A tenant missing from a row gets false, not a missing key. For example, `enableCarbonCalculator`
 * lists KELVORA and ORVANE, so it is true for ORVANE and false for QUINDLE. The type argument
 * makes each row an array of `AppTenants`, so that `includes` accepts whichever tenant is passed.
 * The cast restores the flag names, which `Object.fromEntries` loses.
 */
const getDefaults = (tenant: AppTenants) =>
  Object.fromEntries(
    Object.entries<readonly AppTenants[]>(tenantsByFlag).map(([flag, tenants]) => [
      flag,
      tenants.includes(tenant),
    ]),
  ) as FeatureFlags;

/**
 * Covers all tenants, not just the running one, so that they can be compared within one process.
 */
export const defaultFeatureFlagsState = Object.fromEntries(
  everyone.map((tenant) => [tenant, getDefaults(tenant)]),
) as Readonly<Record<AppTenants, FeatureFlags>>;

/**
 * Read once at load, so a later change of `Config.appTenant` would have no effect here.
 */
export const featureFlags = defaultFeatureFlagsState[Config.appTenant];
