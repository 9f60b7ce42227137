import { differenceInYears, startOfDay } from 'date-fns';
import { z } from 'zod';
import { requiredField } from '@/components/forms/person/personRules';
import { DRC_EXPIRATION_LENGTH } from '@/config/digitalRailcards';
import type { MessageId } from '@/i18n/dictionary';
import { getNowDate, type LondonClockDate } from '@/model/londonTime';
import type { CardholderInfo, OrderDRCDetails } from '../railcardOrder';
import type { DRCToBuy } from '../railcardRecords';

export type CardholderValues = Omit<CardholderInfo, 'firstCardholderBirthDate'> & {
  readonly firstCardholderBirthDate: LondonClockDate | null;
};

export const secondHolderFields = [
  'secondaryTitle',
  'secondaryFirstName',
  'secondaryLastName',
] as const;

type Order = Pick<OrderDRCDetails, 'selectedRailcard' | 'selectedYearsLength' | 'isRenewing'>;

/** Once anything is told about an optional second holder, everything has to be. */
export const isSecondHolderRequired = (railcard: DRCToBuy, values: CardholderValues) =>
  railcard.secondCardHolder &&
  (railcard.secondCardHolderRequired || secondHolderFields.some((name) => values[name] !== ''));

export const isBirthDateRequired = ({ selectedRailcard, isRenewing }: Order) =>
  selectedRailcard.dobRequired && !isRenewing;

export const createCardholderRules = (order: Order, values: CardholderValues) => {
  const secondary = isSecondHolderRequired(order.selectedRailcard, values)
    ? requiredField
    : z.string();
  const birthDate = z.custom<LondonClockDate | null>(
    (date) => date !== null || !isBirthDateRequired(order),
    'forms.error.requiredLong' satisfies MessageId,
  );
  return z.object({
    primaryTitle: requiredField,
    primaryFirstName: requiredField,
    primaryLastName: requiredField,
    firstCardholderBirthDate: birthDate,
    secondaryTitle: secondary,
    secondaryFirstName: secondary,
    secondaryLastName: secondary,
  });
};

/** Whether somebody born on that day may have the railcard for so long. */
export const isAgeValid = (
  { selectedRailcard, selectedYearsLength }: Order,
  birthDate: LondonClockDate | null,
) => {
  const { minAge, maxAge, maxAge3Year } = selectedRailcard;
  if (!birthDate) {
    return true;
  }
  const age = differenceInYears(getNowDate(), startOfDay(birthDate));
  const limits = {
    [DRC_EXPIRATION_LENGTH.YEAR_1]: [maxAge],
    // The holder may outgrow the railcard only in its last year.
    [DRC_EXPIRATION_LENGTH.YEAR_3]: [maxAge && maxAge - 2, maxAge && maxAge3Year],
  };
  const highest = selectedYearsLength ? limits[selectedYearsLength] : [];
  return age >= (minAge || 0) && highest.every((limit) => !limit || age <= limit);
};
