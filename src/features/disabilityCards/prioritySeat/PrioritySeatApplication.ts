import { format } from 'date-fns';
import type { FileRecord } from '@/components/filePicker/fileRecords';
import { PrioritySeatCardReasons } from '@/config/disabilityCards';
import type { LondonClockDate } from '@/model/londonTime';
import type { CardDetails } from '../application/requests';
import type { SchemeCustomerDetails } from '../application/SchemeCustomerDetails';

export type YesOrNo = 'yes' | 'no';

/** Each step adds its part. What belongs to a reason stays here when the customer takes the reason back. */
export interface PrioritySeatApplication extends SchemeCustomerDetails {
  /** In the order in which they were ticked. */
  readonly reasons?: readonly PrioritySeatCardReasons[];
  readonly medicalCondition?: 'temporary' | 'permanent';
  readonly dateOfRecovery?: LondonClockDate;
  readonly birthDate?: LondonClockDate;
  readonly dueDate?: LondonClockDate;
  readonly infantBirthDate?: LondonClockDate;
  readonly files?: readonly FileRecord[];
  readonly consentUpdatesDisabled?: YesOrNo;
  readonly consentUpdatesOther?: YesOrNo;
}

const { MEDICAL_CONDITION, OVER_AGE, PREGNANCY, TRAVELLING_WITH_INFANT } = PrioritySeatCardReasons;

/** Only what belongs to the reasons that are still ticked. */
export const getReasonDetails = (application: PrioritySeatApplication) => {
  const has = (reason: PrioritySeatCardReasons) => application.reasons?.includes(reason) ?? false;
  const condition = has(MEDICAL_CONDITION) ? application.medicalCondition : undefined;
  return {
    medicalCondition: condition,
    dateOfRecovery: condition === 'temporary' ? application.dateOfRecovery : undefined,
    birthDate: has(OVER_AGE) ? application.birthDate : undefined,
    dueDate: has(PREGNANCY) ? application.dueDate : undefined,
    infantBirthDate: has(TRAVELLING_WITH_INFANT) ? application.infantBirthDate : undefined,
  };
};

const writeDay = (date?: LondonClockDate) => date && format(date, 'dd-MM-yyyy');

/** What the back end is told besides who applies. */
export const toPrioritySeatCard = (application: PrioritySeatApplication): CardDetails => {
  const details = getReasonDetails(application);
  return {
    cardType: 'kv-priority-seat-card',
    medicalCondition: details.medicalCondition,
    dateOfBirth: writeDay(details.birthDate),
    dateOfRecovery: writeDay(details.dateOfRecovery),
    dueDate: writeDay(details.dueDate),
    infantDateOfBirth: writeDay(details.infantBirthDate),
    applicationReason: application.reasons?.join(','),
    marketingForDisabled: application.consentUpdatesDisabled === 'yes',
    marketingUpdates: application.consentUpdatesOther === 'yes',
  };
};
