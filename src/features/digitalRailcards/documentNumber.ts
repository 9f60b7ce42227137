import { differenceInYears } from 'date-fns';
import { DOCUMENT_NUMBER_LENGTH, DRC_AGE_VALIDATION_TYPE } from '@/config/digitalRailcards';
import { ServiceTime } from '@/model/ServiceTime';

export interface DocumentNumberCheck {
  readonly isLengthValid: boolean;
  /** In whole years. */
  readonly age: number;
  readonly isDocumentValid: boolean;
  /** "yyyy-MM-dd"; empty if the number does not tell. */
  readonly dobParsed: string;
}

const { passport, driverlicense, identitycard } = DOCUMENT_NUMBER_LENGTH;
const CHECK_WEIGHTS = [7, 3, 1, 7, 3, 1];
/** Holders with a lower year were born in this century. */
const FIRST_YEAR_OF_1900S = 23;

const passesCheck = (date: string, checkDigit: string) => {
  const sum = CHECK_WEIGHTS.reduce(
    (total, weight, index) => total + weight * Number(date[index]),
    0,
  );
  return /^\d{6}$/.test(date) && /^\d$/.test(checkDigit) && sum % 10 === Number(checkDigit);
};

const toBirthDate = (year: string, month: string, day: string) =>
  `${Number(year) < FIRST_YEAR_OF_1900S ? '20' : '19'}${year}-${month}-${day}`;

const getAge = (birthDate: string) => {
  const born = new ServiceTime(birthDate, 'yyyy-MM-dd');
  return born.isValid ? Math.abs(differenceInYears(ServiceTime.now().datetime, born.datetime)) : 0;
};

/** For numbers from a machine-readable zone, which hold "yyMMdd" and a digit that checks it. */
const checkMachineReadable = (
  isLengthValid: boolean,
  date: string,
  checkDigit: string,
): DocumentNumberCheck => {
  const dobParsed = isLengthValid
    ? toBirthDate(date.slice(0, 2), date.slice(2, 4), date.slice(4, 6))
    : '';
  return {
    isLengthValid,
    age: dobParsed ? getAge(dobParsed) : 0,
    isDocumentValid: passesCheck(date, checkDigit),
    dobParsed,
  };
};

/** The beginning of the second line of a passport's machine-readable zone. */
export const validatePassportNumber = (number: string) =>
  checkMachineReadable(number.length === passport, number.slice(13, 19), number.slice(-1));

export const validateEEANationalIDCardNumber = (number: string) =>
  checkMachineReadable(number.length === identitycard, number.slice(0, 6), number.slice(6, 7));

/** A licence of Great Britain, whose number has no check digit. Women's months are 50 higher. */
export const validateDriverLicenceNumber = (number: string): DocumentNumberCheck => {
  const [tens = '', units = ''] = number.slice(6, 8);
  const month = `${Number(tens) >= 5 ? Number(tens) - 5 : tens}${units}`;
  const dobParsed = toBirthDate(
    number.slice(5, 6) + number.slice(10, 11),
    month,
    number.slice(8, 10),
  );
  return {
    isLengthValid: number.length === driverlicense,
    age: getAge(dobParsed),
    isDocumentValid: true,
    dobParsed,
  };
};

const checks: Readonly<Record<string, (number: string) => DocumentNumberCheck>> = {
  [DRC_AGE_VALIDATION_TYPE.PASSPORT]: validatePassportNumber,
  [DRC_AGE_VALIDATION_TYPE.DRIVERS_LICENCE]: validateDriverLicenceNumber,
  [DRC_AGE_VALIDATION_TYPE.EEA_NATIONAL_IDENTITY]: validateEEANationalIDCardNumber,
};

/** Whether an identity document's number can be right, and the date of birth that it holds. */
export const validateDocumentNumber = (number: string, documentType: string): DocumentNumberCheck =>
  checks[documentType]?.(number) ?? {
    isLengthValid: false,
    age: 0,
    isDocumentValid: false,
    dobParsed: '',
  };
