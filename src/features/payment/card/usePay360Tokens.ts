import { useEffect, useState } from 'react';
import { createMerchantRef } from '@/features/paymentAttempt/merchantReferences';
import { apiGateway } from '@/services/gateway/apiGateway';

type CustomerId = string | number | null | undefined;

const authoriseClient = async (body: object): Promise<string> => {
  const { data } = await apiGateway.post('/payments/pay360/authorise-client', body);
  return data.clientToken;
};

export const generateMerchantRef = createMerchantRef;

/** The provider's token for the cards under this reference. */
export const pay360GetCustomerToken = (customerReference: string) =>
  authoriseClient({ scope: 'MOBILE_CUSTOMER_PAYMENT', customerReference });

export const pay360GetGuestToken = () => authoriseClient({ scope: 'MOBILE_GUEST_PAYMENT' });

/** For a guest, only the guest token is filled. */
export const postPay360AuthoriseClient = async (customerId: CustomerId) => {
  const guestToken = await pay360GetGuestToken();
  if (!customerId) {
    return { guestToken, customerToken: '', merchantRef: '' };
  }
  const merchantRef = generateMerchantRef(customerId);
  return { guestToken, customerToken: await pay360GetCustomerToken(merchantRef), merchantRef };
};

/**
 * The provider's tokens, empty until they have come. Requested again for another customer, who never
 * gets those of the one before.
 */
export const usePay360Tokens = (customerId: CustomerId) => {
  const [tokens, setTokens] = useState({ guestToken: '', customerToken: '', merchantRef: '' });
  const [owner, setOwner] = useState(customerId);
  if (owner !== customerId) {
    setOwner(customerId);
    setTokens({ ...tokens, customerToken: '', merchantRef: '' });
  }

  useEffect(() => {
    let isCurrent = true;
    postPay360AuthoriseClient(customerId).then(
      (received) => {
        if (isCurrent) {
          setTokens(received);
        }
      },
      () => {},
    );
    return () => {
      isCurrent = false;
    };
  }, [customerId]);

  return { ...tokens, generateMerchantRef, pay360GetCustomerToken };
};
