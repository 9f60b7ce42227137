/** The lowest major version of Android on which Google Pay is offered. */
export const LOWEST_SUPPORTED_VERSION_FOR_GOOGLE_PAY = 5;

/** `version` is Android's, such as "8.1.0". */
export const isGooglePaySystem = (version: string) =>
  Number.parseInt(version, 10) >= LOWEST_SUPPORTED_VERSION_FOR_GOOGLE_PAY;
