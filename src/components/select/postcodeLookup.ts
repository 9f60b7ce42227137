import { apiGateway } from '@/services/gateway/apiGateway';

/** An address as the back end lists it; any line may be empty or missing. */
export interface PostcodeAddress {
  readonly line1?: string;
  readonly line2?: string;
  readonly line3?: string;
  readonly town?: string;
  readonly postCode?: string;
}

/** The addresses at a postcode, which goes out as it was typed. */
export const getPostcodeLookup = async (postcode: string) => {
  const { data } = await apiGateway.get<readonly PostcodeAddress[]>(
    '/customers/address/postcode-lookup',
    { params: { postcode } },
  );
  return data;
};
