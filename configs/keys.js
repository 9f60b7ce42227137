/**
 * The settings that a build hands to the app. Required ones must have a value; the app knows how to
 * live without an optional one; a switch is "true", "false" or left out. What only the build itself
 * needs stays out of the app; it is required, too, unless it is called optional.
 */
module.exports = /** @type {const} */ ({
  // Identity
  APP_TENANT: 'required',
  ENV_TYPE: 'required',
  APP_NAME: 'optional',
  APP_DISPLAY_NAME: 'required',
  BUNDLE_IDENTIFIER: 'required',
  APP_LOCALE: 'required',
  X_BRAND_ID: 'required',
  NLC: 'required',
  CHANNEL_NAME: 'required',
  APP_DEEPLINK_URL: 'required',
  APPLE_APP_ID: 'required',
  PLAY_MARKET_URL: 'required',

  // Back end and other services
  API_URL: 'required',
  API_ACCESS_TOKEN: 'required',
  API_ZARN_ACCESS_TOKEN: 'optional',
  DELAY_REPAY_API: 'required',
  LIVE_DEPARTURES_ARRIVALS_URL: 'required',
  RTD_API_URL: 'required',
  RTD_API_BRAND_ID: 'required',
  /** Comes from the build machine alone. Without it the app activates no flexi passes. */
  RTD_SECRET_HMAC: 'optional',
  VOZOVU_DEZ_API_URL: 'required',
  VOZOVU_DEZ_API_KEY: 'required',
  BRANCH_URL: 'required',
  BRANCH_KEY: 'required',
  BRANCH_TEST_KEY: 'optional',
  MIXPANEL_TOKEN: 'optional',
  SENTRY_DSN: 'optional',
  USER_CENTRICS_SETTINGS_ID: 'optional',
  RECAPTCHA_KEY: 'required',
  RECAPTCHA_BASE_URL: 'required',
  PAY360_INSTALLATION_ID: 'required',
  MERCHANT_IDENTIFIER: 'required',
  GOOGLE_MERCHANT_ID: 'required',
  GOOGLE_MERCHANT_NAME: 'required',
  DELAY_REPAY_TOC_SERVICE: 'optional',

  // Web views and the domains of their cookies
  BOOKING_ENGINE_DOMAIN: 'required',
  BOOKING_ENGINE_URL: 'required',
  JOURNEY_PLANNER_DOMAIN: 'required',
  JOURNEY_PLANNER_URL: 'required',
  DELAY_REPAY_DOMAIN: 'required',
  DELAY_REPAY_URL: 'required',
  LIVE_DEPARTURE_DOMAIN: 'optional',
  AUTO_DR_DOMAIN: 'optional',
  MY_ACCOUNT_URL: 'required',
  MY_ACCOUNT_QUERY_PARAMS: 'required',
  ORDERS_URL: 'required',
  AMEND_URL: 'required',
  OCDR_URL: 'required',

  // Pages opened outside the app or as documents
  ACCESSIBLE_DOCUMENT_FALLBACK_URL: 'required',
  /** Shows a PDF as a web page, which screen readers can read. */
  DOCUMENT_VIEWER_URL: 'required',
  ASSISTED_TRAVEL_URL: 'required',
  ASSISTED_TRAVEL_SUPPORT_URL: 'optional',
  /** Without it passengers apply for the card in the app. */
  ASSISTED_TRAVEL_PRIORITY_CARD_URL: 'optional',
  PASSENGER_ASSIST_URL: 'optional',
  PASSENGER_ASSIST_NATIONAL_RAIL_URL: 'optional',
  PASSENGER_ASSIST_APP_ANDROID_URL: 'optional',
  PASSENGER_ASSIST_APP_IOS_URL: 'optional',
  CONTACT_US_FORM_URL: 'required',
  COOKIES_POLICY_URL: 'required',
  PRIVACY_POLICY_URL: 'required',
  TERMS_OF_USE_URL: 'required',
  TRAVEL_POLICY_URL: 'required',
  POLICY_URL: 'required',
  ICO_LINK: 'required',
  NRC_LINK: 'required',
  TICKET_COMPENSATION_LINK: 'required',
  TICKET_TERMS_LINK: 'required',
  TICKET_HELP_LINK: 'required',
  TICKET_LINK_NRE: 'required',
  GROUP_SAVE_CALENDAR_URL: 'required',
  RESTRICTIONS_URL: 'required',
  SEAT_FINDER_URL: 'optional',
  STEP_FREE_URL: 'required',
  CAR_PARKING_FAQ_URL: 'optional',
  CAR_PARKING_APCOA_OPERATOR_LOCATIONS_URL: 'required',
  SMARTCARD_FAQ_URL: 'required',
  SMARTCARD_MORE_INFO_URL: 'required',
  DRC_INFO_LINK: 'required',
  DRC_RAILCARDS_LINK: 'required',
  OCDR_CLAIM_URL: 'required',
  OCDR_HISTORY_URL: 'required',
  CHANGEOVERS_CONTACT_US_LINK: 'optional',
  REFUND_URL: 'required',
  PAPER_TICKET_REFUNDS_URL: 'optional',
  E_TICKET_REFUNDS_URL: 'optional',
  SMARTCARD_REFUND_URL: 'optional',
  SMARTCARD_REFUND_INFORMATION_URL: 'optional',
  SMARTCARD_REFUND_CONTACT_URL: 'required',
  SMARTCARD_REFUND_FORM_URL: 'required',
  TMJ_SHARE_URL: 'required',
  TWITTER_URL: 'required',

  // Phone numbers and messaging
  CUSTOMER_SERVICE_PHONE_NUMBER: 'optional',
  CUSTOMER_SERVICE_TEXT_RELAY_NUMBER: 'optional',
  PASSENGER_ASSIST_HELPLINE_NUMBER: 'required',
  PASSENGER_ASSIST_HELPLINE_TEXT_RELAY: 'required',
  PASSENGER_ASSIST_TEXT_NUMBER: 'optional',
  POLICE_PHONE_NUMBER: 'required',
  POLICE_TEXT_RELAY_NUMBER: 'required',
  TRANSPORT_POLICE_PHONE_NUMBER: 'required',
  TRANSPORT_POLICE_TEXT_NUMBER: 'required',
  TRANSPORT_POLICE_TEXT_RELAY_NUMBER: 'required',
  WHATSAPP_NUMBER: 'optional',
  TWITTER_HANDLE: 'required',

  // Refresh intervals and time-outs in milliseconds, limits
  BANNERS_REFRESH_INTERVAL: 'required',
  ROUTES_REFRESH_INTERVAL: 'required',
  TFL_REFRESH_INTERVAL: 'required',
  STATIONS_REFRESH_INTERVAL: 'required',
  LIVE_DEPARTURES_ARRIVALS_REFRESH_INTERVAL: 'required',
  MAX_PIN_COMMON_JOURNEYS: 'optional',
  MAX_WIDGET_STATIONS: 'optional',
  OCDR_FAVORITE_JOURNEYS_LIMIT: 'required',
  DR_LEGS_LIMIT: 'required',
  QORB_COUPON_GENERATE_TIMEOUT: 'required',
  STATION_REQUEST_TIMEOUT: 'optional',

  // Switches and lists
  ENABLE_LINKED_ACCOUNTS: 'switch',
  ENABLE_SMARTCARD_ENFORCEMENT: 'optional',
  NATIVE_DR_ENABLED: 'switch',
  NOTIFICATIONS_ENABLED: 'switch',
  NATIVE_OCDR_FEATURE_ENABLED: 'switch',
  FAVOURITE_TICKETS_FEATURE_ENABLED: 'switch',
  PART11_LOGGING_ENABLED: 'switch',
  REFUND_SURRENDER_DATE_MIDDAY_CUTOFF: 'switch',
  AMEND_FULFILMENT_METHODS_AVAILABLE: 'optional',

  // Stores
  /** The stores take a build only with a higher number than the one before. */
  BUILD_NUMBER: 'build',

  // Modules of outside services
  /** The files `google-services.json` for Android and `GoogleService-Info.plist` for iPhones. */
  GOOGLE_SERVICES_FILE: 'optional build',
  GOOGLE_SERVICES_INFO_FILE: 'optional build',
  /** The domains of the links that open the app, with commas between them. */
  BRANCH_LINK_DOMAINS: 'optional build',
  FACEBOOK_APP_ID: 'optional build',
  FACEBOOK_CLIENT_TOKEN: 'optional build',
  SENTRY_ORG: 'optional build',
  SENTRY_PROJECT: 'optional build',

  // Over-the-air updates
  UPDATES_URL: 'build',
  UPDATES_PROJECT_ID: 'build',
  /** The file of the certificate that belongs to the key the updates are signed with. */
  UPDATES_CERTIFICATE: 'optional build',
});
