import buildEnvironment from 'build-environment';
import type { Environment } from './environment';
import { RefundTicketFee } from './refunds';
import { tenantConfigs } from './tenantConfig';
import { AppTenants, HVLAppTenants } from './tenants';
import { Timeouts } from './timeouts';

const hvlTenants: readonly string[] = Object.values(HVLAppTenants);

const numberOr = (fallback: number, text?: string) => (text ? Number(text) : fallback);

export const createConfig = (environment: Environment) => {
  const tenant = environment.APP_TENANT;

  return {
    ...tenantConfigs[tenant],

    // Identity
    appTenant: tenant,
    environmentType: environment.ENV_TYPE,
    appName: environment.APP_NAME,
    appDisplayName: environment.APP_DISPLAY_NAME,
    bundleIdentifier: environment.BUNDLE_IDENTIFIER,
    appLocale: environment.APP_LOCALE,
    xBrandId: environment.X_BRAND_ID,
    nlc: environment.NLC,
    channelName: environment.CHANNEL_NAME,
    appDeepLinkUrl: environment.APP_DEEPLINK_URL,
    AppleAppId: environment.APPLE_APP_ID,
    PlayMarketURL: environment.PLAY_MARKET_URL,

    // Back end and other services
    apiUrl: environment.API_URL,
    apiAccessToken: environment.API_ACCESS_TOKEN,
    apiZarnAccessToken: environment.API_ZARN_ACCESS_TOKEN,
    delayRepayAPI: environment.DELAY_REPAY_API,
    liveDeparturesArrivalsURL: environment.LIVE_DEPARTURES_ARRIVALS_URL,
    rtdApiUrl: environment.RTD_API_URL,
    rtdApiBrandId: environment.RTD_API_BRAND_ID,
    rtdSecretHmac: environment.RTD_SECRET_HMAC,
    signalBoxApiUrl: environment.VOZOVU_DEZ_API_URL,
    signalBoxApiKey: environment.VOZOVU_DEZ_API_KEY,
    branchURL: environment.BRANCH_URL,
    branchKey: environment.BRANCH_KEY,
    branchTestKey: environment.BRANCH_TEST_KEY,
    mixpanelToken: environment.MIXPANEL_TOKEN ?? '',
    sentryDsn: environment.SENTRY_DSN ?? '',
    userCentricsSettingsId: environment.USER_CENTRICS_SETTINGS_ID,
    recaptchaKey: environment.RECAPTCHA_KEY,
    recaptchaBaseUrl: environment.RECAPTCHA_BASE_URL,
    pay360InstallationId: environment.PAY360_INSTALLATION_ID,
    merchantIdentifier: environment.MERCHANT_IDENTIFIER,
    googleMerchantID: environment.GOOGLE_MERCHANT_ID,
    googleMerchantName: environment.GOOGLE_MERCHANT_NAME,
    delayRepayTOCService: environment.DELAY_REPAY_TOC_SERVICE,

    // Web views and the domains of their cookies
    bookingEngineDomain: environment.BOOKING_ENGINE_DOMAIN,
    bookingEngineUrl: environment.BOOKING_ENGINE_URL,
    journeyPlannerDomain: environment.JOURNEY_PLANNER_DOMAIN,
    journeyPlannerUrl: environment.JOURNEY_PLANNER_URL,
    delayRepayDomain: environment.DELAY_REPAY_DOMAIN,
    delayRepayUrl: environment.DELAY_REPAY_URL,
    liveDepartureDomain: environment.LIVE_DEPARTURE_DOMAIN,
    autoDRDomain: environment.AUTO_DR_DOMAIN,
    myAccountUrl: environment.MY_ACCOUNT_URL,
    myAccountQueryParams: environment.MY_ACCOUNT_QUERY_PARAMS,
    ordersURL: environment.ORDERS_URL,
    amendURL: environment.AMEND_URL,
    OCDRUrl: environment.OCDR_URL,

    // Pages opened outside the app or as documents
    accessibleDocumentFallbackUrl: environment.ACCESSIBLE_DOCUMENT_FALLBACK_URL,
    documentViewerUrl: environment.DOCUMENT_VIEWER_URL,
    assistedTravelUrl: environment.ASSISTED_TRAVEL_URL,
    assistedTravelSupportUrl: environment.ASSISTED_TRAVEL_SUPPORT_URL,
    assistedTravelPriorityCardUrl: environment.ASSISTED_TRAVEL_PRIORITY_CARD_URL,
    passengerAssistUrl: environment.PASSENGER_ASSIST_URL ?? '',
    passengerAssistNationalRailUrl: environment.PASSENGER_ASSIST_NATIONAL_RAIL_URL ?? '',
    passengerAssistAppAndroidUrl: environment.PASSENGER_ASSIST_APP_ANDROID_URL ?? '',
    passengerAssistAppIOSUrl: environment.PASSENGER_ASSIST_APP_IOS_URL ?? '',
    contactUsFormUrl: environment.CONTACT_US_FORM_URL,
    cookiesPolicyUrl: environment.COOKIES_POLICY_URL,
    privacyPolicyUrl: environment.PRIVACY_POLICY_URL,
    termsOfUseUrl: environment.TERMS_OF_USE_URL,
    travelPolicyUrl: environment.TRAVEL_POLICY_URL,
    policyUrl: environment.POLICY_URL,
    icoLink: environment.ICO_LINK,
    NRCLink: environment.NRC_LINK,
    ticketsCompensationLink: environment.TICKET_COMPENSATION_LINK,
    ticketsTermsLink: environment.TICKET_TERMS_LINK,
    ticketsHelpLink: environment.TICKET_HELP_LINK,
    ticketLinkNRE: environment.TICKET_LINK_NRE,
    groupSaveCalendarUrl: environment.GROUP_SAVE_CALENDAR_URL,
    restrictionsUrl: environment.RESTRICTIONS_URL,
    zareDevezeUrl: environment.SEAT_FINDER_URL,
    stepFreeUrl: environment.STEP_FREE_URL,
    carParkingFaqUrl: environment.CAR_PARKING_FAQ_URL,
    carParkingApcoaLocationsUrl: environment.CAR_PARKING_APCOA_OPERATOR_LOCATIONS_URL,
    smartcardFaqUrl: environment.SMARTCARD_FAQ_URL,
    smartcardMoreInfoUrl: environment.SMARTCARD_MORE_INFO_URL,
    drcInfoLink: environment.DRC_INFO_LINK,
    drcRailcardsLink: environment.DRC_RAILCARDS_LINK,
    ocdrClaimUrl: environment.OCDR_CLAIM_URL,
    ocdrHistoryUrl: environment.OCDR_HISTORY_URL,
    changeoversContactUsLink: environment.CHANGEOVERS_CONTACT_US_LINK,
    refundUrl: environment.REFUND_URL,
    paperTicketRefundsUrl: environment.PAPER_TICKET_REFUNDS_URL,
    eTicketRefundsUrl: environment.E_TICKET_REFUNDS_URL,
    smartcardRefundUrl: environment.SMARTCARD_REFUND_URL,
    smartcardRefundInformationUrl: environment.SMARTCARD_REFUND_INFORMATION_URL,
    smartcardRefundContactUrl: environment.SMARTCARD_REFUND_CONTACT_URL,
    smartcardRefundFormUrl: environment.SMARTCARD_REFUND_FORM_URL,
    tmjShareUrl: environment.TMJ_SHARE_URL,
    twitterUrl: `${environment.TWITTER_URL}/${environment.TWITTER_HANDLE}`,

    // Phone numbers and messaging
    customerServicePhoneNumber: environment.CUSTOMER_SERVICE_PHONE_NUMBER,
    customerServiceTextRelayNumber: environment.CUSTOMER_SERVICE_TEXT_RELAY_NUMBER,
    passengerAssistHelplineNumber: environment.PASSENGER_ASSIST_HELPLINE_NUMBER,
    passengerAssistHelplineTextRelay: environment.PASSENGER_ASSIST_HELPLINE_TEXT_RELAY,
    passengerAssistTextNumber: environment.PASSENGER_ASSIST_TEXT_NUMBER,
    policePhoneNumber: Number(environment.POLICE_PHONE_NUMBER),
    policeTextRelayNumber: environment.POLICE_TEXT_RELAY_NUMBER,
    transportPolicePhoneNumber: Number(environment.TRANSPORT_POLICE_PHONE_NUMBER),
    transportPoliceTextNumber: Number(environment.TRANSPORT_POLICE_TEXT_NUMBER),
    transportPoliceTextRelayNumber: Number(environment.TRANSPORT_POLICE_TEXT_RELAY_NUMBER),
    whatsAppNumber: environment.WHATSAPP_NUMBER,
    twitterHandle: `@${environment.TWITTER_HANDLE}`,

    // Refresh intervals and time-outs in milliseconds, limits
    bannersRefreshInterval: Number(environment.BANNERS_REFRESH_INTERVAL),
    routesRefreshInterval: Number(environment.ROUTES_REFRESH_INTERVAL),
    tflRefreshInterval: Number(environment.TFL_REFRESH_INTERVAL),
    stationsRefreshInterval: Number(environment.STATIONS_REFRESH_INTERVAL),
    liveDeparturesArrivalsRefreshInterval: Number(
      environment.LIVE_DEPARTURES_ARRIVALS_REFRESH_INTERVAL,
    ),
    maxPinCommonJourneys: numberOr(5, environment.MAX_PIN_COMMON_JOURNEYS),
    maxWidgetStations: numberOr(10, environment.MAX_WIDGET_STATIONS),
    ocdrFavoriteJourneysLimit: Number(environment.OCDR_FAVORITE_JOURNEYS_LIMIT),
    drLegsLimit: Number(environment.DR_LEGS_LIMIT),
    qorbCouponGenerateTimeout: Number(environment.QORB_COUPON_GENERATE_TIMEOUT),
    stationRequestTimeout: numberOr(3000, environment.STATION_REQUEST_TIMEOUT),

    // Switches and lists
    enableLinkedAccounts: environment.ENABLE_LINKED_ACCOUNTS === 'true',
    enableSmartcardEnforcement: environment.ENABLE_SMARTCARD_ENFORCEMENT === 'true',
    enableNativeDR: environment.NATIVE_DR_ENABLED === 'true',
    enablePersonalizedNotifications: environment.NOTIFICATIONS_ENABLED === 'true',
    enableNativeOCDRFeature: environment.NATIVE_OCDR_FEATURE_ENABLED === 'true',
    enableFavouriteTicketsFeature: environment.FAVOURITE_TICKETS_FEATURE_ENABLED === 'true',
    enablePart11Logging: environment.PART11_LOGGING_ENABLED === 'true',
    refundSurrenderDateMiddayCutOff: environment.REFUND_SURRENDER_DATE_MIDDAY_CUTOFF === 'true',
    amendFulfilmentMethodsAvailable: (environment.AMEND_FULFILMENT_METHODS_AVAILABLE ?? '').split(
      ',',
    ),

    // The same for every tenant and environment
    apiTimeout: Timeouts.DEFAULT_REQUEST_TIMEOUT,
    appConfigApiTimeout: Timeouts.APP_CONFIG_REQUEST_TIMEOUT,
    appEASUpdateCheckForUpdateTimeout: Timeouts.APP_EAS_UPDATE_CHECK_FOR_UPDATE_TIMEOUT,
    appEASUpdateDownloadTimeout: Timeouts.APP_EAS_UPDATE_DOWNLOAD_TIMEOUT,
    appInitialLoadTimeout: Timeouts.APP_INITIAL_LOAD_TIMEOUT,
    seasonTicketsLoadTimeout: Timeouts.SEASON_TICKETS_LOAD_TIMEOUT,
    collapsibleAnimationDuration: 300,
    enableExplicitBirthdateForRegistration: true,
    enableMergingProductsAndPromotionsForRegistration: true,
    minTodOffset: 'PT5M',
    refundAdvancedTicketAdminFee: RefundTicketFee.ADVANCED_ADMIN_FEE,
    refundTicketMaximumAdminFee: RefundTicketFee.MAXIMUM_ADMIN_FEE,

    isHVL: hvlTenants.includes(tenant),
    isKelvora: tenant === AppTenants.KELVORA,
    isQuindle: tenant === AppTenants.QUINDLE,
  };
};

/** The settings of this build, fixed before the app starts. */
export type Config = Readonly<ReturnType<typeof createConfig>>;
export const Config: Config = createConfig(buildEnvironment);

export const useConfig = () => Config;
