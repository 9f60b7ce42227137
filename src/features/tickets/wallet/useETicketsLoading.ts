import { useEffect, useEffectEvent } from 'react';
import { CHECK_E_TICKET_TIMEOUT_MS } from '@/config/orders';
import type { TicketWallet } from '../TicketWallet';

const isIssued = (ticket: TicketWallet) =>
  ticket.eticketData.length >= ticket.getTotalTicketsCount();

/**
 * Whether the back end has yet to issue e-tickets of an order that was just paid. Reads the list again and
 * again until they are there.
 */
export const useETicketsLoading = (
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

  return isLoading;
};
