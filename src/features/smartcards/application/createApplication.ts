import { format } from 'date-fns';
import { getAddressLines } from '@/components/forms/person/addressDraft';
import type { SmartcardApplication, SmartcardHolder } from '../requests';
import { type CardHolder, checkMinimumAge, type DeliveryAddress } from './applicationRules';

const describeHolder = ({ isOver16, dateOfBirth, photo }: CardHolder): SmartcardHolder =>
  isOver16 || !dateOfBirth || !photo || checkMinimumAge(dateOfBirth)
    ? { isOver16: true }
    : { isOver16: false, dateOfBirth: format(dateOfBirth, 'yyyy-MM-dd'), photo };

interface Applicant {
  readonly customerId: number;
  /** Printed for the delivery. */
  readonly name: string;
}

export const createApplication = (
  { customerId, name }: Applicant,
  address: DeliveryAddress,
  holder: CardHolder,
): SmartcardApplication => {
  const { postCode: postcode, ...lines } = getAddressLines(address);
  return {
    userId: customerId,
    name,
    ...lines,
    postcode,
    country: 'GBR',
    autoDrOptedIn: false,
    ...describeHolder(holder),
  };
};
