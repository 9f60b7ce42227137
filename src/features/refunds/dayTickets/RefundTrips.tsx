import { Fragment } from 'react';
import type { FareOrder } from '@/model/order/FareOrder';
import type { TripOrder } from '@/model/order/TripOrder';
import { RefundCard, ViewItemBorder } from '../refundElements';
import { RefundFareCard, type RefundRules } from './RefundFareCard';
import type { SelectTicket } from './RefundTicket';

interface RefundTripsProps extends RefundRules {
  trips: readonly TripOrder[];
  selectTicket: (fare: FareOrder) => SelectTicket;
}

/** The tickets of an order to choose from, without those for buses. */
export const RefundTrips = ({ trips, selectTicket, ...rules }: RefundTripsProps) =>
  trips.map((trip) => (
    <RefundCard key={trip.id} testID="REFUNDS_DAY_FARES_LIST">
      {trip.getJourneyFares().map((fare, index) => (
        <Fragment key={fare.fareId}>
          {index > 0 && <ViewItemBorder />}
          <RefundFareCard {...rules} fare={fare} selectTicket={selectTicket(fare)} />
        </Fragment>
      ))}
    </RefundCard>
  ));
