/*
 * Wraps the trip from `serialiseTrip` in the body of an order and adds the sales channel, a
 * description of the device and, for a known customer, the account path and the email address.
 */
import { Config } from '@/config/Config';
import { operatingSystem, operatingSystemVersion } from '@/platform/deviceModel';
import { applicationVersion } from '@/platform/installation';
import { serialiseTrip } from './serialiseTrip';
import type { TripSelection } from './serviceSelection';

export interface OrderSelection extends Omit<TripSelection, 'reservationPreferences'> {
  readonly customerId?: number | null;
  readonly email?: string | null;
}

/** The back end cuts off anything longer. */
const DEVICE_TYPE_LENGTH = 19;

/** The body of a new order with its first trip. */
export const serialiseOrder = async ({ customerId, email, ...selection }: OrderSelection) => {
  const trip = await serialiseTrip(selection);
  // Id and email go out together or not at all: with id 7 and an empty email both
  // `device.customer` and `email` are null, just as for a guest.
  const isCustomerKnown = Boolean(customerId && email);
  return {
    trip,
    channel: Config.channelName,
    referrer: null,
    campaign: null,
    device: {
      customer: isCustomerKnown ? `/customers/${customerId}` : null,
      deviceName: 'APP',
      udid: null,
      appVersion: applicationVersion,
      deviceType: `${operatingSystem} - ${operatingSystemVersion}`.slice(0, DEVICE_TYPE_LENGTH),
    },
    email: isCustomerKnown ? email : null,
  };
};
