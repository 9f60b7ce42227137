import { differenceInYears, startOfDay } from 'date-fns';
import { z } from 'zod';
import { createAddressRules } from '@/components/forms/person/personRules';
import { Config } from '@/config/Config';
import type { MessageId } from '@/i18n/dictionary';
import { getNowDate, type LondonClockDate } from '@/model/londonTime';
import type { PickedFile } from '@/platform/imagePicker';

export const addressRules = z.object({ ...createAddressRules(), addressLine3: z.string() });

export type DeliveryAddress = z.infer<typeof addressRules>;

export const emptyAddress: DeliveryAddress = {
  addressLine1: '',
  addressLine2: '',
  addressLine3: '',
  town: '',
  postCode: '',
};

/** Who the smartcard is for. */
export interface CardHolder {
  readonly isOver16: boolean;
  readonly dateOfBirth?: LondonClockDate;
  readonly photo?: PickedFile;
}

const ADULT_FROM = 16;
/** Younger children travel free. */
const CHILD_FROM = 5;

const getAge = (born: LondonClockDate) => differenceInYears(getNowDate(), startOfDay(born));

export const checkMinimumAge = (born: LondonClockDate) => getAge(born) >= ADULT_FROM;

type Fault = { readonly title: MessageId; readonly text: MessageId };

/** What the application still lacks about the holder; nothing if it is complete. */
export const findHolderFault = ({
  isOver16,
  dateOfBirth,
  photo,
}: CardHolder): Fault | undefined => {
  if (isOver16 || (dateOfBirth && checkMinimumAge(dateOfBirth))) {
    return undefined;
  }
  const title = 'forms.alert.validationErrorTitle';
  if (!dateOfBirth) {
    return {
      title,
      text: Config.enableExplicitBirthdateForRegistration
        ? 'screens.register2.error.checkBirthdate'
        : 'screens.register2.error.checkAgeRequirements',
    };
  }
  if (getAge(dateOfBirth) < CHILD_FROM) {
    return { title, text: 'screens.register2.error.childUnder5' };
  }
  return photo
    ? undefined
    : {
        title: 'forms.alert.missingInformationErrorTitle',
        text: 'screens.register2.error.checkProfilePic',
      };
};
