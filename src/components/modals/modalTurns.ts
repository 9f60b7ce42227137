import { createContext, useContext, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { isIOS } from '@/platform/system';

/** A queue of the modals that want to be shown; only the first one is on screen. */
export class ModalTurns {
  private tickets: symbol[] = [];
  private listeners = new Set<() => void>();

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => {
      this.listeners.delete(listener);
    };
  };

  isFirst = (ticket?: symbol) => ticket !== undefined && this.tickets[0] === ticket;

  enter = () => {
    const ticket = Symbol('turn');
    this.change([...this.tickets, ticket]);
    return ticket;
  };

  leave = (ticket: symbol) => this.change(this.tickets.filter((other) => other !== ticket));

  private change(tickets: symbol[]) {
    this.tickets = tickets;
    for (const listener of this.listeners) listener();
  }
}

/** Each modal provides a new queue to its content, so that modals inside it open at once. */
export const ModalTurnsContext = createContext(new ModalTurns());

/** Milliseconds that iOS needs after a modal has closed. */
const IOS_PAUSE = 50;

/**
 * iOS shows only one modal at a time and silently drops a second one, even while the first is
 * closing. So modals take turns, on every platform.
 */
export const useModalTurn = (isWanted: boolean) => {
  const turns = useContext(ModalTurnsContext);
  const [ticket, setTicket] = useState<symbol>();
  const isFirst = () => turns.isFirst(ticket);

  useLayoutEffect(() => {
    if (!isWanted) return;
    const own = turns.enter();
    setTicket(own);
    return () => {
      if (isIOS()) setTimeout(() => turns.leave(own), IOS_PAUSE);
      else turns.leave(own);
    };
  }, [turns, isWanted]);

  return useSyncExternalStore(turns.subscribe, isFirst, isFirst) && isWanted;
};
