import type { UnknownAction } from '@reduxjs/toolkit';

/** Whom a sign-in and a sign-out also concern. None of these functions may fail. */
export interface SessionConnections {
  /** Of analytics; null for nobody. */
  setUserId: (customerId: number | null) => void;
  resetProductAnalytics: () => void;
  /** To crash reporting. */
  reportMessage: (message: string) => void;
  /** Put back what higher floors keep of a customer, in this order. */
  resetsAtSignOut: readonly (() => UnknownAction)[];
}

export const connections: SessionConnections = {
  setUserId: () => {},
  resetProductAnalytics: () => {},
  reportMessage: () => {},
  resetsAtSignOut: [],
};

export const connectSession = (given: Partial<SessionConnections>) => {
  Object.assign(connections, given);
};
