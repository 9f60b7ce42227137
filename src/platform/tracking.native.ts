import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import type { RequestTrackingPermission } from './tracking';

const ask = async () => (await requestTrackingPermissionsAsync()).granted;
let asked: Promise<boolean> | undefined;

/** One question for everybody who asks; the phone ends the app when the customer changes the answer. */
export const requestTrackingPermission: RequestTrackingPermission = () => {
  asked ??= ask();
  return asked;
};
