import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import type { RequestTrackingPermission } from './tracking';

const ask = async () => (await requestTrackingPermissionsAsync()).granted;
let asked: Promise<boolean> | undefined;

/**
 * All callers share one request. The phone ends the app if the customer changes the answer in the
 * settings.
 */
export const requestTrackingPermission: RequestTrackingPermission = () => {
  asked ??= ask();
  return asked;
};
