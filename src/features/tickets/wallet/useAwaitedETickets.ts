import { useEffect, useEffectEvent } from 'react';
import { CHECK_E_TICKET_TIMEOUT_MS } from '@/config/orders';
import type { TicketWallet } from '../TicketWallet';

const isIssued = (ticket: TicketWallet) =>
  ticket.eticketData.length >= ticket.getTotalTicketsCount();

/**
 * Reads the list again and again until the back end has issued all e-tickets of an order that was just
 * paid.
 */
export const useAwaitedETickets = (
  tickets: readonly TicketWallet[],
  { isExpected, isFocused }: { isExpected: boolean; isFocused: boolean },
  fetchTickets: () => Promise<unknown>,
) => {
  const isLoading = isExpected && (tickets.length === 0 || !tickets.every(isIssued));
  const fetch = useEffectEvent(fetchTickets);

  useEffect(() => {
    if (!isLoading || !isFocused) {
      return undefined;
    }
    let timer: ReturnType<typeof setTimeout>;
    let isOver = false;
    const wait = () => {
      timer = setTimeout(async () => {
        await fetch();
        if (!isOver) {
          wait();
        }
      }, CHECK_E_TICKET_TIMEOUT_MS);
    };
    wait();
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [isLoading, isFocused]);
};
