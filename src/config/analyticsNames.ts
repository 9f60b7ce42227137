/**
 * Names sent to outside analytics services. Reports depend on the exact texts, so odd spaces,
 * quotes and spellings must stay.
 */
export const AnalyticsContentTypes = {
  MENU: 'menu',
  GENERAL_APP: 'general_app',
  WELCOME_SCREEN: 'welcome_screen',
  BOTTOM_NAV: 'bottom_nav',
  NATIVE_MENU: 'native_menu',
  DASHBOARD: 'dashboard',
  LOGIN: 'login',
  RESET_PASSWORD: 'reset_password',
  REGISTER: 'register',
  TICKET_SALES: 'ticket sales',
  DRC: 'drc',
  PASSENGER_ASSIST: 'passenger_assist',
  RATING_AND_REVIEW: 'rating_and_review',
  QORB: 'qorb',
} as const;
/**
 * The union holds the texts, not the keys: 'ticket sales' fits and 'TICKET_SALES' does not. It
 * depends on `as const` above, without which each text would widen to `string` and the type would
 * accept anything.
 */
export type AnalyticsContentTypes =
  (typeof AnalyticsContentTypes)[keyof typeof AnalyticsContentTypes];

/** The tab bar builds the name of its events: "TAP_" and the tab's route in capitals. */
export const EventsAnalytics = {
  OPEN_APP: 'Opens the Kelvora Norvella app',
  NAVIGATE_LOGIN: 'Navigates to the login form',
  NAVIGATE_REGISTRATION: 'Navigates to the registration form',
  NAVIGATE_DASHBOARD_WITHOUT_LOGIN: 'Navigates to the dashboard without logging in ',
  TAP_HOME: 'Taps the Home icon',
  TAP_PLAN: 'Taps the Plan icon',
  TAP_LIVE: 'Taps the Live icon',
  TAP_TICKETS: 'Taps the Tickets icon ',
  TAP_MENU: 'Taps the Menu icon',
  TAP_HOME_ITEM: 'Taps the Home menu item',
  TAP_PLAN_ITEM: 'Taps Plan a journey menu item',
  TAP_LIVE_ITEM: 'Taps Live departures and arrivals menu item',
  TAP_DRC_ITEM: 'Taps Digital railcards menu item',
  TAP_MESSAGES_ITEM: 'Taps Messages menu item',
  TAP_ACCOUNT_ITEM: 'Taps My Account  menu item',
  TAP_DELAY_REPAY_ITEM: 'Taps Delay Repay menu item',
  TAP_MAKE_CLAIM_ITEM: 'Tap Make a claim menu item',
  TAP_CLAIM_HISTORY_ITEM: 'Taps Claim history  menu item',
  TAP_FAULT_REPORT_ITEM: 'Taps Fault reporting menu item',
  TAP_CUSTOMER_SERVICE_ITEM: 'Taps Customer Service menu item',
  TAP_PASSENGER_ASSIST_ITEM: 'Taps Passenger Assist menu item',
  TAP_ACCESSIBLE_TRAVEL_POLICY_ITEM: 'Taps Accessible Travel Policy item',
  TAP_ASSISTANCE_SCHEMES_MENU_ITEM: 'Taps Assistance Schemes menu item',
  TAP_VIEW_AND_LOAD_VEXO_SMARTCARD_TICKETS_MENU_ITEM:
    'Taps View and Load Vexo Smartcard Tickets menu item',
  TAP_QORBS_ITEM: 'Taps qorbs menu item',
  TAP_SETTINGS_MENU_ITEM: 'Taps Settings menu item',
  TAP_LEGAL_NOTIECES_MENU_ITEM: 'Taps Legal Notices menu item',
  TAP_LOGOUT_MAIN_MENU_ITEM: 'Taps the log out button in the main menu',
  SELECT_STAY_LOGGED_FROM_POPUP: 'Select Stay logged in from the pop-up',
  SELECTS_YES_LOG_OUT_FROM_POPUP: 'Selects Yes, log out from the pop-up',
  TAP_COG_ICON: 'Taps the cog icon to customise their dashboard',
  HIDE_UNHIDE_MESSAGES: 'Hides/unhides messages',
  HIDE_UNHIDE_COMMON_JOURNEYS: 'Hides/unhides common journey',
  HIDE_UNHIDE_MY_STATIONS: 'Hides/unhides My Stations',
  HIDE_UNHIDE_BEST_FARE_FINDER: 'Hides/unhides Best Fare Finder',
  HIDE_UNHIDE_KELVORA_UPDATES: 'Hides/unhides Kelvora updates',
  HIDE_UNHIDE_LONDON_TUBE_UPDATES: 'Hides/unhides London tube updates',
  HIDE_UNHIDE_DRC_PROMOTION_WIDGET: 'Hides/unhides Digital Railcards Promotion',
  HIDE_UNHIDE_DRC_ACTIVE_WIDGET: 'Hides/unhides Active Digital Railcards Widget',
  HIDE_UNHIDE_WAYFOLD_MAGAZINE: 'Hides/unhides Wayfold magazine',
  HIDE_UNHIDE_JOURNEY_PLANNER_WIDGET: 'Hides/unhides Journey Planner widget',
  TAP_OPTION_RATINGS_REVIEWS_POPUP: 'Taps an option in the app ratings and reviews pop-up',
  OPEN_LOGIN_MODAL: 'Opens login modal',
  SUCCESSFULLY_LOGIN: 'Successfully logins',
  LOCK_ACCOUNT:
    'Locks their account by entering the password wrong too many times in a row (5 times)',
  NEED_HELP_LOGGING_IN: 'Taps “Need help logging in?” link',
  REFERRER_PAGE_USER_LOGS_IN_FROM: 'The referrer page that the user logs in from',
  OPEN_RESET_PASSWORD_FORM: 'Opens the reset password form within the app',
  SUCCESSFULLY_REGISTER: 'Successfully registers for an account',
  SMARTCARD_REGISTRATION: 'Smartcard registration',
  MARKETING_PREFERENCES: 'Marketing preferences',
  REGISTRATION_FAILS: 'Begins registration but new account registration fails',
  REGISTRATION_NOT_COMPLETE_PRECESS: 'Begins registration but does not complete the process',
  REGISTRATION_EMAIL_ALLREADY_REGISTERED:
    'Begins registration but the email address is already registered',
  REFERRER_PAGE_USER_REGISTERS_FROM: 'The referrer page that a user registers from',
  TAP_GET_VEXO_SMARTCARD: 'Taps the “Get the Vexo Smartcard” button and lands on the next step',
  TAP_CONTINUE_WITHOUT: 'Taps the “Continue without” button and lands on the next step',
  TAP_IM_16: 'Taps the “I am 16 or over” checkbox',
  TAP_TRAVEL_UPDATES: 'Taps the “Travel updates” checkbox',
  TAP_PROMOTIONS: 'Taps the “Kelvora promotions, rewards and offers” checkbox',
  TAP_NEW_PRODUCTS_SERVICE: 'Taps the “New products and service” checkbox',
  TAP_NEW_PRODUCTS_AND_PROMOTIONS: 'Taps the “Promotions, products, services and rewards” checkbox',
  TAP_WEBCHAT: 'Taps the "Webchat" button in the main menu',
  SUCCESS_REGISTER_WITHOUT_SMARTCARD: 'Successfully registers for an account without a smartcard',
  SUCCESS_REGISTER_WITH_SMARTCARD: 'Successfully registers for an account with a Smartcard',
  SUCCESS: 'success',
  SUBMITTED: 'submitted',
  PREVIOUS_JOURNEY_SELECTED: 'Selects a previous journey',
  JOURNEY_NOT_LISTED_SELECTED: 'Selects my journey is not listed"',
  BOOK_ASSISTANCE_WIDGET_USED: 'Using book assistance widget on the delivery screen',
  QORB_DASHBOARD_SURFACED: 'qorb:event:dashboard:surfaced',
  QORB_WALLET_SURFACED: 'qorb:event:qorbWallet:surfaced',
  QORB_WALLET_CHECK_LIVE_UPDATE: 'qorb:event:qorbWallet:check_live_update:handoff',
  QORB_WALLET_ORDER_DETAILS: 'qorb:event:qorbWallet:order_details:handoff',
  QORB_WALLET_DELAY_REPAY_COUPON_SURFACED: 'qorb:event:qorbWallet:delay_repay_surfaced',
  QORB_WALLET_REORDER: 'qorb:event:qorbWallet:reorder:handoff',
} as const;
/**
 * A name put together at run time, such as "TAP_HOME", is a key of the object and not a member of
 * this type. It has to be looked up in `EventsAnalytics` first, which gives 'Taps the Home icon'.
 * Renaming one of the five tab keys therefore breaks that lookup, and constants.test.ts is there
 * to notice it. The texts count to the last character: 'Taps the Tickets icon' without its closing
 * space does not fit.
 */
export type EventsAnalytics = (typeof EventsAnalytics)[keyof typeof EventsAnalytics];

/**
 * Each text is 'R&R-', then the screen, then what happened there. The first screen has separate
 * texts for being shown, being dismissed and its two choices, while the rate-now step has the
 * single text 'R&R-RateNow-Actioned', so a report cannot tell from the name which action was
 * taken.
 */
export const EventsRatingAndReviewAnalytics = {
  FIRST_SCREEN_PRESENTED: 'R&R-firstscreen-Presented',
  FIRST_SCREEN_DISMISSED: 'R&R-firstscreen-Dismissed',
  FIRST_SCREEN_RATE_NOW_ACTION: 'R&R-firstscreen-RateNow',
  FIRST_SCREEN_SEND_FEEDBACK_ACTION: 'R&R-firstscreen-SendFeedback',
  RATE_NOW_ANY_ACTION: 'R&R-RateNow-Actioned',
  SEND_FEEDBACK_SUBMIT_ACTION: 'R&R-SendFeedback-Submitted',
  SEND_FEEDBACK_DISMISSED: 'R&R-SendFeedback-Dismissed',
} as const;
/**
 * None of these seven texts occurs in `EventsAnalytics`, so a function typed with one union
 * rejects the constants of the other at compile time.
 */
export type EventsRatingAndReviewAnalytics =
  (typeof EventsRatingAndReviewAnalytics)[keyof typeof EventsRatingAndReviewAnalytics];

/** App events that are sent to the social network. */
export const EventsFB = {
  JOURNEY_PLAN_SEARCH: 'journey plan search',
  ADD_TICKET_TO_BASKET: 'add ticket to basket',
  ORDER_PURCHASE: 'order purchase',
} as const;
/**
 * The texts are wholly in lower case and worded differently from those in `EventsBranch`: a basket
 * addition is 'add ticket to basket' here and 'Adds to basket' there. A constant for one service
 * therefore does not compile where the other's type is expected.
 */
export type EventsFB = (typeof EventsFB)[keyof typeof EventsFB];

/**
 * Search, basket and purchase have counterparts in `EventsFB`, whereas login and sign-up are found
 * only here. The keys differ as well (`PURCHASE_EVENTS` here, `ORDER_PURCHASE` there), so an event
 * meant for both services needs one lookup in each object.
 */
export const EventsBranch = {
  LOGIN: 'Login',
  SIGN_UP: 'Sign up',
  SEARCH_FOR_TICKETS: 'Searches for ticket',
  ADD_TO_BASKET: 'Adds to basket',
  PURCHASE_EVENTS: 'Purchase events',
} as const;
/**
 * Capitals matter: 'Login' fits this type, but `AnalyticsContentTypes.LOGIN`, which is 'login',
 * does not.
 */
export type EventsBranch = (typeof EventsBranch)[keyof typeof EventsBranch];

/**
 * The text is in snake case, unlike the sentences in `EventsAnalytics`, and belongs to a type of
 * its own, so it cannot be passed where an `EventsAnalytics` value is required.
 */
export const CustomEvent = {
  LIVE_SEARCH: 'live_search',
} as const;
/**
 * With a single entry this is just the literal 'live_search'. It is computed from the object, so a
 * second entry joins the union without a change here.
 */
export type CustomEvent = (typeof CustomEvent)[keyof typeof CustomEvent];

/** Where the customer started a purchase. */
export const AnalyticsPurchaseTrigger = {
  JOURNEY_PLANNER: 'Journey planner',
  REORDER_RECENT_PURCHASES: 'Re-order recent purchases',
  REORDER_FAVOURITE: 'Re-order favourite',
  COMMON_JOURNEYS: 'Common journeys',
  BEST_FARE_FINDER: 'Best fare finder',
  PINNED_STATIONS: 'Pinned stations',
  SEASON_FLEXI: 'Season & Flexi',
  REORDER_QORB: 'Re-order qorb',
  REORDER_TICKET: 'Re-order ticket',
  REORDER_WEB_VIEW: 'Re-order from WebView',
  CHANGEOVER: 'Changeover',
} as const;
/**
 * A trigger added to the object extends this union by itself. Any `Record` keyed by the type then
 * stops compiling until the new trigger has an entry, which shows where else it must be handled.
 */
export type AnalyticsPurchaseTrigger =
  (typeof AnalyticsPurchaseTrigger)[keyof typeof AnalyticsPurchaseTrigger];

/**
 * The entries do not follow the course of a purchase: `PAID` stands before `STARTED` and
 * `ADD_TO_BASKET`, so `Object.values` cannot serve as the sequence of steps. Some texts are close
 * to each other: 'QUAV_order_paymentMethods' and 'QUAV_order_paymentMethodSelected' are two
 * different events.
 */
export const AnalyticsCheckoutFunnelEvent = {
  DELIVEY_METHODS: 'QUAV_order_deliveryMethods',
  PAYMENT_METHODS: 'QUAV_order_paymentMethods',
  PAYMENT_METHOD_SELECTED: 'QUAV_order_paymentMethodSelected',
  PAID: 'QUAV_order_paid',
  STARTED: 'QUAV_order_started',
  ADD_TO_BASKET: 'QUAV_order_addToBasket',
  DELIVERY_METHOD_SELECTED: 'QUAV_order_deliveryMethodSelected',
} as const;
/**
 * The members carry the whole prefix: 'QUAV_order_paid' fits and 'paid' does not, so callers pass
 * the constant as it is and add nothing in front.
 */
export type AnalyticsCheckoutFunnelEvent =
  (typeof AnalyticsCheckoutFunnelEvent)[keyof typeof AnalyticsCheckoutFunnelEvent];
