import { COUNTRY_CODES } from '@/config/payments';
import { Address } from '@/model/order/Address';

export interface AddressFormValues {
  readonly addressLine1: string;
  readonly addressLine2?: string;
  readonly town: string;
  readonly postCode: string;
}

export const getAddressFromForm = ({
  addressLine1,
  addressLine2,
  town,
  postCode,
}: AddressFormValues) =>
  new Address({
    line1: addressLine1,
    line2: addressLine2,
    town,
    postCode,
    country: COUNTRY_CODES.GBR,
  });

/** The provider takes no missing lines. */
export const parseAddressFromNullValues = (address?: Address | null) => ({
  line1: address?.line1 || '',
  line2: address?.line2 || '',
  line3: address?.line3 || '',
  town: address?.town || '',
  postCode: address?.postCode || '',
  country: address?.country || '',
});
