import type { PostcodeAddress } from '@/components/select/postcodeLookup';

/** An address as forms hold it. Many do without the third line and the county. */
export interface AddressDraft {
  readonly addressLine1: string;
  readonly addressLine2: string;
  readonly addressLine3: string;
  readonly town: string;
  readonly county: string;
  readonly postCode: string;
}

export type AddressField = keyof AddressDraft;

export const getAddressDraft = (address: PostcodeAddress = {}): AddressDraft => ({
  addressLine1: address.line1 ?? '',
  addressLine2: address.line2 ?? '',
  addressLine3: address.line3 ?? '',
  town: address.town ?? '',
  county: '',
  postCode: address.postCode?.trim() ?? '',
});

/** As the back end takes it. */
export const getAddressLines = (draft: Partial<AddressDraft>) => ({
  line1: draft.addressLine1 ?? '',
  line2: draft.addressLine2 ?? '',
  line3: draft.addressLine3 ?? '',
  town: draft.town ?? '',
  postCode: draft.postCode ?? '',
});
