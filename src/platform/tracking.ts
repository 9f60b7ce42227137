/**
 * Asks whether the app may track this phone; only the first time does the customer see the question.
 * Only iOS asks: anywhere else the customer's consent is enough.
 */
export type RequestTrackingPermission = () => Promise<boolean>;

export const requestTrackingPermission: RequestTrackingPermission = async () => true;
