import { AuthGrantTypes } from '@/config/session';
import { apiGateway } from '@/services/gateway/apiGateway';
import type { CustomerDetails, GivenTokens } from '@/services/session/customerProfile';

interface SignInAnswer extends GivenTokens {
  readonly customer: CustomerDetails;
}

/**
 * Exchanges e-mail address and password for tokens, but signs nobody in: it also serves to check a
 * password.
 */
export const login = async (
  email: string,
  password: string,
  deviceToken?: string | null,
): Promise<SignInAnswer> => {
  const body = {
    username: email,
    password,
    grant_type: AuthGrantTypes.PASSWORD,
    session_short: false,
  };
  const { data } = await apiGateway.post('/customers/auth', body, {
    headers: { 'x-customer-device': deviceToken || undefined },
  });
  return data.result;
};
