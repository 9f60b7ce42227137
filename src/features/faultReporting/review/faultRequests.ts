import { APIErrorMessage } from '@/config/apiErrors';
import { FaultCategory } from '@/config/faultReporting';
import { apiGateway } from '@/services/gateway/apiGateway';
import type { GatewayError } from '@/services/gateway/gatewayError';
import type { FaultReportForm } from '../FaultReportForm';

/** The back end takes some fields only if they hold something. */
const orNothing = (text: string) => text || undefined;

export const convertFaultReportFormToOtherFault = ({
  faultDescription,
  contactDetails,
}: FaultReportForm) => ({
  faultDescription,
  contactDetails: {
    ...contactDetails,
    contactNumber: orNothing(contactDetails.contactNumber),
  },
});

export const convertFaultReportFormToTrainFault = (report: FaultReportForm) => ({
  origin: report.departureStation,
  destination: report.arrivalStation,
  scheduledDepartureDate: report.scheduledDepartureDate,
  scheduledDepartureTime: report.scheduledDepartureTime,
  coachNumber: orNothing(report.coachNumber),
  ...convertFaultReportFormToOtherFault(report),
});

export const convertFaultReportFormToStationFault = (report: FaultReportForm) => ({
  stationName: report.stationName,
  location: report.location,
  platformNumber: orNothing(report.platformNumber),
  ...convertFaultReportFormToOtherFault(report),
});

const converters = {
  [FaultCategory.TRAIN]: convertFaultReportFormToTrainFault,
  [FaultCategory.STATION]: convertFaultReportFormToStationFault,
  [FaultCategory.OTHER]: convertFaultReportFormToOtherFault,
} as const satisfies Record<FaultCategory, (report: FaultReportForm) => object>;

interface OpenedCase {
  /** Photos are added to it. */
  readonly caseSysid?: string;
}

export const postFault = async (
  category: FaultCategory,
  report: FaultReportForm,
): Promise<OpenedCase> => {
  const { data } = await apiGateway.post(`/fault-report/${category}`, converters[category](report));
  const opened: OpenedCase | undefined = data.result?.webformResult;
  if (!opened) {
    throw new Error('The answer does not say whether the report was taken');
  }
  return opened;
};

/** An answer without the case counts as none. */
export const getFaultFailureCode = (failure: unknown) =>
  (failure as Partial<GatewayError>).response
    ? APIErrorMessage.UNKNOWN
    : APIErrorMessage.NETWORK_FAIL;
