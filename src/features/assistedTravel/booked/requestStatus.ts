import { AssistRequestStatus } from '@/config/assistedTravel';
import type { Theme } from '@/theme/theme';
import type { AssistedTravelRequest } from '../assistanceRecords';

const BOOKED = 'Booked';

/** The state of the return, if there is one. */
export const getRequestStatus = ({ journeyDetails }: AssistedTravelRequest): string | undefined =>
  journeyDetails.returnJourney?.length
    ? journeyDetails.returnJourneyState
    : journeyDetails.outwardJourneyState;

export const isCancelled = (request?: AssistedTravelRequest | null) =>
  Boolean(request) &&
  getRequestStatus(request as AssistedTravelRequest) === AssistRequestStatus.CANCELLED;

/** Whether the request can still be amended and cancelled. */
export const isOpen = (request: AssistedTravelRequest) =>
  !isCancelled(request) && getRequestStatus(request) !== AssistRequestStatus.COMPLETED;

export const getPassengerAssistStatusColor = ({ semantic }: Theme, status?: string) =>
  status === BOOKED || status === AssistRequestStatus.COMPLETED
    ? semantic.text.positive
    : semantic.text.disabled;
