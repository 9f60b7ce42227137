import { createContext, useContext, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { isIOS } from '@/platform/system';

/** The layers that wait to stand above one view, each with a ticket; the first one is on screen. */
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

/** What stands inside a layer opens its own layers above it, without waiting for it to go. */
export const ModalTurnsContext = createContext(new ModalTurns());

/** Milliseconds in which iOS is done with a layer that has gone. */
const IOS_PAUSE = 50;

/**
 * iOS shows one layer at a time above a view and drops a second one without a word, be the first
 * only just leaving. So they take turns, on every platform.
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
