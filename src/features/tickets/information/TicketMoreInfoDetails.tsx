import { describeOrderedFare } from '@/features/results/fares/describeOrderedFare';
import { FareMoreInfoDetails } from '@/features/results/fares/FareMoreInfoDetails';
import type { FareOrder } from '@/model/order/FareOrder';

interface TicketMoreInfoDetailsProps {
  fare: FareOrder;
  isReturnJourney?: boolean;
}

/** One direction of a bought fare: its route, passengers and railcards. */
export const TicketMoreInfoDetails = ({ fare, isReturnJourney }: TicketMoreInfoDetailsProps) => (
  <FareMoreInfoDetails
    fare={{ ...describeOrderedFare(fare), getDepartureTime: () => fare.getDepartureTime() }}
    isReturnJourney={isReturnJourney}
  />
);
