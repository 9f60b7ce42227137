/** Keys of the secure store. Add a railcard id to those that end in "_". */
export const SecuredItem = {
  ACCESS_TOKEN: 'quv_access_token',
  REFRESH_TOKEN: 'quv_refresh_token',
  CUSTOMER_ID: 'quv_customer_id',
  FIRST_NAMES: 'quv_first_names',
  CUSTOMER_PROFILE: 'quav_customer_profile',
  RATING_APP_VISITS: 'quv_rating_visits',
  RATING_APP_VERSION: 'quv_rating_version',
  UUID: 'quv_uuid',
  DRC_ASSIGNED_ARR: 'drc_assigned_arr',
  CONTENT_MANIFEST: 'content_manifest',
  DRC_PRIMARY_IMAGE_: 'drc_primary_image_',
  DRC_SECONDARY_IMAGE_: 'drc_secondary_image_',
  MSG_DATE_UID: 'msg_date_uid',
  QORB_PRIMARY_COUPONS: 'qorb-primary-coupons',
  QORB_BACKUP_COUPONS: 'qorb-backup-coupons',
  QORB_IMAGE: 'qorb-image',
  QORBS_EVENTS: 'qorb-events',
  PAYMENT_DEVICE_TOKEN: 'payment_device_token',
  VOUCHER_HOLDS: 'voucher_holds',
  ASSISTANCE_WISHES: 'assistance_wishes',
  ENTERED_A11Y_PROFILE: 'entered_a11y_profile',
  UPLOADS: 'uploads',
} as const;
export type SecuredItem = (typeof SecuredItem)[keyof typeof SecuredItem];

/** Keys of the general store. */
export const StoredItem = {
  AUTH_MIGRATION_DONE: 'auth_migration_done',
  ACCESS_TOKEN: 'quv_access_token',
  REFRESH_TOKEN: 'quv_refresh_token',
  CUSTOMER_PROFILE: 'quav_customer_profile',
  CLOUD_MESSAGING_INFO: 'quav_cloud_messaging_info',
  NAVIGATION_STATE: 'quav_navigation_state',
  FORCE_UPDATE_SKIPPED: 'force_update_skipped',
  QORB_BACKUP_COUPONS: 'qorb-backup-coupons',
  QORBS_EVENTS: 'qorb-events',
  QORB_IMAGE: 'qorb-image',
  BEST_FARE_FINDER_STATION: 'best_fare_finder_station',
  MSG_NEXT_DISPLAY_DATE: 'msg_next_display_date',
  MSG_COLD_STARTS_TO_DISPLAY: 'msg_cold_starts_to_display',
  LAST_ACTIVITY_DATE_TIME: 'last_activity_date_time',
  SESSION_ID: 'session_id',
} as const;
export type StoredItem = (typeof StoredItem)[keyof typeof StoredItem];

/** Keys of the synchronous store. */
export const SYNC_STORE_KEYS = {
  DRC_BASKET: 'drc_basket',
  BASKET: 'basket',
  PAYMENT_ATTEMPT: 'payment_attempt',
  LOST_PAYMENTS: 'lost_payments',
  REPORTED_ORDER: 'reported_order',
} as const;
export type SYNC_STORE_KEYS = (typeof SYNC_STORE_KEYS)[keyof typeof SYNC_STORE_KEYS];
