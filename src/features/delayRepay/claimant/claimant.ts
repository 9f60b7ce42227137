import { getCustomerId, getSession } from '@/services/session/sessionSlice';
import type { RootState } from '@/store/state';
import type { DRClaimAddress, DRClaimCustomer } from '../drafts/claimDraft';
import { getDelayRepayDetailsItem } from '../drafts/delayRepayDetailsSlice';
import type { ClaimantDetails } from './claimantDetails';

/** Who is signed in, as claims name them. The address is another step's. */
export const getSignedInClaimant = (state: RootState): DRClaimCustomer => {
  const { customerId, title, firstNames, surname, telephoneNumber, email } = getSession(state);
  return {
    quavId: customerId ?? 0,
    title: title ?? null,
    firstNames: firstNames ?? '',
    surname: surname ?? '',
    phoneNumber: telephoneNumber || null,
    email: email ?? '',
  };
};

/** Who claims: whoever is signed in, or else the guest that the draft names. */
export const getClaimant = (state: RootState): DRClaimCustomer => {
  const { customer } = getDelayRepayDetailsItem(state);
  const customerId = getCustomerId(state);
  return customerId === null || customer.quavId === customerId
    ? customer
    : getSignedInClaimant(state);
};

/** Whether a customer claims, whose sign-in may have expired: without one only a guest's claims are taken. */
export const isCustomersClaim = (state: RootState) => {
  const { customer, id } = getDelayRepayDetailsItem(state);
  return getCustomerId(state) !== null || Boolean(customer.quavId) || id !== undefined;
};

type TypedAddress = Pick<ClaimantDetails, 'addressLine1' | 'addressLine2' | 'town' | 'postCode'>;

export const toClaimAddress = (typed: TypedAddress): DRClaimAddress => ({
  line1: typed.addressLine1,
  line2: typed.addressLine2,
  line3: '',
  town: typed.town,
  postcode: typed.postCode,
  country: 'GBR',
});

/** The customer of a claim that is made without signing in, or right after the registration. */
export const toClaimant = (details: ClaimantDetails): DRClaimCustomer => ({
  title: details.title,
  firstNames: details.firstNames,
  surname: details.surname,
  phoneNumber: details.contactNumber || null,
  email: details.email,
  address: toClaimAddress(details),
});
