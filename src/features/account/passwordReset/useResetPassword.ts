import { useState } from 'react';
import { APIErrorMessage } from '@/config/apiErrors';
import { isApiGatewayError } from '@/services/gateway/gatewayError';
import { VandroError } from '@/services/gateway/VandroError';
import { postResetPassword } from '../requests';

/** `resetPassword` asks for the e-mail about a new password, or rejects with a `VandroError`. */
export const useResetPassword = () => {
  const [loading, setLoading] = useState(false);

  const resetPassword = async (email: string) => {
    setLoading(true);
    try {
      await postResetPassword(email);
    } catch (failure) {
      const isAnswered = isApiGatewayError(failure) && failure.response;
      throw new VandroError(isAnswered ? APIErrorMessage.UNKNOWN : APIErrorMessage.NETWORK_FAIL);
    } finally {
      setLoading(false);
    }
  };

  return { resetPassword, loading };
};
