import { format } from 'date-fns';
import { CustomerTitle } from '@/config/forms';
import type { FormatMessage } from '@/i18n/formatMessage';
import { toPickerDate } from '@/model/pickerDate';
import type { PhotocardHolder } from '../Photocard';
import type { PhotocardDetails } from '../photocardDetails';
import type { QorbPhotocard } from './requests';

interface Names {
  readonly title?: string | null;
  readonly firstNames?: string | null;
  readonly surname?: string | null;
}

/** The holder as the form knows them. Names that are missing are those of the customer. */
export const getHolderDetails = (
  { title, firstName, lastName, address, dob, isOver16 }: PhotocardHolder = {},
  customer: Names = {},
): PhotocardDetails => ({
  title: title || customer.title || '',
  firstNames: firstName || customer.firstNames || '',
  surname: lastName || customer.surname || '',
  addressLine1: address?.line1 ?? '',
  addressLine2: address?.line2 ?? '',
  addressLine3: address?.line3 ?? '',
  town: address?.town ?? '',
  postCode: address?.postCode ?? '',
  county: address?.country ?? '',
  birthdate: toPickerDate(dob),
  isOver16: isOver16 ?? false,
});

export const toQorbPhotocard = (details: PhotocardDetails, number: string): QorbPhotocard => ({
  cardHolder: {
    address: {
      country: details.county,
      line1: details.addressLine1,
      line2: details.addressLine2 || null,
      line3: details.addressLine3 || null,
      postCode: details.postCode,
      town: details.town,
    },
    dob: details.birthdate ? format(details.birthdate, 'yyyy-MM-dd') : null,
    firstName: details.firstNames,
    isOver16: details.isOver16,
    lastName: details.surname,
    title: details.title,
  },
  number,
});

/** Nothing while a part of the name is missing. */
export const describeName = (
  { title, firstNames, surname }: PhotocardDetails,
  formatMessage: FormatMessage,
) => {
  if (!title || !firstNames || !surname) {
    return undefined;
  }
  const known = Object.values(CustomerTitle).find(
    (one) => one.toLowerCase() === title.toLowerCase(),
  );
  const spoken = known ? formatMessage(`customerDetailsForm.titles.${known}`) : title;
  return `${spoken} ${firstNames} ${surname}`;
};

export const describeAddress = (details: PhotocardDetails) => {
  const { addressLine1, addressLine2, addressLine3, town, postCode } = details;
  const lines = [addressLine2, addressLine3, town].filter(Boolean).map((line) => ` ${line},`);
  return `${addressLine1},${lines.join('')}${postCode ? ` ${postCode}` : ''}`;
};
