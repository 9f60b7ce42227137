import { useRef, useState } from 'react';
import { APIErrorMessage } from '@/config/apiErrors';
import { useOrder } from '@/features/order/useOrder';
import { asMessageId } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { isRecord } from '@/model/build';
import { isApiGatewayError, isRefused, isRefusedForGood } from '@/services/gateway/gatewayError';
import { useSession } from '@/services/session/useSession';
import { giveOrderToCustomer } from '../machine/orderOfCustomer';
import { postUnlinkReward, postValidateReward } from '../machine/paymentRequests';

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
  /** Whether the back end has judged the code as it stands in the field, or has not answered. */
  const [isAnswered, setIsAnswered] = useState(false);
  const [isApplied, setIsApplied] = useState(false);
  /** The code that the order has or, if an answer was lost, may have. */
  const attached = useRef('');

  const post = (request: typeof postValidateReward, rewardCode: string) =>
    request(orderId ?? '', { customerId: customerId ?? '', rewardCode });

  const detach = async () => {
    if (!attached.current) {
      return;
    }
    try {
      await post(postUnlinkReward, attached.current);
    } catch (failure) {
      // A code that was never attached is refused.
      if (isApplied || !isRefusedForGood(failure)) {
        throw failure;
      }
    }
    attached.current = '';
    setIsApplied(false);
  };

  const attach = async () => {
    if (attached.current !== code) {
      await detach();
    }
    await giveOrderToCustomer().catch(() => {});
    attached.current = code;
    try {
      await post(postValidateReward, code);
    } catch (failure) {
      if (isRefused(failure)) {
        attached.current = '';
      }
      throw failure;
    }
  };

  const apply = async () => {
    setIsBusy(true);
    try {
      await attach();
      setIsApplied(true);
    } catch (failure) {
      const reason = readFailure(failure);
      setError(formatMessage(asMessageId(`api.error.${reason}`), undefined, reason));
      setIsApplied(false);
    }
    setIsBusy(false);
    setIsAnswered(true);
  };

  const remove = async () => {
    setIsBusy(true);
    try {
      await detach();
      setIsAnswered(false);
      setCode('');
      setError(undefined);
    } catch {
      // The order still has the code, and so has the field.
    }
    setIsBusy(false);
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
