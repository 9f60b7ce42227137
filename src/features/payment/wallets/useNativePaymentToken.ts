import { useEffect, useState } from 'react';
import type { PaymentMethods } from '@/config/payments';
import { apiGateway, type GatewayOptions } from '@/services/gateway/apiGateway';

interface WalletToken {
  readonly paymentMethodType: PaymentMethods;
  readonly extraConfigProps?: GatewayOptions;
}

export const postClientPaymentToken = async ({
  paymentMethodType,
  extraConfigProps = {},
}: WalletToken): Promise<string> => {
  const { data } = await apiGateway.post(
    `/payments/${paymentMethodType}/token`,
    {},
    extraConfigProps,
  );
  return data.token;
};

/**
 * The client token of a wallet: an empty text until it has come, and for good if it does not.
 * Requested once, when the screen opens.
 */
export const useNativePaymentToken = ({
  disabled = false,
  ...wallet
}: WalletToken & { readonly disabled?: boolean }) => {
  const [token, setToken] = useState('');
  const [request] = useState(() => (disabled ? undefined : wallet));

  useEffect(() => {
    if (request) {
      postClientPaymentToken(request).then(setToken, () => {});
    }
  }, [request]);

  return token;
};
