/*
 * Turns a tick or untick of a ticket into one store action. `isSelected` is the new state and
 * chooses between adding and removing; `isFeeApplied` only chooses between the two ways of adding,
 * so it changes nothing for a removal.
 */
import { useCallback } from 'react';
import type { FareOrder } from '@/model/order/FareOrder';
import type { TicketOrder } from '@/model/order/TicketOrder';
import { useDispatch } from '@/store/hooks';
import { addTicket, addTicketWithAppliedFee, removeTicket } from './refundsSlice';

export type OnTicketChange = (
  fare: FareOrder,
  ticket: TicketOrder,
  isSelected: boolean,
  /** Whether the reason, and with it the fee, follows the kind of the ticket. */
  isFeeApplied?: boolean,
) => void;

export const useTicketChange = (): OnTicketChange => {
  const dispatch = useDispatch();
  return useCallback(
    (fare, ticket, isSelected, isFeeApplied = false) => {
      const add = isFeeApplied ? addTicketWithAppliedFee : addTicket;
      dispatch((isSelected ? add : removeTicket)({ fare, ticket }));
    },
    [dispatch],
  );
};
