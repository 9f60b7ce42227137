/**
 * Asks on iOS whether the app may track this phone; the customer sees the question only once. On
 * other platforms the customer's consent is enough.
 */
export type RequestTrackingPermission = () => Promise<boolean>;

export const requestTrackingPermission: RequestTrackingPermission = async () => true;
