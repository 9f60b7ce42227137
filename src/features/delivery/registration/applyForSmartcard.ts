import { format } from 'date-fns';
import { postSmartcard, type SmartcardHolder } from '@/features/smartcards/requests';
import { isRecord } from '@/model/build';
import { isApiGatewayError } from '@/services/gateway/gatewayError';
import { getProfile } from '@/services/session/requests';
import { type CardHolder, type DeliveryAddress, isAdult } from './registrationRules';

const REGISTERED = 'Customer has already registered for a smartcard';

const isAlreadyRegistered = (failure: unknown) => {
  const body = isApiGatewayError(failure) ? failure.response?.data : undefined;
  const errors = isRecord(body) && isRecord(body.errors) ? body.errors.SmartcardServiceError : [];
  return Array.isArray(errors) && String(errors[0]).includes(REGISTERED);
};

const describeHolder = ({ isOver16, dateOfBirth, photo }: CardHolder): SmartcardHolder =>
  isOver16 || !dateOfBirth || !photo || isAdult(dateOfBirth)
    ? { isOver16: true }
    : { isOver16: false, dateOfBirth: format(dateOfBirth, 'yyyy-MM-dd'), photo };

/**
 * Orders a smartcard for the customer. An application that the back end has already counts as done: its
 * answer may have been lost.
 */
export const applyForSmartcard = async (
  customerId: number,
  address: DeliveryAddress,
  holder: CardHolder,
) => {
  const { firstNames, surname } = await getProfile(customerId);
  try {
    await postSmartcard({
      userId: customerId,
      name: `${firstNames} ${surname}`,
      line1: address.addressLine1,
      line2: address.addressLine2,
      line3: address.addressLine3,
      town: address.addressCity,
      postcode: address.addressPostcode,
      country: 'GBR',
      autoDrOptedIn: false,
      ...describeHolder(holder),
    });
  } catch (failure) {
    if (!isAlreadyRegistered(failure)) {
      throw failure;
    }
  }
};
