import type { FileRecord } from '@/components/filePicker/fileRecords';
import type { FaultLocation } from '@/config/faultReporting';

export interface FaultContactDetails {
  readonly title: string;
  readonly firstName: string;
  readonly lastName: string;
  readonly addressLine1: string;
  readonly addressLine2: string;
  readonly town: string;
  readonly county: string;
  readonly postCode: string;
  readonly contactMethod: string;
  readonly contactNumber: string;
  readonly email: string;
}

/** A report as the customer enters it. What has not been asked is empty. */
export interface FaultReportForm {
  readonly stationName: string;
  readonly stationCrs: string;
  readonly location: FaultLocation | '';
  readonly platformNumber: string;
  /** The ends of the train's own way. */
  readonly origin: string;
  readonly destination: string;
  /** Between which stations the customer travelled. */
  readonly departureStation: string;
  readonly arrivalStation: string;
  /** "yyyy-MM-dd" */
  readonly scheduledDepartureDate: string;
  readonly scheduledDepartureTime: string;
  readonly coachNumber: string;
  readonly faultDescription: string;
  readonly contactDetails: FaultContactDetails;
  readonly files: readonly FileRecord[];
}

export const createFaultReportForm = (): FaultReportForm => ({
  stationName: '',
  stationCrs: '',
  location: '',
  platformNumber: '',
  origin: '',
  destination: '',
  departureStation: '',
  arrivalStation: '',
  scheduledDepartureDate: '',
  scheduledDepartureTime: '',
  coachNumber: '',
  faultDescription: '',
  contactDetails: {
    title: '',
    firstName: '',
    lastName: '',
    addressLine1: '',
    addressLine2: '',
    town: '',
    county: '',
    postCode: '',
    contactMethod: '',
    contactNumber: '',
    email: '',
  },
  files: [],
});
