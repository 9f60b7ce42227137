import type {
  CardHolder,
  DeliveryAddress,
} from '@/features/smartcards/application/applicationRules';
import { createApplication } from '@/features/smartcards/application/createApplication';
import { postSmartcard } from '@/features/smartcards/requests';
import { isRecord } from '@/model/build';
import { isApiGatewayError } from '@/services/gateway/gatewayError';
import { getProfile } from '@/services/session/requests';

const REGISTERED = 'Customer has already registered for a smartcard';

const isAlreadyRegistered = (failure: unknown) => {
  const body = isApiGatewayError(failure) ? failure.response?.data : undefined;
  const errors = isRecord(body) && isRecord(body.errors) ? body.errors.SmartcardServiceError : [];
  return Array.isArray(errors) && String(errors[0]).includes(REGISTERED);
};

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
    const name = `${firstNames} ${surname}`;
    await postSmartcard(createApplication({ customerId, name }, address, holder));
  } catch (failure) {
    if (!isAlreadyRegistered(failure)) {
      throw failure;
    }
  }
};
