import { useState } from 'react';
import { APIErrorMessage } from '@/config/apiErrors';
import { useOrder } from '@/features/order/useOrder';
import { asMessageId } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { isRecord } from '@/model/build';
import { isApiGatewayError } from '@/services/gateway/gatewayError';
import { useSession } from '@/services/session/useSession';
import { postUnlinkReward, postValidateReward } from './paymentRequests';

/** The back end's own words, or the end of a message id under "api.error.". */
const readFailure = (failure: unknown) => {
  if (!isRecord(failure) || !failure.response) {
    return APIErrorMessage.NETWORK_FAIL;
  }
  const body = isApiGatewayError(failure) ? failure.response?.data : undefined;
  const errors = isRecord(body) && isRecord(body.errors) ? body.errors : {};
  return typeof errors.message === 'string' ? errors.message : APIErrorMessage.UNKNOWN;
};

/** The reward code that the customer types, and whether the open order has it. */
export const useRewardCode = () => {
  const formatMessage = useFormatMessage();
  const { customerId } = useSession();
  const { orderId } = useOrder();
  const [code, setCode] = useState('');
  const [error, setError] = useState<string>();
  const [isBusy, setIsBusy] = useState(false);
  /** Whether the back end has judged the code as it stands in the field. */
  const [isAnswered, setIsAnswered] = useState(false);
  const [isApplied, setIsApplied] = useState(false);

  const post = async (request: typeof postValidateReward) => {
    setIsBusy(true);
    try {
      await request(orderId ?? '', { customerId: customerId ?? '', rewardCode: code });
    } finally {
      setIsBusy(false);
    }
  };

  const apply = async () => {
    try {
      await post(postValidateReward);
      setIsApplied(true);
    } catch (failure) {
      const reason = readFailure(failure);
      setError(formatMessage(asMessageId(`api.error.${reason}`), undefined, reason));
      setIsApplied(false);
    }
    setIsAnswered(true);
  };

  const remove = async () => {
    try {
      if (isApplied) {
        await post(postUnlinkReward);
      }
    } catch {
      // The order still has the code, and so has the field.
      return;
    }
    setIsApplied(false);
    setIsAnswered(false);
    setCode('');
    setError(undefined);
  };

  return {
    code,
    type: (text: string) => {
      setCode(text);
      setError(undefined);
      setIsAnswered(false);
    },
    error,
    isBusy,
    isAnswered,
    isApplied,
    apply,
    remove,
  };
};
