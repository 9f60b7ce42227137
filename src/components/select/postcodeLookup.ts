import { apiGateway } from '@/services/gateway/apiGateway';

/** Any line may be empty or missing. */
export interface PostcodeAddress {
  readonly line1?: string;
  readonly line2?: string;
  readonly line3?: string;
  readonly town?: string;
  readonly postCode?: string;
}

export const getPostcodeLookup = async (postcode: string) => {
  const { data } = await apiGateway.get<readonly PostcodeAddress[]>(
    '/customers/address/postcode-lookup',
    { params: { postcode } },
  );
  return data;
};
