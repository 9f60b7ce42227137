import * as railcards from './ecommerceRailcards';
import * as tickets from './ecommerceTickets';

/** Every payload of the analytics service's e-commerce events; `useAnalytics` has their senders. */
export const ecommerceAnalytics = { ...tickets, ...railcards };
