/**
 * Names the network tags and the scan metrics for crash reporting, and holds the switch for the
 * smartcard screens' remote log.
 */
export const SentryNetworkTag = {
  TYPE: 'network.type',
  IS_CONNECTED: 'network.isConnected',
  IS_INTERNET_REACHABLE: 'network.isInternetReachable',
  WIFI_STRENGTH: 'network.wifi.strength',
  CELLULAR_GENERATION: 'network.cellular.generation',
} as const;
export type SentryNetworkTag = (typeof SentryNetworkTag)[keyof typeof SentryNetworkTag];

export const SENTRY_TAG_MAX_NETWORK_STRENGTH = 100;

export const SentryMetricsPrefix = {
  PART_11: 'part11',
} as const;
export type SentryMetricsPrefix = (typeof SentryMetricsPrefix)[keyof typeof SentryMetricsPrefix];

export const SentryMetricsName = {
  NFC_SCAN_SUCCESS: 'nfc_scan_success',
  NFC_SCAN_FAILURE: 'nfc_scan_failure',
} as const;
/**
 * The members have no prefix: 'nfc_scan_success' fits, but the same text with 'part11' in front
 * does not.
 */
export type SentryMetricsName = (typeof SentryMetricsName)[keyof typeof SentryMetricsName];

/** Whether the smartcard screens send their log to the back end. */
export const REMOTE_LOGGING_ENABLED: boolean = false;
