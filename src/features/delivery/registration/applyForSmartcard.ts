import type {
  CardHolder,
  DeliveryAddress,
} from '@/features/smartcards/application/applicationRules';
import { createApplication } from '@/features/smartcards/application/createApplication';
import { postSmartcard } from '@/features/smartcards/requests';
import { isRecord } from '@/model/build';
import { confirmChange, isEarlierVersionMade } from '@/services/gateway/confirmChange';
import { isApiGatewayError } from '@/services/gateway/gatewayError';
import { getProfile } from '@/services/session/requests';

const REGISTERED = 'Customer has already registered for a smartcard';

const isAlreadyRegistered = (failure: unknown) => {
  const body = isApiGatewayError(failure) ? failure.response?.data : undefined;
  const errors = isRecord(body) && isRecord(body.errors) ? body.errors.SmartcardServiceError : [];
  return Array.isArray(errors) && String(errors[0]).includes(REGISTERED);
};

/**
 * Orders a smartcard for the customer, who gets one only. `isOrderedBefore` tells that it had been ordered with other
 * details, which count.
 */
export const applyForSmartcard = async (
  customerId: number,
  address: DeliveryAddress,
  holder: CardHolder,
) => {
  const { firstNames, surname } = await getProfile(customerId);
  const name = `${firstNames} ${surname}`;
  const application = createApplication({ customerId, name }, address, holder);
  try {
    await confirmChange(() => postSmartcard(application), {
      read: () => getProfile(customerId),
      isDone: ({ smartcardRegistered }) => smartcardRegistered === true,
      doubtsRefusal: true,
      key: ['applyForSmartcard', customerId],
      contents: application,
    });
    return { isOrderedBefore: false };
  } catch (failure) {
    if (isEarlierVersionMade(failure) || isAlreadyRegistered(failure)) {
      return { isOrderedBefore: true };
    }
    throw failure;
  }
};
