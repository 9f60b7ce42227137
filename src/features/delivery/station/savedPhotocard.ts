import { toPickerDate } from '@/model/pickerDate';
import type { Photocard } from '../Photocard';
import type { PhotocardDetails } from '../photocardDetails';

/** "Tom Tickner - AB1234" */
export const describePhotocard = ({ cardHolder, number }: Photocard) =>
  `${cardHolder?.firstName ?? ''} ${cardHolder?.lastName ?? ''} - ${number ?? ''}`;

/** A saved photocard as the order takes it. */
export const toPhotocardDetails = ({
  id,
  nickname,
  number,
  cardHolder,
}: Photocard): PhotocardDetails => {
  const { title, firstName, lastName, address, dob, isOver16 = false } = cardHolder ?? {};
  return {
    id,
    title: title ?? '',
    firstNames: firstName ?? '',
    surname: lastName ?? '',
    addressLine1: address?.line1 ?? '',
    addressLine2: address?.line2 || '',
    addressLine3: address?.line3 || '',
    town: address?.town ?? '',
    county: address?.country ?? '',
    postCode: address?.postCode ?? '',
    isOver16,
    birthdate: isOver16 ? null : toPickerDate(dob),
    photocardNumber: number,
    nickName: nickname,
    savePhotocard: false,
  };
};
